interface ViewCommand {
  view: unknown;
  name: string;
  args: readonly unknown[];
}

const commands: ViewCommand[] = [];

export const recordViewCommand = (view: unknown, name: string, args: readonly unknown[]): void => {
  commands.push({ view, name, args });
};

/** Argument lists of the orders that a native view of the given component has got. */
export const viewCommands = (view: unknown, name: string): (readonly unknown[])[] =>
  commands.filter((command) => command.view === view && command.name === name).map(({ args }) => args);
