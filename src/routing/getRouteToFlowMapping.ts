import { ROUTERS } from '../constants/ROUTERS';

/** The part of the speaker flows' store that a route opened from outside prepares. */
export interface SpeakerFlow {
  setTQWorkFlow(workFlow: string): void;
  setTQVariant(variant: string): void;
}

let speakerFlow: (() => SpeakerFlow) | undefined;

/** The speaker flows stand above this layer and hand in their store's getter at start. */
export const registerSpeakerFlow = (getSpeakerFlow: () => SpeakerFlow): void => {
  speakerFlow = getSpeakerFlow;
};

const workFlows = new Map<string, string>([
  [ROUTERS.SbReversePickup, 'PICK_UP'],
  [ROUTERS.SbSimReplacement, 'SIM_REPLACEMENT'],
  [ROUTERS.SbReplacement, 'SB_REPLACEMENT'],
]);

/** The route to open; for the speaker routes the speaker flow is set up first. */
export const getRouteToFlowMapping = (route: string): string => {
  const workFlow = workFlows.get(route);
  if (workFlow !== undefined) {
    const flow = speakerFlow?.();
    flow?.setTQWorkFlow(workFlow);
    flow?.setTQVariant('TQ');
  }
  return route;
};
