import type { Settings } from './settings';
import type { World } from './world/World';

/** A request as the company's servers get it from the host app. */
export interface ServerRequest {
  method: string;
  /** Without leading "/" and without query. */
  path: string;
  /** Values of the ":name" segments of the pattern that matched, decoded. */
  params: Record<string, string>;
  /** Of a key that stands twice, the last value. */
  query: Record<string, string>;
  /** Every value of each key, in their order. */
  queryLists: Record<string, string[]>;
  headers: Record<string, unknown>;
  /** The parsed JSON body, the body's text where it is no JSON, or null. */
  body: unknown;
  /** Local path of the uploaded file. */
  file: string | null;
  form: Record<string, unknown>;
  /** The signed-in agent whose token rode on the request; "" without one. */
  agentId: string;
  /** Token of the merchant session, "" without one. */
  merchantToken: string;
  /** The record exactly as the app handed it over. */
  record: Record<string, unknown>;
}

export interface ServerAnswer {
  status: number;
  /** undefined = an answer without a body. */
  body?: unknown;
}

export type Handler = (request: ServerRequest) => ServerAnswer | Promise<ServerAnswer>;

/** Answers by method and path: "GET apis/sarnet/v1/user/:agentId/profile". */
export type Service = (world: World) => Record<string, Handler>;

/** The text of a QR code, or that of a barcode. */
export type Code = string | { barcode: string };

/** In the panel's order. */
export const CODE_HEADINGS = [
  'Stores and stickers',
  'Speakers',
  'SIMs',
  'Card machines',
  'Inventory',
  'Other providers',
  'Meetings',
] as const;

/** Says in a sentence what came of it; undefined when nothing was waiting for it. */
export type OutsideEvent = (world: World) => string | undefined;

/** One subject of the sample backend. The labels show in the panel beside the phone, and tests name them. */
export interface Topic {
  answers?: Service;
  /** What can be scanned, by its heading in the panel and by what it is. Topics may share a heading. */
  codes?: Partial<Record<(typeof CODE_HEADINGS)[number], Record<string, Code>>>;
  /** What the outside world can do. Topics may share a label: each one's event then runs. */
  outside?: Record<string, OutsideEvent>;
  /** The host's identity verification of a merchant or an agent has ended. */
  onVerified?: (world: World, entityId: string) => void;
  /** Remote settings that the sample server always delivers. */
  settings?: Settings;
  /** Remote settings that choose another version of a flow; all are off at first. */
  switches?: Record<string, Settings>;
}
