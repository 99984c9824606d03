/** A request as the company's servers get it from the host app. */
export interface ServerRequest {
  method: string;
  /** Without leading "/" and without query. */
  path: string;
  /** Values of the ":name" segments of the pattern that matched, decoded. */
  params: Record<string, string>;
  query: Record<string, string>;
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

/** undefined = the server has no such path. */
export type Server = (request: ServerRequest) => ServerAnswer | Promise<ServerAnswer> | undefined;
