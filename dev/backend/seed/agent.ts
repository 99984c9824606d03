/**
 * Fixed identity and tokens; the agent's profile takes its `userId` here.
 */
export const sampleAgent = {
  agentId: 'AG2207190001',
  token: 'sample-token',
  refreshToken: 'sample-refresh-token',
  prefix: 'O-Bearer',
};
