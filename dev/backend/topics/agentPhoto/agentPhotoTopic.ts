import { failure, notFound, ok, textField } from '../../answers';
import { samplePortrait } from '../../pictures';
import type { Service, Topic } from '../../types';
import { state } from '../../world/World';

type PhotoState = 'PENDING_APPROVAL' | 'APPROVED' | 'REJECTED';

/** By agent id; agents that are not here have no photo. */
export const photosOf = state(
  (world) => new Map<string, PhotoState>(world.people.map(({ userId }) => [userId, 'APPROVED'])),
);

const answers: Service = (world) => ({
  'GET apis/sarnet/v1/profile/image/status/:agentId': ({ params }) => {
    const photo = photosOf(world).get(params.agentId ?? '');
    const docstoreId = photo === undefined || photo === 'REJECTED' ? '' : `photo-${params.agentId}`;
    // An approved photo comes as "not successful, but here it is": only one in waiting is a success.
    return { status: 200, body: { success: photo === 'PENDING_APPROVAL', data: { docstoreId } } };
  },
  'PUT apis/sarnet/v1/profile/image/status': (request) => {
    const agentId = textField(request, 'agentId');
    const status = textField(request, 'status');
    if (!photosOf(world).has(agentId) || (status !== 'APPROVED' && status !== 'REJECTED')) {
      return notFound('Photo');
    }
    photosOf(world).set(agentId, status);
    return ok();
  },
  'POST apis/sarnet/v1/profile/image/upload': ({ file, agentId }) => {
    if (!file) {
      return failure(400, 'BAD_REQUEST', 'The photo is missing');
    }
    photosOf(world).set(agentId, 'PENDING_APPROVAL');
    return ok();
  },
  'GET apis/sarnet/v1/profile/image/:agentId': ({ params }) =>
    photosOf(world).has(params.agentId ?? '') ? ok(samplePortrait) : notFound('Photo'),
  'GET apis/sarnet/v1/profile/idcard/:agentId': ({ params }) => {
    const { name, role, employmentType } = world.person(params.agentId);
    return ok({
      agentName: name,
      role: role === 'AGENT' ? 'Field Sales Executive' : 'Sales Manager',
      employmentType,
      organization: 'Sample Partner Services',
      validTill: '31 Dec 2030',
      imagePublicUrl: samplePortrait,
    });
  },
});

/** The agent's photo, its approval by a manager, and the ID card that shows it. */
export const agentPhotoTopic: Topic = { answers };
