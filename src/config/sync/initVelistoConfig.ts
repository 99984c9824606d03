import { AppContexts } from '../../context/AppContexts';
import { configProcessors } from './configProcessors';
import { VelistoIntializer } from './VelistoIntializer';

/** Asks the host for all remote settings. Never fails: without an answer the stored or built-in ones hold. */
export const initVelistoConfig = async (): Promise<void> => {
  try {
    const context = await AppContexts.getContexts();
    await VelistoIntializer.syncVelisto(context, configProcessors, true);
  } catch {
    // The next sign-in or start asks again.
  }
};
