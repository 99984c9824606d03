/*
 * Follows an agent's photo through its states in `world.photos`. An upload sets it to waiting, the
 * PUT approves or rejects it, and the status route reads it. The uploaded file itself is not
 * stored: the image route and the ID card show the sample portrait instead.
 */
import { failure, notFound, ok, textField } from '../answers';
import { samplePortrait } from '../pictures';
import type { Service } from '../server';

/** The agent's photo, its approval by a manager, and the ID card that shows it. */
export const agentPhoto: Service = (world) => ({
  'GET apis/sarnet/v1/profile/image/status/:agentId': ({ params }) => {
    const state = world.photos.get(params.agentId ?? '');
    // Both no photo and a rejected one give an empty id.
    const docstoreId = state === undefined || state === 'REJECTED' ? '' : `photo-${params.agentId}`;
    // An approved photo comes as "not successful, but here it is": only one in waiting is a success.
    return { status: 200, body: { success: state === 'PENDING_APPROVAL', data: { docstoreId } } };
  },
  'PUT apis/sarnet/v1/profile/image/status': (request) => {
    const agentId = textField(request, 'agentId');
    const status = textField(request, 'status');
    // A decision needs an earlier upload or a seeded entry, and no request can set a photo back to
    // waiting this way.
    if (!world.photos.has(agentId) || (status !== 'APPROVED' && status !== 'REJECTED')) {
      return notFound('Photo');
    }
    world.photos.set(agentId, status);
    return ok();
  },
  'POST apis/sarnet/v1/profile/image/upload': ({ file, agentId }) => {
    if (!file) {
      return failure(400, 'BAD_REQUEST', 'The photo is missing');
    }
    // Replaces any earlier decision, so a new photo has to be approved again.
    world.photos.set(agentId, 'PENDING_APPROVAL');
    return ok();
  },
  'GET apis/sarnet/v1/profile/image/:agentId': ({ params }) =>
    world.photos.has(params.agentId ?? '') ? ok(samplePortrait) : notFound('Photo'),
  'GET apis/sarnet/v1/profile/idcard/:agentId': ({ params }) => {
    const { userId, name, employmentType } = world.profile;
    return params.agentId === userId
      ? ok({
          agentName: name,
          role: 'Field Sales Executive',
          employmentType,
          organization: 'Sample Partner Services',
          validTill: '31 Dec 2030',
          imagePublicUrl: samplePortrait,
        })
      : notFound('Agent');
  },
});
