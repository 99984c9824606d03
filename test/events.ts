import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import { NavConfig } from '../src/config/families/navConfig/NavConfig';
import { NavigationVelistoHelper } from '../src/config/families/navConfig/NavigationVelistoHelper';
import { readText } from '../src/utils/read';

/** The events with a field that the registry refuses, by name or type. Each of them has sent a crash report. */
export const refusedEvents = (): string[] =>
  remote.events().flatMap(({ name, data }) => {
    const mismatch = readText(data, '_field_mismatch_info');
    return mismatch ? `${name}:${mismatch.replace(/\s+/g, ' ')}` : [];
  });

/** For a test that posts such events on purpose: any that is left fails it. */
export const forgetEvents = (): void => void currentHost().calls.splice(0);

/** Switches the events of tracked moves on. */
export async function trackMoves(): Promise<void> {
  await NavConfig.clazz.getInstance().Config.setTo({ enableNavigationActionEvent: true });
  // Its answer is one call behind the setting.
  NavigationVelistoHelper.checkForNavEventFnCall();
}

/** The newest tracked moves, each as its action and its target. */
export const lastMoves = (count: number): string[] =>
  remote
    .events('NAVIGATION_ACTION')
    .slice(-count)
    .map(({ data }) => `${readText(data, 'action')} ${readText(data, 'to')}`.trim());
