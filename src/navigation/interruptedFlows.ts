import { showLongToast } from '../host/toast';
import { coveredFlows, isCommitted, isOfFlow, isPastFirstPage } from './flowScreens';
import { closeScreens } from './navigationActions';

/*
 * The device flows keep merchant, device and flow ids once for the process, and the host keeps one merchant session.
 * A flow that a push or link has covered gets them back when the agent returns to it, and closes once another one has
 * got past its first page, unless it is committed. A flow that hands over to the next one by itself stays open.
 */

const FLOW_CLOSED = 'The unfinished device flow was closed, because another one has started';

export const onScreenFocus = (screen: { name: string }): void => {
  if (!isOfFlow(screen) || !isPastFirstPage()) return;
  const outdated = coveredFlows().filter((flow) => !isCommitted(flow));
  if (outdated.length === 0) return;
  closeScreens(outdated.flat().map(({ key }) => key));
  showLongToast(FLOW_CLOSED);
};
