import { act, fireEvent, screen } from '@testing-library/react-native';
import { SAMPLE_PASSCODE } from '../dev/backend/topics/passcodes/passcodes';
import { AGENT } from '../dev/backend/world/people';
import { agentPermissions } from '../dev/backend/world/permissions';
import { MERCHANTS, STORES } from '../dev/backend/world/sampleMerchants';
import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import type { ConfigFamily } from '../src/config/core/ConfigFamily';
import { UserContext } from '../src/context/UserContext';
import { clearMerchantDetails } from '../src/features/onboarding/shared/actions/currentMerchantSetters';
import { fetchUserInfo } from '../src/session/SessionActions';
import { TimerDataProvider } from '../src/session/TimerDataProvider';
import { AppStore } from '../src/store/AppStore';
import { clearLocationData } from '../src/store/locationActions';
import { closeAllModal } from '../src/store/ModalActions';
import { press } from './steps';
/** Signs the sample agent in with their permissions, with no merchant current and no passcode session. */
export async function startAsAgent(): Promise<void> {
  await fetchUserInfo(AGENT);
  UserContext.getInstance().setRolePermissions(agentPermissions());
  AppStore.dispatch(clearMerchantDetails());
  AppStore.dispatch(closeAllModal());
  AppStore.dispatch(clearLocationData());
  new TimerDataProvider().clearTimer();
}

/** Lays a change over a family's built-in value, for this test alone. */
export const storeSettings = (family: ConfigFamily, change: object): void =>
  remote.store(`${family.configKey}_${family.configKey}`, JSON.stringify({ ...family.builtIn, ...change }));

export const sampleIds = (name: keyof typeof MERCHANTS) => ({
  merchantId: MERCHANTS[name],
  storeId: STORES[name],
});

/** Takes a step, if one is given, and lets answers arrive until a turn of the event loop asks the host nothing more. */
export async function withAnswers(step: () => unknown = () => {}): Promise<void> {
  await act(async () => void step());
  const { calls, network } = currentHost();
  const asked = () => calls.length + network.requests.length;
  let before: number;
  do {
    before = asked();
    // No wait, but a place in the queue: behind the hooks of answers and the next frame.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  } while (asked() > before);
}

export async function enterSamplePasscode(): Promise<void> {
  for (const [box, digit] of [...SAMPLE_PASSCODE].entries()) {
    fireEvent.changeText(await screen.findByLabelText(`Passcode digit ${box + 1}`), digit);
  }
  await press('SUBMIT');
  await withAnswers();
}
