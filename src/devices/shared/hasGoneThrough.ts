import { HTTP_CODE_NO_INTERNET } from '../../errors/StatusCodes';
import { agentStore } from '../../utils/agentStore';
import type { DeviceAnswer } from './DeviceAnswer';

const sent = agentStore(() => new Set<string>());

/**
 * For a step that the service takes once and then refuses. After a lost answer, the refusal of its repeat means that the
 * first one has gone through, unless the session has ended; the request that follows shows whether that is so. Never for
 * a merchant's code: one that is refused is wrong.
 */
export const hasGoneThrough = (flowId: string, step: string, answer: DeviceAnswer): boolean => {
  const { success, isUnanswered, isSessionExpired, statusCode } = answer;
  const request = `${flowId} ${step}`;
  // Without a connection nothing has left the phone.
  if (success || (isUnanswered && statusCode !== HTTP_CODE_NO_INTERNET)) sent().add(request);
  return success || (!isUnanswered && !isSessionExpired && sent().has(request));
};
