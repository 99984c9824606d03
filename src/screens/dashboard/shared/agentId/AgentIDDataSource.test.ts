/*
 * Drives AgentIDDataSource against a simulated remote host: a test sets an answer or a failure,
 * calls one method, then checks the returned value, the requested path or the toasts. The cases
 * pin down how the `success` flag and the document id together become a photo status, and which
 * failures reach the caller.
 */
import { remote } from '../../../../../dev/host/remoteControl';
import { NetworkConstants } from '../../../../net/NetworkConstants';
import { AgentIDDataSource } from './AgentIDDataSource';

const STATUS = 'GET apis/sarnet/v1/profile/image/status/:id';

test.each<[string, object, string, string]>([
  ['waits for approval', { success: true, data: { docstoreId: 'D1' } }, 'PENDING_APPROVAL', ''],
  ['is approved', { success: false, data: { docstoreId: 'D1' } }, 'APPROVED', 'D1/74/74'],
  ['was never sent', { success: false }, 'NOT_UPLOAD', ''],
  ['is of unknown state', { success: true, data: {} }, '', ''],
])('a photo that %s', async (_case, body, status, photo) => {
  remote.answer(STATUS, body);
  // `photo &&` leaves the address empty in the cases without a photo; for the approved one it is
  // the docstore address followed by D1/74/74.
  expect(await AgentIDDataSource.getAgentImageStatus('AG1')).toEqual({
    status,
    ImageUrl: photo && NetworkConstants.DOCSTORE_URL + photo,
  });
});

test.each([
  ['without a network', () => remote.setOnline(false)],
  ['when the service breaks down', () => remote.fail(STATUS, 500)],
])('%s nothing is said of the photo: the agent may well have one', async (_case, prepare) => {
  prepare();
  expect(await AgentIDDataSource.getAgentImageStatus('AG1')).toEqual({ status: '', ImageUrl: '' });
});

test('an id from outside stays one segment of the path', async () => {
  remote.answer('GET apis/sarnet/v1/profile/idcard/:id', { success: true });
  // The slashes, the question mark and the hash must be escaped, or this id would leave `idcard`,
  // start a query and cut off the rest.
  await AgentIDDataSource.getAgentDigitIDDetails('AG1/../../user?x=1#');
  expect(remote.lastRequest()?.path).toBe('apis/sarnet/v1/profile/idcard/AG1%2F..%2F..%2Fuser%3Fx%3D1%23');
});

test.each<[object, string[]]>([
  [{ success: false, message: 'The photo is too dark' }, ['The photo is too dark']],
  [{ success: false }, ['Something went wrong. Please try again']],
])('a refused upload fails, and the agent is told: %j', async (body, toasts) => {
  remote.answer('POST apis/sarnet/v1/profile/image/upload', body);
  // An upload rejects with the whole result, not just its body, hence the match on `data`.
  await expect(AgentIDDataSource.uploadDocuments({ uri: '/tmp/a.jpg' })).rejects.toMatchObject({
    data: body,
  });
  expect(remote.toasts()).toEqual(toasts);
});
