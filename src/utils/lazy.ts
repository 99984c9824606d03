/** Gives a value that is made when somebody first asks for it, and stays for the process. */
export const lazy = <T extends object | number>(create: () => T): (() => T) => {
  let value: T | undefined;
  return () => {
    value ??= create();
    return value;
  };
};
