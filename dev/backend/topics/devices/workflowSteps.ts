import { ok, textField } from '../../answers';
import type { Handler } from '../../types';
import { Wait } from '../../Wait';
import type { Device } from '../../world/devices';
import { SIMS } from '../../world/devices';
import { state, type World } from '../../world/World';
import { SAMPLE_PASSCODE, sendPasscode } from '../passcodes/passcodes';
import type { Workflow } from './workflows';
import { pass, refuse, workflowOf } from './workflows';

/* The steps that many workflows have. */

export const loginOf = state(() => new Wait<void>());

/** For every flow that waits until a device has signed in to the company's servers. */
export const nextDeviceLogin = (world: World): Promise<void> => loginOf(world).next();

/** A device from the stock, whose two codes must belong together. */
export function takeNewDevice(
  world: World,
  workflow: Workflow,
  serialNumber: string,
  qrCodeId: string,
): Device {
  const device = world.device(serialNumber);
  if (device.qrCodeId !== qrCodeId)
    refuse('DEVICE_CODES_DIFFER', 'The two codes belong to different devices');
  if (device.storeId) refuse('DEVICE_IN_A_STORE', 'This device already stands in a store');
  workflow.deviceId = device.serialNumber;
  return device;
}

export const simProviders = (world: World): string[] => [
  ...new Set(world.sims.map(({ operator }) => operator)),
];

export function takeNewSim(world: World, workflow: Workflow, simNumber: string): void {
  world.sim(simNumber);
  if (world.devices.some((device) => device.simNumber === simNumber))
    refuse('SIM_IN_USE', 'This SIM card is in a device');
  workflow.simNumber = simNumber;
  workflow.done.delete('login/init');
}

/** Waits for the device. With a poor signal the login has passed, although it is answered with a warning. */
export async function logDeviceIn(world: World, workflow: Workflow): Promise<void> {
  await nextDeviceLogin(world);
  if (workflow.simNumber === SIMS.leftOut) refuse('OLD_SIM_IN_DEVICE', 'The device holds its old SIM');
  const { signal } = world.sim(workflow.simNumber);
  if (signal === 'NONE') refuse('RSSI_THRESHOLD_DEVICE_BLOCK', 'No signal');
  workflow.done.add('login/init');
  if (signal === 'POOR') refuse('RSSI_THRESHOLD_DEVICE_WARN', 'Poor signal');
}

/** The merchant's code, under the path of a kind of flow: "apis/…/flow/registration". */
export const consentAnswers = (world: World, path: string): Record<string, Handler> => ({
  [`POST ${path}/:flowId/consent/init`]: (request) => {
    const workflow = workflowOf(world, request);
    workflow.sessionId = sendPasscode(world, world.merchant(workflow.merchantId).phoneNumber).token;
    return pass(workflow, 'consent/init', { sessionId: workflow.sessionId });
  },
  [`POST ${path}/:flowId/consent/verify`]: (request) => {
    const workflow = workflowOf(world, request, 'consent/init');
    if (request.merchantToken !== workflow.sessionId)
      refuse('SESSION_EXPIRED', 'Not the session of this workflow');
    if (textField(request, 'otp') !== SAMPLE_PASSCODE) refuse('INVALID_OTP', 'Wrong passcode');
    return pass(workflow, 'consent/verify');
  },
});

/** The SIM's providers, its check once the step `after` has passed, and the device's login with it. */
export const simAnswers = (world: World, path: string, after: string): Record<string, Handler> => ({
  [`GET ${path}/sim/providers`]: () => ok({ providers: simProviders(world) }),
  [`POST ${path}/:flowId/validate/sim`]: (request) => {
    const workflow = workflowOf(world, request, after);
    takeNewSim(world, workflow, textField(request, 'barCode'));
    return pass(workflow, 'validate/sim');
  },
  [`POST ${path}/:flowId/login/init`]: async (request) => {
    await logDeviceIn(world, workflowOf(world, request, 'validate/sim'));
    return ok();
  },
});
