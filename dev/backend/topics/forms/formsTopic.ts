/*
 * Serves the page address of a form and stores what agents submit in it, in one list per world.
 * Both form paths lead to the same page answer and both feedback paths to the same store, so an
 * answer saved on either feedback path shows up the next time the form is opened for the same
 * merchant.
 */
import { isRecord } from '../../../../src/utils/object';
import { failure, field, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Topic } from '../../types';
import { state, type World } from '../../world/World';

const FORMS_SITE = 'https://forms.zorvane.example';

/** Answers that agents gave in forms. */
export const feedbackOf = state((): { formType: string; merchant: unknown; userResponse: unknown }[] => []);

export const formsTopic: Topic = {
  answers: (world) => ({
    'POST apis/holvern/v2/formConfigAndFeedback': (request) => formPage(world, request),
    'POST apis/holvern/v1/forms': (request) => formPage(world, request),
    'POST apis/holvern/v2/feedbackAndAudit': (request) => saveFeedback(world, request),
    'POST apis/turnmoss/v2/feedback/agentuser/bulk': (request) => saveFeedback(world, request),
  }),
};

/** The page of a form, with the answers that were given for the same shop before. */
function formPage(world: World, request: ServerRequest): ServerAnswer {
  const formType = textField(request, 'formType');
  if (!formType) {
    return failure(400, 'BAD_REQUEST', 'The kind of form is missing');
  }
  // Merchants are compared as JSON text, so the same keys in another order count as another
  // merchant. Two requests without a merchant match each other.
  const merchant = JSON.stringify(field(request, 'merchant'));
  // Entries are only appended, so the search from the end finds the latest answer.
  const earlier = feedbackOf(world).findLast(
    (entry) => entry.formType === formType && JSON.stringify(entry.merchant) === merchant,
  );
  return ok({
    turnmossFormUrl: `${FORMS_SITE}/${formType.toLowerCase().replaceAll('_', '-')}`,
    userId: request.agentId,
    existingFeedbackPresent: earlier !== undefined,
    feedbackUserResponse: earlier?.userResponse,
  });
}

/** Keeps what a form page has submitted. */
function saveFeedback(world: World, request: ServerRequest): ServerAnswer {
  const requests = field(request, 'feedbackRequests');
  const createFeedbackStatus: Record<string, { statusCode: number }> = {};
  // Anything but a list is treated as an empty one, and the answer then holds no statuses.
  for (const entry of Array.isArray(requests) ? requests : []) {
    if (isRecord(entry) && typeof entry.clientId === 'string') {
      const context = isRecord(entry.context) ? entry.context : {};
      feedbackOf(world).push({
        formType: textField(request, 'formType') || String(context.formType ?? ''),
        merchant: field(request, 'merchant'),
        userResponse: entry.userResponse,
      });
      // Keyed by client id: two entries with the same id are both kept but share one status.
      createFeedbackStatus[entry.clientId] = { statusCode: 200 };
    }
  }
  return ok({ createFeedbackStatus });
}
