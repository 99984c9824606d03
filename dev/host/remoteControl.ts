import type { ScanReport } from '../../src/host/ScanView';
import { sampleShop } from '../backend/pictures';
import type { ServerRequest } from '../backend/types';
import { sessionOf, signInChoices } from '../backend/world/people';
import { MERCHANTS, STORES } from '../backend/world/sampleMerchants';
import type { World } from '../backend/world/World';
import { currentHost } from './currentHost';
import { emit, isHeard } from './emit';
import type { Picked } from './HostState';
import { addLocalFile } from './localFiles';
import { KycTimer } from './modules/KycTimer';
import { QRSCANNER_EVENT } from './modules/QRScanner';
import { SYNC_EVENT } from './modules/VelistoCallback';
import type { Answerer } from './Network';
import type { DatePicker, Dialog, PhoneScreen } from './PhoneScreen';
import { setAppState, setOnline } from './phone';

const CODE_128 = 1;

export interface HeldRequest {
  /** Answers all requests that wait, and later ones. Without arguments the sample backend's own answer follows. */
  answer(body?: unknown, status?: number): void;
}

/**
 * Steers the stand-in host and its network: for tests, browser journeys and the panel beside the phone.
 * A path is written "GET apis/sarnet/v1/user/:id/profile"; method and ":name" segments are optional.
 */
