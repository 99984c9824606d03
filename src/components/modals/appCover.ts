import { Observable } from '../../utils/Observable';

/** True while a page lies over the whole app, dialogs included. */
export const appCover = new Observable(false);
