/*
 * Drives the comments screen through its field and send button, against a backend and host that
 * the tests steer by `remote`. Covered are the shortest comment accepted, the draft after a
 * refusal, the change to another task while the screen is open, and the way to the filled form.
 * `openComments` starts from a store without comments, and `send` types and submits in one step.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { renderScreen } from '../../../../test/renderScreen';
import { settle, tap, topRoute } from '../../../../test/steps';
import { giveTasks, navigate, open, shows, withTaskScreens } from '../../../../test/tasks';
import { UserContext } from '../../../context/UserContext';
import { TaskCommentsScreen } from './TaskCommentsScreen';

withTaskScreens();

const CREATE = 'apis/holvern/v1/comments/create';

/**
 * Looked up anew on each call, so that a check reads the field as it is now, also after the screen
 * has remounted its content.
 */
const field = () => screen.getByLabelText('Add a comment', { includeHiddenElements: true });
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));

const send = async (text: string) => {
  await type(text);
  await tap('Send comment');
};

const openComments = (params = {}) => {
  giveTasks(STORES.chai, {}, {});
  return open('TaskCommentsScreen', { taskInstanceId: 'T1', ...params });
};

it('takes a comment of three characters, and none of two', async () => {
  await openComments();
  await send('ok');
  expect(remote.toasts()).toEqual(['Please enter more than 2 characters']);
  expect(shows('No comments added')).toBe(true);
  await send('yes');
  // The counter back at 0 shows that the field was emptied after the comment was taken.
  expect(['Asha Nair (AGENT)', 'yes', '0/2000'].every(shows)).toBe(true);
});

it.each([
  ['', 'Call again'],
  ['Another', 'Another'],
])('after a refusal, with "%s" typed meanwhile, the field holds "%s"', async (typed, kept) => {
  await openComments();
  // Holding the answer leaves the request open, so the next typing falls between sending and
  // refusal.
  const create = remote.hold(CREATE);
  await send('Call again');
  await type(typed);
  create.answer({ success: false, message: 'Closed' });
  await settle();
  expect(shownErrorModal()).toMatchObject({ body: 'Closed' });
  // The refused text comes back only into an empty field; what was typed meanwhile is not
  // overwritten.
  expect(field().props.value).toBe(kept);
});

it('shows and writes the comments of the task that it was handed last', async () => {
  await openComments();
  await send('First');
  // The route is the same and only the id differs, so this checks that the comments of T1 go and
  // that the next one is sent for T2.
  await navigate('TaskCommentsScreen', { taskInstanceId: 'T2' });
  expect(shows('First')).toBe(false);
  await send('Second');
  expect(remote.lastRequest(CREATE)?.body).toEqual({ taskInstanceId: 'T2', content: 'Second' });
});

it('leads to the form of the task’s definition, and has no field without the permission', async () => {
  // Set before rendering, because the screen asks for the permission while it draws its head.
  UserContext.getInstance().setRolePermissions([]);
  const params = {
    taskInstanceId: 'T1',
    taskDefinitionId: 'DEPLOY_ZORVANE_TONQUIL',
    entityMeta: { merchantId: 'M', storeId: 'S' },
  };
  await renderScreen({ route: 'TaskCommentsScreen', screen: TaskCommentsScreen, params });
  await settle();
  expect(shows('Add a comment')).toBe(false);
  await tap('View Form');
  expect(topRoute()).toEqual({
    name: 'ViewMerchantForm',
    params: {
      formType: 'TQ_MERCHANT_FORM_TD',
      title: 'TQ Form',
      merchant: { merchantId: 'M', storeId: 'S' },
    },
  });
});