export const remote = {
  // The company's servers

  answer(path: string, body: unknown, status = 200): void {
    currentHost().network.addRule(path, () => ({ status, body }));
  },
  answerWith(path: string, answerer: Answerer): void {
    currentHost().network.addRule(path, answerer);
  },
  fail(path: string, status = 500, code = 'FAILED', message = 'It did not work'): void {
    remote.answer(path, { success: false, code, message, context: {} }, status);
  },
  /** The answer has no body at all. */
  failEmpty(path: string, status = 500): void {
    currentHost().network.addRule(path, () => ({ status }));
  },
  /** The next such request is carried out, but the phone never hears so (status 781). Later ones are answered. */
  loseAnswer: (path: string): void => currentHost().network.loseNextAnswer(path),
  /** The sample backend answers again, after any of the above. */
  restore(path: string): void {
    const { network } = currentHost();
    network.addRule(path, (request) => network.askServer(request));
  },
  hold(path: string): HeldRequest {
    const { network } = currentHost();
    let release: (answer: { own: boolean; status: number; body?: unknown }) => void = () => {};
    const released = new Promise<{ own: boolean; status: number; body?: unknown }>((resolve) => {
      release = resolve;
    });
    network.addRule(path, async (request) => {
      const { own, ...answer } = await released;
      return own ? network.askServer(request) : answer;
    });
    return {
      answer: (...args) => release({ own: args.length === 0, status: args[1] ?? 200, body: args[0] }),
    };
  },
  requests(path?: string): ServerRequest[] {
    const { network } = currentHost();
    return path === undefined ? [...network.requests] : network.requestsTo(path);
  },
  lastRequest(path?: string): ServerRequest | undefined {
    return remote.requests(path).at(-1);
  },

  /** The host stops waiting for every answer that it polls for (status 779); says whether there was one. */
  endPolls: (): boolean => currentHost().network.endPolls(),

  // The sample backend and its entries, by the labels that the panel shows

  /** The shared records, and the key to a topic's state: for tests to arrange a case. A journey cannot reach it. */
  world: (): World => currentHost().backend.world,
  labels: () => ({ ...currentHost().backend.labels(), people: Object.keys(signInChoices) }),
  /** The text of a code, for typing it in. */
  code(label: string): string {
    const code = currentHost().backend.code(label);
    return typeof code === 'string' ? code : code.barcode;
  },
  /** `scanCode('Unused sticker')`; says whether a scanner was open to read it. */
  scanCode(label: string): boolean {
    const code = currentHost().backend.code(label);
    return typeof code === 'string' ? remote.scan(code) : remote.scan(code.barcode, { format: CODE_128 });
  },
  /** `happen('The merchant pays')`; says what came of it, and throws when nothing was waiting for it. */
  happen: (label: string): string => currentHost().backend.happen(label),
  /** The app asks who is signed in when it starts. */
  signInAs(label: keyof typeof signInChoices): void {
    currentHost().session = sessionOf(signInChoices[label]);
  },
  signedInAs: (): string | undefined =>
    Object.entries(signInChoices).find(([, agentId]) => agentId === currentHost().session?.agentId)?.[0],
  /** Delivers the families that the switch changes, now and at every later start. */
  setSwitch(label: string, isOn = true): void {
    const host = currentHost();
    const families = host.backend.familiesOf(label);
    host.switchesOn = [...host.switchesOn.filter((other) => other !== label), ...(isOn ? [label] : [])];
    const settings = host.backend.settings(host.switchesOn);
    for (const key of families) {
      remote.deliverConfig(key, settings[key]);
    }
  },
  switchesOn: (): string[] => currentHost().switchesOn,

  // Host modules

  /** Arguments of every call of a host module's method, named "Task.logoutTask". */
  calls(name: string): unknown[][] {
    return currentHost()
      .calls.filter((call) => call.name === name)
      .map((call) => call.args);
  },
  /** Takes the place of a host module's method: `answerCall("Trelvin.init", async () => false)`. */
  answerCall(name: string, answer: (...args: unknown[]) => unknown): void {
    currentHost().answers.set(name, answer);
  },
  /** Analytics events that were posted, with their data. */
  events(name?: string): { name: unknown; data: unknown }[] {
    return remote
      .calls('AnalyticsManager.logEvent')
      .map((args) => ({ name: args[0], data: args[6] }))
      .filter((event) => name === undefined || event.name === name);
  },
  emit,

  // Session, settings and what the phone keeps

  signIn(agentId: string): void {
    currentHost().session = { agentId, token: 'token', refreshToken: 'refresh', prefix: 'B2B' };
  },
  /** The agent's token is no longer accepted: the next request that needs it gets a 401. */
  signOut(): void {
    currentHost().session = null;
  },
  /** The host's merchant session, as an earlier screen would have started it; the app sees it on its next return. */
  startMerchantSession(ms: number): void {
    KycTimer(currentHost()).startKycTimer(ms);
  },
  /** Delivers a configuration family now and at every later sync. */
  deliverConfig(key: string, value: unknown): void {
    currentHost().config[key] = value;
    emit(SYNC_EVENT, { key, rawConfig: JSON.stringify(value) });
  },
  stored(key: string): string | null {
    return currentHost().store.get(`@global/${key}`);
  },
  store(key: string, text: string): void {
    currentHost().store.set(`@global/${key}`, text);
  },

  // Messages that open something in the app

  push(
    nav: { key: string; params?: object },
    source: 'NOTIFICATION' | 'DEEPLINK' = 'NOTIFICATION',
    extra: object = {},
  ): void {
    emit('bg_message_received', launchPayload(nav, source, extra));
  },
  /** The agent taps a notification about Lakshmi Provision Store. */
  pushAboutStore(): void {
    remote.push({ key: 'store', params: { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi } });
  },
  raiseHurdle(velistoKey: string, workflowId = 'workflow-1', skipAllowed = true): void {
    const hurdleResponse = { workflowTemplate: { hurdleMeta: { velistoKey, skipAllowed } } };
    emit('BELMOR_HURDLE_EVENT', { errorResponse: JSON.stringify({ workflowId, hurdleResponse }) });
  },
  isVerifying: (): boolean => currentHost().journey !== null,
  /** Ends the verification that the app has started, as the host does: back in the app, on the route it named. */
  finishJourney(): void {
    const host = currentHost();
    const { journey } = host;
    if (!journey) {
      throw new Error('No verification was started');
    }
    host.journey = null;
    host.backend.reportVerification(journey.entityId);
    setAppState(host.screen, 'active');
    remote.push({ key: journey.returnRoute, params: { meta: journey.extras } });
  },

  // Camera and scanner

  /** Says whether a scanner was open to read the code. */
  scan(code: string, report: Partial<ScanReport> = {}): boolean {
    const host = currentHost();
    const isOpen = host.qrScanner !== null || isHeard('ScanView');
    if (host.qrScanner) {
      host.qrScanner = host.qrScanner === 'CONTINUOUS' ? 'CONTINUOUS' : null;
      emit(QRSCANNER_EVENT, { action: 'SCAN_ACTION', code });
    } else {
      emit('ScanView', { success: true, uri: code, format: 256, ...report });
    }
    return isOpen;
  },
  /** What the next pick gives; without it a sample picture. `{ blurry: true }`, or "cancel". */
  nextPicture(picture: Picked): void {
    currentHost().pictures.push(picture);
  },
  /** Takes a picture with the camera view; says whether there was one. */
  takePicture(): boolean {
    const isOpen = isHeard('CameraView');
    emit('CameraView', { uri: `file://${addLocalFile(sampleShop)}` });
    return isOpen;
  },

  // Position and permissions

  moveTo(latitude: number, longitude: number, accuracy = 12): void {
    const host = currentHost();
    host.position = {
      ...host.position,
      coords: { ...host.position.coords, latitude, longitude, accuracy },
    };
  },
  moveToStore(storeId: string): void {
    const { latitude, longitude } = remote.world().store(storeId).place;
    remote.moveTo(latitude, longitude);
  },
  /** 1 refused, 2 unavailable, 3 time-out, 4 no play service, 5 settings, 6 mock location; null = fixes again. */
  failPosition(code: number | null): void {
    currentHost().positionError = code;
  },
  /** How long each search takes, as on a phone; one that is over the app's time-out finds nothing. */
  delayPosition(ms: number): void {
    currentHost().positionDelay = ms;
  },
  setGps(isOn: boolean): void {
    currentHost().isGpsOn = isOn;
  },
  /** `answer` is what the agent says when asked; all permissions are granted at first. */
  setPermission(permission: string, granted: boolean, answer = granted): void {
    currentHost().permissions.set(permission, { granted, answer });
  },

  // The phone

  setOnline(isOnline: boolean): void {
    const { screen, network } = currentHost();
    setOnline(screen, isOnline);
    if (!isOnline) {
      network.breakOff();
    }
  },
  pressBack(): void {
    emit('hardwareBackPress');
  },
  setAppState(state: PhoneScreen['appState']): void {
    setAppState(currentHost().screen, state);
  },
  /** To the background and back. */
  leaveAndReturn(): void {
    remote.setAppState('background');
    remote.setAppState('active');
  },
  /** Moves the clock of server and host; the app's own runs on the timers of test or browser. */
  moveClock(ms: number): void {
    currentHost().clockShift += ms;
  },

  // What the phone showed (in tests)

  toasts: (): string[] => currentHost().screen.toasts,
  dialogs: (): Dialog[] => currentHost().screen.dialogs,
  /** The open dialog for a day or a time. */
  datePicker: (): DatePicker | undefined => currentHost().screen.datePickers[0],
  openedUrls: (): string[] => currentHost().screen.openedUrls,
  sharedTexts: (): string[] => currentHost().screen.sharedTexts,
  clipboard: (): string => currentHost().screen.clipboard,
  timesClosed: (): number => currentHost().screen.timesClosed,
};

/** A payload as the host gives it at launch and with every push or deep link. */
export function launchPayload(
  nav: { key: string; params?: object },
  source: 'NOTIFICATION' | 'DEEPLINK' = 'NOTIFICATION',
  extra: object = {},
): string {
  return JSON.stringify({
    notificationPayload: JSON.stringify({ nav, ...extra }),
    navigationSrcType: source,
  });
}
