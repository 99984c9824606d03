import type { Dispatch } from 'redux';
import { holdWhileCovered } from '../net/holdWhileCovered';
import { watchSession } from '../net/NetworkMiddleware';
import { clearLocationData, lastAgentFix, updateLocationData } from '../store/locationActions';
import { closeGPSModal, openGPSModal } from '../store/ModalActions';
import { LocationHelper } from './LocationHelper';

let closedByAgent = 0;

/** A little more than the host's own time-out. */
const PATIENCE_MS = 16_000;

/** The newest search, while it runs. */
let search: Promise<void> | undefined;

/** Notes a search. What it returns ends that one, and no newer one. */
const beginSearch = (): (() => void) => {
  let end = () => {};
  const running = new Promise<void>((resolve) => {
    const timer = setTimeout(() => end(), PATIENCE_MS);
    end = () => {
      clearTimeout(timer);
      if (search === running) search = undefined;
      resolve();
    };
  });
  search = running;
  return end;
};

/**
 * The agent's position for a press. The page's own search has cleared the last one and may still run: then the press
 * waits for it. Without a position both fields are 0. A press whose agent has signed out meanwhile never goes on.
 */
export const awaitAgentFix = async () => {
  const isSameSession = watchSession();
  let fix = lastAgentFix();
  while (search && !fix.latitude && !fix.longitude) {
    await holdWhileCovered(search);
    if (!isSameSession()) return new Promise<never>(() => {});
    fix = lastAgentFix();
  }
  return fix;
};

/** The agent has read it: a search that was under way by then does not bring it back. */
export const closeGPSError = () => {
  closedByAgent += 1;
  return closeGPSModal();
};

/** Takes a position for the connected screens and keeps the store's location and GPS modal in step. */
export const enableLocation =
  (
    callback?: (success: boolean, lat?: number, lon?: number) => void,
    /** For a search that the agent has not asked for: no notice interrupts them when it finds none. */
    isQuiet = false,
  ) =>
  (dispatch: Dispatch): Promise<void> => {
    const closedBefore = closedByAgent;
    const end = beginSearch();
    dispatch(clearLocationData());
    return LocationHelper.enableLocation((location) => {
      end();
      if (location) {
        dispatch(updateLocationData(location.lat, location.lon));
        dispatch(closeGPSModal());
        callback?.(true, location.lat, location.lon);
      } else {
        // A newer search still runs, and may find one.
        if (!isQuiet && !search && closedByAgent === closedBefore) dispatch(openGPSModal());
        callback?.(false);
      }
    }, callback !== undefined);
  };
