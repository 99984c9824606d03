import type { InAppMessageModel } from './InAppMessageModel';

/** A message that takes the screen; built like the ones shown over the app. */
export type InterstitialMessageModel = InAppMessageModel;
