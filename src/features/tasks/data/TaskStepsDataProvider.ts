/*
 * Turns the action of a task step or an entity button into a map, a screen, a phone call or a
 * completion callback. A button press enters at onPressAction, which drops presses that lack their
 * data, posts the event and hands on to performStepAction. A caller that goes straight to
 * performStepAction gets the action without an event. The event builders accept missing input, and
 * the tasks entity comes from TasksDataStore, so nothing is kept here.
 */
import { postEvent } from '../../../analytics/postEvent';
import { makePhoneCall, openGoogleMap } from '../../../device/openOutside';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { UnknownRecord } from '../../../utils/object';
import { readNumber, readText } from '../../../utils/read';
import { trackAgentCalls } from '../../store/shared/trackAgentCalls';
import { actionMetaToPayload, resolveActionParams } from '../shared/actionMetaToPayload';
import { TasksDataStore } from '../shared/TasksDataStore';
import { ACTION, ACTION_KEY } from '../shared/taskEnums';
import type { ActionMeta, EntityMeta, StepAction, TaskInstance, TasksEntity } from '../shared/taskRecords';
import { PointAndTaskDataProvider } from './PointAndTaskDataProvider';

export const entityEventData = (entity?: EntityMeta) =>
  entity && {
    entityType: entity.entityType,
    entityId: entity.entityId,
    MID: entity.merchantId,
    SID: entity.storeId,
  };

/**
 * Without a task the four keys are still there, each undefined, whereas entityEventData gives no
 * object at all; spreading either into an event works.
 */
export const taskEventData = (task?: Partial<TaskInstance>) => ({
  taskInstanceId: task?.taskInstanceId,
  taskStatus: task?.taskStatus,
  taskType: task?.taskType,
  taskLead: task?.leadIntent,
});

export const actionEventData = (action?: StepAction) => ({
  actionId: action?.id,
  actionKey: action?.meta.key,
  actionCTA: action?.meta.buttonText,
});

export interface EntityButton {
  action: StepAction;
  entityMeta: EntityMeta;
  /**
   * Needed for directions: performStepAction takes the place from the task, not from the entity.
   */
  task?: Partial<TaskInstance>;
  eventName: string;
}

/** Carries out what the steps of a task and the buttons of an entity define. */
export class TaskStepsDataProvider extends PointAndTaskDataProvider {
  getTasksEntity(): TasksEntity | undefined {
    return TasksDataStore.getInstance().getTasksEntity();
  }

  /** A step without a caption has no button. */
  showAction(meta?: ActionMeta): string | undefined {
    return meta?.buttonText;
  }

  /**
   * An action id without a case here does nothing.
   */
  performStepAction(
    action: StepAction | undefined,
    entity: EntityMeta,
    task?: Partial<TaskInstance>,
    onComplete?: (params?: UnknownRecord) => void,
  ): void {
    if (!action) return;
    const { route, payload } = actionMetaToPayload(action.meta, entity, task);
    switch (action.id) {
      case ACTION.DIRECTION:
        openGoogleMap(task?.location);
        break;
      case ACTION.SCREEN_NAV:
        NavigationHelper.push(route, payload);
        break;
      case ACTION.PHONE_CALL:
        // The number may be stored as text or as a number, so the numeric read steps in when the
        // text read yields nothing.
        makePhoneCall(readText(payload, 'phoneNumber') || readNumber(payload, 'phoneNumber'));
        break;
      case ACTION.MARK_COMPLETE:
        // The callback gets the resolved params rather than the payload, and under another key the
        // action ends silently.
        if (action.meta.key === ACTION_KEY.COMPLETION_META) {
          onComplete?.(resolveActionParams(action.meta, entity, task));
        }
        break;
    }
  }

  onPressAction({ action, entityMeta, task, eventName }: EntityButton): void {
    const { phoneNumber, entityType, entityId, name, location } = entityMeta;
    // Both checks come before the event, so a press that leads nowhere is not posted.
    if (action.id === ACTION.DIRECTION && !location) return;
    if (action.id === ACTION.PHONE_CALL) {
      if (!phoneNumber) return;
      void trackAgentCalls(phoneNumber, { entityType, entityId, name });
    }
    postEvent(eventName, {
      bulk: true,
      eventType: eventName,
      eventData: { ...entityEventData(entityMeta), ...actionEventData(action), ...taskEventData(task) },
    });
    // The call tracking dials by itself.
    if (action.id !== ACTION.PHONE_CALL) this.performStepAction(action, entityMeta, task);
  }
}
