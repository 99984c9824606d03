import type { PickedFile } from '../../src/host/FilePicker';
import type { Position } from '../../src/host/Geolocation';
import type { Backend } from '../backend/Backend';
import { Network } from './Network';
import { PhoneScreen } from './PhoneScreen';
import { memoryStore, type TextStore } from './TextStore';

/** Constants and answers of the modules that only tell facts. */
export interface HostFacts {
  baseUrl: string;
  env: string;
  appVersion: string;
  bundleVersion: string;
  deviceId: string;
  deviceName: string;
  brand: string;
  model: string;
  osVersion: string;
  locale: string;
  carrier: string;
}

export interface Session {
  agentId: string;
  token: string;
  refreshToken: string;
  prefix: string;
}

export interface HostCall {
  /** "Module.method" */
  name: string;
  args: unknown[];
}

export interface InboxMessage {
  id: number;
  groupingKey?: string;
  seen: boolean;
  showAt: number;
  template: {
    nav: { key: string; params?: Record<string, unknown>; callToAction?: unknown[] };
    templateParams: { value: Record<string, unknown> };
  };
}

export interface Journey {
  workflowType: string;
  entityId: string;
  returnRoute: string;
  extras: string;
}

export interface HostOptions {
  facts?: Partial<HostFacts>;
  /** Kept texts; hand over the store of an earlier host to start the app again on the same phone. */
  store?: TextStore;
  backend: Backend;
  /** null = nobody is signed in. A session kept in the store comes first. */
  agent?: Session | null;
  /** Milliseconds that an answer of the server takes. */
  latency?: number;
  /** Configuration by family, in place of the sample backend's; the app's own values hold for all others. */
  config?: Record<string, unknown>;
  inbox?: InboxMessage[];
  position?: { latitude: number; longitude: number };
  /** What the host shows after a sign-out. */
  onSignedOut?: () => void;
  /** Called when the app hands over to a verification; the remote control ends it. */
  onVerification?: () => void;
  /** Told of each request that the sample backend could not serve. */
  onFault?: (fault: string) => void;
}

export type Picked = Partial<PickedFile> | 'cancel';

const defaultFacts: HostFacts = {
  baseUrl: 'https://api.zub.example',
  env: 'stage',
  appVersion: '3.4.9',
  bundleVersion: '12',
  deviceId: 'device-7f3a',
  deviceName: 'Field phone',
  brand: 'Lumo',
  model: 'L5',
  osVersion: '13',
  locale: 'en',
  carrier: 'Sample Mobile',
};

const SESSION_KEY = 'host/session';
const SWITCHES_KEY = 'host/switches';
const MERCHANT_TOKEN_KEY = 'host/merchantToken';

/** Everything that the stand-in host knows; its modules read and change it, the remote control too. */
export class HostState {
  readonly facts: HostFacts;
  readonly store: TextStore;
  readonly backend: Backend;
  readonly network: Network;
  readonly screen = new PhoneScreen();
  readonly calls: HostCall[] = [];
  /** Answers that take the place of a module's own, by "Module.method". */
  readonly answers = new Map<string, (...args: unknown[]) => unknown>();
  readonly config: Record<string, unknown>;
  readonly permissions = new Map<string, { granted: boolean; answer: boolean }>();
  readonly pictures: Picked[] = [];
  inbox: InboxMessage[];
  clockShift = 0;
  isGpsOn = true;
  position: Position;
  positionError: number | null = null;
  /** Milliseconds that a search for the position takes. */
  positionDelay = 0;
  journey: Journey | null = null;
  qrScanner: 'SINGLE' | 'CONTINUOUS' | null = null;
  readonly onSignedOut: () => void;
  readonly onVerification: () => void;

  constructor(options: HostOptions) {
    this.facts = { ...defaultFacts, ...options.facts };
    this.store = options.store ?? memoryStore();
    this.backend = options.backend;
    this.network = new Network(this, options);
    this.config = { ...(options.config ?? this.backend.settings(this.switchesOn)) };
    this.inbox = structuredClone(options.inbox ?? []);
    this.onSignedOut = options.onSignedOut ?? (() => {});
    this.onVerification = options.onVerification ?? (() => {});
    if (this.store.get(SESSION_KEY) === null) {
      this.session = options.agent ?? null;
    }
    this.position = {
      coords: {
        latitude: options.position?.latitude ?? 0,
        longitude: options.position?.longitude ?? 0,
        altitude: 0,
        altitudeAccuracy: 0,
        speed: 0,
        heading: 0,
        accuracy: 12,
      },
      provider: 'fused',
      timestamp: 0,
      mocked: false,
    };
  }

  get session(): Session | null {
    const text = this.store.get(SESSION_KEY);
    return text === null ? null : (JSON.parse(text) as Session | null);
  }

  set session(session: Session | null) {
    this.store.set(SESSION_KEY, JSON.stringify(session));
  }

  /** Rides on every request until another one takes its place, whoever signs in or out meanwhile. */
  get merchantToken(): string {
    return this.store.get(MERCHANT_TOKEN_KEY) ?? '';
  }

  set merchantToken(token: string) {
    this.store.set(MERCHANT_TOKEN_KEY, token);
  }

  /** Labels of the sample backend's switches. */
  get switchesOn(): string[] {
    return JSON.parse(this.store.get(SWITCHES_KEY) ?? '[]');
  }

  set switchesOn(labels: string[]) {
    this.store.set(SWITCHES_KEY, JSON.stringify(labels));
  }

  now(): number {
    return Date.now() + this.clockShift;
  }
}
