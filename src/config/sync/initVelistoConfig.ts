import { AppContexts } from '../../context/AppContexts';
import type { BaseConfigProcessor } from './BaseConfigProcessor';
import { createConfigProcessors } from './configProcessors';
import { VelistoIntializer } from './VelistoIntializer';

let processors: BaseConfigProcessor[] | undefined;

/** Asks the host for all remote settings. Never fails: without an answer the stored or built-in ones hold. */
export const initVelistoConfig = async (): Promise<void> => {
  try {
    const context = await AppContexts.getContexts();
    processors ??= createConfigProcessors();
    await VelistoIntializer.syncVelisto(context, processors, true);
  } catch {
    // The next sign-in or start asks again.
  }
};
