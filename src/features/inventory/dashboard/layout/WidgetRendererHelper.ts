/*
 * Reads a tile of the remote settings into a typed item and carries out its press. A press first
 * records an event with the tile's id, then follows the deep link or, without one, the named
 * route.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { redirectNotification } from '../../../../routing/redirectNotification';
import { getObjectValue } from '../../../../utils/object';
import { readRecord, readShown, readText } from '../../../../utils/read';

export interface DynamicIconItem {
  id: string;
  text: string;
  imageURL: string;
  svgIconName: string;
  tag: string;
  eventType: string;
  /** When present, it decides where the tile leads. */
  deeplinkPayload: unknown;
  routeName: string;
  params: object;
}

export const readDynamicIconItem = (tile: unknown): DynamicIconItem => ({
  id: readShown(tile, 'id'),
  text: readText(tile, 'text'),
  imageURL: readText(tile, 'imageURL'),
  svgIconName: readText(tile, 'svgIconName'),
  tag: readText(tile, 'tag'),
  eventType: readText(tile, 'eventType'),
  deeplinkPayload: getObjectValue(tile, 'deeplinkPayload'),
  routeName: readText(tile, 'routeName'),
  params: readRecord(tile, 'params'),
});

export const WidgetRendererHelper = {
  // An empty event type gets the fallback name as well, because `||` is used and not `??`.
  logEvent(eventData: object, eventType?: string): void {
    postBulkEvent(eventType || 'WIDGET_UNDEFINED_EVENT', eventData);
  },

  // Refers to the helper by name and not through `this`, since the method is handed over bare as a
  // press handler. A tile with both a payload and a route follows the payload; one with neither
  // just records the event.
  redirectDeepLink({ id, eventType, deeplinkPayload, routeName, params }: DynamicIconItem): void {
    WidgetRendererHelper.logEvent({ widget_element_id: id }, eventType);
    if (deeplinkPayload) redirectNotification(deeplinkPayload);
    else if (routeName) NavigationHelper.navigate(routeName, params);
  },
};
