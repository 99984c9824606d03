/*
 * Answers the agent's own requests: the login and photo answers are spread in first, so a key
 * repeated below them would replace theirs. The profile comes from the single record in world,
 * which is why a request for another agent's id is answered as not found. The two meeting requests
 * work together through world.meetings: start adds an intent, and attend succeeds only for an
 * intent found there.
 */
import { failure, notFound, ok, textField } from '../answers';
import { courses } from '../seed/courses';
import { allPermissions } from '../seed/permissions';
import type { Service } from '../server';
import { agentPhoto } from './agentPhoto';
import { login } from './login';

/** Agents: sign-in, profile, permissions, courses, meetings. */
export const sarnet: Service = (world) => ({
  ...login(world),
  ...agentPhoto(world),
  'GET apis/sarnet/v1/user/permissions': () => ok(allPermissions().map((permission) => ({ permission }))),
  'GET apis/sarnet/v1/user/:agentId/profile': ({ params }) =>
    params.agentId === world.profile.userId ? ok(world.profile) : notFound('Agent'),
  'GET apis/sarnet/v1/user/selfProfile': () => ok(world.profile),
  'GET apis/sarnet/v1/user/kyc/init': () => ok({ kycInitiationRequired: true, workflowId: 'workflow-kyc-1' }),
  'GET apis/sarnet/v1/user/noc/status': () => ok({ nocStatus: true }),
  'GET apis/sarnet/v1/workflow/journey/:workflowType': () => ok({ status: 'COMPLETED' }),
  'GET apis/sarnet/v1/learningManagement/user/generateSsoToken': () => ok({ token: 'course-token' }),
  'GET apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse': () =>
    ok({
      userKycCourseStatus: 'COMPLETED',
      userMandatoryDueCourseCount: 0,
      userMandatoryCourseCount: 0,
      userAssignedCourseCount: courses.length,
      userCourses: courses,
    }),
  'POST apis/sarnet/v1/meeting/start': () => {
    // The stored string is also the one returned, so attend has to receive it unchanged. Attending
    // does not take it out of the set, so several agents can attend with one intent.
    const qrIntent = world.nextId('zub-meeting:');
    world.meetings.add(qrIntent);
    return ok({ qrIntent, remainingTime: 180 });
  },
  'POST apis/sarnet/v1/meeting/attend': (request) =>
    world.meetings.has(textField(request, 'qrIntent'))
      ? ok()
      : failure(400, 'INVALID_MEETING', 'There is no such meeting'),
});
