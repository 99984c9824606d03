/** Plain page elements above the app, for what the phone's system draws itself. */
export const overlay = (css: string, ...children: HTMLElement[]): HTMLElement => {
  const box = document.createElement('div');
  box.style.cssText = `position:fixed;z-index:100000;font-family:Roboto-Regular,sans-serif;${css}`;
  box.append(...children);
  document.body.append(box);
  return box;
};

export const textElement = (tag: string, text: string, css = ''): HTMLElement => {
  const element = document.createElement(tag);
  element.textContent = text;
  element.style.cssText = css;
  return element;
};
