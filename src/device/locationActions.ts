import type { Dispatch } from 'redux';
import { AppContext } from '../context/AppContext';
import { holdWhileCovered } from '../net/holdWhileCovered';
import { watchSession } from '../net/NetworkMiddleware';
import { AppStore } from '../store/AppStore';
import { clearLocationData, lastAgentFix, updateLocationData } from '../store/locationActions';
import { closeGPSModal, openGPSModal } from '../store/ModalActions';
import { pointValidationWithInRadius } from './distance';
import { LocationHelper } from './LocationHelper';
import { canLocateQuietly } from './permissions';

let closedByAgent = 0;

/** A little more than the host's own time-out. */
const PATIENCE_MS = 16_000;

/** Nobody gets to another shop in less. */
const FRESH_MS = 120_000;

/** How long a press waits for a newer position where it could take the last one. */
const RENEWAL_PATIENCE_MS = 5000;

/** The newest search, while it runs. */
let search: Promise<void> | undefined;

/** That of a return to the app, while it runs. */
let renewal: Promise<void> | undefined;

let searchedAt = 0;

/** Notes a search. What it returns ends that one, and no newer one. */
const beginSearch = (patienceMs = PATIENCE_MS): (() => void) => {
  let end = () => {};
  const running = new Promise<void>((resolve) => {
    const timer = setTimeout(() => end(), patienceMs);
    end = () => {
      clearTimeout(timer);
      if (search === running) search = undefined;
      if (renewal === running) renewal = undefined;
      resolve();
    };
  });
  search = running;
  searchedAt = Date.now();
  return end;
};

/** The newest that any page has found. */
export const lastKnownFix = () => {
  const { lat: latitude, lon: longitude } = AppContext.getInstance().getLastKnownLocation();
  return { latitude, longitude };
};

/**
 * For an agent who is back in the app: they may have ridden to another shop with the last one's page open. The old
 * position stays until there is a newer one, and nobody is told when there is none.
 */
export const renewFix = async (): Promise<void> => {
  const isFresh = Math.abs(Date.now() - searchedAt) < FRESH_MS;
  if (isFresh || lastKnownFix().latitude === undefined || !(await canLocateQuietly())) return;
  const end = beginSearch(RENEWAL_PATIENCE_MS);
  renewal = search;
  LocationHelper.getLocationData(({ coords }) => {
    // A page that has opened meanwhile may have found it.
    const last = lastKnownFix();
    // Inside a building the phone may only know the quarter, and that not for sure: the position from the door is better.
    const isStillThere = pointValidationWithInRadius(last, coords, 2 * coords.accuracy);
    const { latitude, longitude } = isStillThere ? last : coords;
    AppContext.getInstance().setCurrentLocation({ lat: latitude, lon: longitude });
    AppStore.dispatch(updateLocationData(latitude, longitude));
    end();
  }, end);
};

/**
 * Reads a position as the search ends: a press that is covered meanwhile goes on when the agent may be elsewhere. One
 * whose agent has signed out never goes on.
 */
const readAfter = async <Place>(running: Promise<void>, read: () => Place): Promise<Place> => {
  const isSameSession = watchSession();
  const place = await holdWhileCovered(running.then(read));
  return isSameSession() ? place : new Promise<never>(() => {});
};

/** For a press that can do with an earlier position: it waits for the search of a return to the app, and for no other. */
export const awaitRenewal = async <Place>(read: () => Place): Promise<Place> =>
  renewal ? readAfter(renewal, read) : read();

/**
 * The agent's position for a press. The page's own search has cleared the last one and may still run: then the press
 * waits for it. Without a position both fields are 0.
 */
export const awaitAgentFix = async () => {
  let fix = renewal ? await readAfter(renewal, lastAgentFix) : lastAgentFix();
  while (search && !fix.latitude && !fix.longitude) fix = await readAfter(search, lastAgentFix);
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
