/*
 * Answers small requests about speakers that need no workflow: languages, a bot token and a ping.
 */
import { ok } from '../../answers';
import type { Service } from '../../types';
import { SPEAKER_LANGUAGES } from '../devices/subscriptions';
import { nextDeviceLogin } from '../devices/workflowSteps';

const TROUBLESHOOT = 'apis/meridel/v2/device/troubleshoot';

/** A speaker's languages, the chat bot's token and the ping test. */
export const serviceAnswers: Service = (world) => ({
  'GET apis/meridel/v1/device/sb/id/:deviceId/languages/fetch': ({ params }) => {
    // The looked-up device is not used further; the languages are the same for each speaker.
    world.device(params.deviceId);
    return ok({ languages: SPEAKER_LANGUAGES });
  },
  'GET apis/drom/v1/agent/generateBotToken': ({ agentId }) => ({
    status: 200,
    body: { token: world.nextId('bot-token-'), userId: `hash-${agentId}` },
  }),
  [`POST ${TROUBLESHOOT}/sb/ping/:deviceId`]: ({ params }) => {
    world.device(params.deviceId);
    return ok({ workFlowId: world.nextId('PING') });
  },
  [`POST ${TROUBLESHOOT}/ping/:workflowId/poll/init`]: async () => {
    // The reply stays open until the next device login. The workflow id in the path is not read,
    // so the login is not matched to a particular ping.
    await nextDeviceLogin(world);
    return ok({ status: 'ONLINE' });
  },
});
