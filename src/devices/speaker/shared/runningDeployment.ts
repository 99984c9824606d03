import type { ScreenRef } from '../../../navigation/openScreens';
import { openScreens } from '../../../navigation/openScreens';
import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';

/**
 * Whose speaker a deployment places. A push can open another speaker flow over it, which writes its own merchant and
 * device into `SbDataStore`: the order, the mandate and the survey must still be those of the scanned store.
 */
export interface Deployment {
  merchantId: string;
  storeId: string;
  registrationId: string;
  deviceId: string;
  /** Nobody knows whether the speaker's service has been ordered. */
  mayLackOrder?: boolean;
  /** With which the deployment was started; a task hands in its own ids. */
  sourceParams: UnknownRecord;
}

const emptyDeployment = (): Deployment => ({
  merchantId: '',
  storeId: '',
  registrationId: '',
  deviceId: '',
  sourceParams: {},
});

/** By the key of the store scan, which stays open beneath all later steps. */
const deployments = agentStore(() => new Map<string, Deployment>());

export const beginDeployment = (storeScan: ScreenRef): Deployment => {
  const deployment = emptyDeployment();
  deployments().set(storeScan.key, deployment);
  return deployment;
};

/** The deployment to which the screen on top belongs. */
export const runningDeployment = (): Deployment =>
  openScreens()
    .map(({ key }) => deployments().get(key))
    .findLast(Boolean) ?? emptyDeployment();
