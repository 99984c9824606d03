import { unreadableProps } from './unreadableProps';

export const WINDOW = { width: 360, height: 800 };

type Props = Record<string, unknown>;

export interface NativeView {
  tag: number;
  name: string;
  props: Props;
  children: NativeView[];
  /** The renderer's own record of the view, to which events are addressed. */
  handle: unknown;
}

type EventHandler = (handle: unknown, type: string, event: object) => void;

/** The shapes inside a vector drawing read lengths with units themselves. */
const isShape = (name: string) => /^RNSVG(?!SvgView)/.test(name);

const withDescendants = (view: NativeView): NativeView[] => [
  view,
  ...(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children).flatMap(withDescendants),
];

const textOf = ({ props, children }: NativeView): string =>
  String(props.text ?? children.map(textOf).join(''));

/** The native side of the renderer: it keeps the tree of views that the script draws, and sends it events. */
export class NativeViews {
  private roots: NativeView[] = [];
  private dispatch: EventHandler = () => {};
  private readonly laidOut = new Set<number>();

  constructor(
    private readonly later: (task: () => void) => void,
    private readonly onFault: (fault: string) => void,
  ) {}

  /** The script's `nativeFabricUIManager`. */
  readonly manager = {
    createNode: (tag: number, name: string, _rootTag: number, props: Props, handle: unknown) =>
      this.withProps({ tag, name, props: {}, children: [], handle }, props),
    cloneNodeWithNewChildren: (view: NativeView) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: NativeView, props: Props) => this.withProps(view, props),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) =>
      this.withProps({ ...view, children: [] }, props),
    createChildSet: (): NativeView[] => [],
    appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
    appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
    completeRoot: (_rootTag: number, set: NativeView[]) => {
      this.roots = set;
      this.later(() => this.layOut());
    },
    registerEventHandler: (handler: EventHandler) => {
      this.dispatch = handler;
    },
    setIsJSResponder() {},
    dispatchCommand() {},
  };

  /** Without those of covered screens. */
  shown(): NativeView[] {
    return this.roots.flatMap(withDescendants);
  }

  texts(): string[] {
    return this.textViews().map(textOf);
  }

  /** A finger comes down on the text and lifts; the script finds out itself which button that is. */
  touch(text: string): void {
    const view = this.textViews().find((each) => textOf(each) === text);
    if (!view) throw new Error(`"${text}" is not on the screen`);
    const place = { pageX: 1, pageY: 1, locationX: 1, locationY: 1 };
    const finger = { ...place, identifier: 0, target: view.tag, timestamp: performance.now() };
    this.dispatch(view.handle, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    this.dispatch(view.handle, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
  }

  private textViews(): NativeView[] {
    return this.shown().filter(({ name }) => name === 'RCTText');
  }

  private withProps(view: NativeView, props: Props): NativeView {
    if (!isShape(view.name)) {
      for (const prop of unreadableProps(props)) this.onFault(`${view.name} cannot read ${prop}`);
    }
    return { ...view, props: { ...view.props, ...props } };
  }

  /** Maps, lists and the safe area draw their content only once they know their size. Each gets the window's. */
  private layOut(): void {
    const frame = { x: 0, y: 0, ...WINDOW };
    for (const { tag, name, props, handle } of this.shown()) {
      if (this.laidOut.has(tag)) continue;
      this.laidOut.add(tag);
      if (props.onLayout) this.dispatch(handle, 'topLayout', { target: tag, layout: frame });
      if (name === 'RNCSafeAreaProvider') {
        this.dispatch(handle, 'topInsetsChange', {
          frame,
          insets: { top: 24, right: 0, bottom: 0, left: 0 },
        });
      }
    }
  }
}
