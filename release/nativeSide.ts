/** Takes the toolkit's place for the stand-in host, whose modules and events then end at the native boundary. */

export interface ScriptEvents {
  emit(name: string, ...body: unknown[]): void;
  listenerCount(name: string): number;
}

let script: ScriptEvents | undefined;

export function connectEvents(events: ScriptEvents | undefined): void {
  script = events;
}

export const DeviceEventEmitter: ScriptEvents = {
  emit: (name, ...body) => script?.emit(name, ...body),
  listenerCount: (name) => script?.listenerCount(name) ?? 0,
};

export const NativeModules: Record<string, object> = {};

/** The stand-in's own camera view is loaded with it, though never drawn here. */
export const StyleSheet = { create: <Styles>(styles: Styles): Styles => styles };
