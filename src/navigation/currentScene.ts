import { navigationRef } from './navigationRef';

/** Name of the focused route, tabs included; none before the container is there. */
export const currentScene = (): string | undefined => navigationRef.current?.getCurrentRoute()?.name;
