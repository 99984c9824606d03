/** Where code writes its debug lines. It writes nothing anywhere: hot paths call it with whatever they hold. */
export class DevConsole {
  log: (message?: unknown, level?: unknown, value?: unknown, further?: unknown) => void = () => {};
  options = { color: 'black', fontStyle: 'normal', padding: '20px', border: '1px solid' };

  static instance = new DevConsole();

  static getInstance(): DevConsole {
    return DevConsole.instance;
  }
}
