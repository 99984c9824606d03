import type { Artwork } from './icons/artwork';
import { createDrawing, type Drawing } from './icons/createDrawing';
import { drawings } from './icons/drawings';

export type { Drawing } from './icons/createDrawing';

export type IconName = keyof typeof drawings;

const built = new Map<() => Artwork, Drawing>();

const drawingOf = (name: IconName): Drawing => {
  const artwork = drawings[name];
  const drawing = built.get(artwork) ?? createDrawing(artwork());
  built.set(artwork, drawing);
  return drawing;
};

// Without a prototype, so that a name from server data such as "constructor" finds nothing.
const registry: object = Object.create(null);
for (const name of Object.keys(drawings) as IconName[]) {
  Object.defineProperty(registry, name, { enumerable: true, get: () => drawingOf(name) });
}

/** The app's own drawings by name. */
export const IconRegistry = Object.freeze(registry) as Readonly<Record<IconName, Drawing>>;

/** The drawing that configuration or server data names, if there is one. */
export const findIcon = (name: unknown): Drawing | undefined =>
  typeof name === 'string'
    ? (IconRegistry as Readonly<Record<string, Drawing | undefined>>)[name]
    : undefined;
