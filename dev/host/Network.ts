import type { RawResult } from '../../src/host/Api';
import { isRecord } from '../../src/utils/object';
import { matchPattern, type PathPattern, parsePattern } from '../backend/pathPattern';
import type { ServerAnswer, ServerRequest } from '../backend/types';
import { emit } from './emit';
import type { HostOptions, HostState } from './HostState';

export type Answerer = (request: ServerRequest) => ServerAnswer | Promise<ServerAnswer>;

const NO_CONNECTION = 780;
const CONNECTION_BROKE = 781;
const POLL_RAN_OUT = 779;

/** The way from the host app to the company's servers, with everything that can go wrong on it. */
export class Network {
  readonly requests: ServerRequest[] = [];
  /** Requests that the sample backend could not serve. */
  readonly faults: string[] = [];
  private readonly rules: { pattern: PathPattern; answer: Answerer }[] = [];
  private readonly running = new Set<(answer: ServerAnswer) => void>();
  private readonly polls = new Set<(answer: ServerAnswer) => void>();
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();

  constructor(
    private readonly host: HostState,
    private readonly options: Pick<HostOptions, 'latency' | 'onFault'>,
  ) {}

  /** The newest rule for a path wins over older ones and over the sample backend. */
  addRule(path: string, answer: Answerer): void {
    this.rules.unshift({ pattern: parsePattern(path), answer });
  }

  /** Of the next such request: it is carried out, then the connection breaks under its answer. */
  loseNextAnswer(path: string): void {
    const rule = {
      pattern: parsePattern(path),
      answer: async (request: ServerRequest): Promise<ServerAnswer> => {
        this.rules.splice(this.rules.indexOf(rule), 1);
        await this.answer(request);
        return { status: CONNECTION_BROKE };
      },
    };
    this.rules.unshift(rule);
  }

  requestsTo(path: string): ServerRequest[] {
    const pattern = parsePattern(path);
    return this.requests.filter((request) => matchPattern(pattern, request.method, request.path));
  }

  async send(request: ServerRequest, pollTimeout?: number): Promise<RawResult> {
    this.requests.push(request);
    if (!this.host.screen.isOnline) {
      return toRawResult({ status: NO_CONNECTION });
    }
    const answer = await this.untilAnswered(this.answer(request), pollTimeout);
    if (isRecord(answer.body) && isRecord(answer.body.hurdleResponse)) {
      emit('BELMOR_HURDLE_EVENT', { errorResponse: JSON.stringify(answer.body) });
    }
    return toRawResult(answer);
  }

  /** The sample backend's own answer, whatever rules there are. */
  async askServer(request: ServerRequest): Promise<ServerAnswer> {
    const where = `${request.method} ${request.path}`;
    try {
      const answer = await this.host.backend.answer(request);
      if (answer) {
        return answer;
      }
      this.addFault(`The sample backend has no ${where}`);
    } catch (error) {
      this.addFault(`The sample backend failed at ${where}: ${String(error)}`);
    }
    return { status: 404, body: { success: false, code: 'NOT_FOUND', message: `No ${where}`, context: {} } };
  }

  /** The connection breaks under all requests that are on their way. */
  breakOff(): void {
    for (const finish of [...this.running]) {
      finish({ status: CONNECTION_BROKE });
    }
  }

  /** The host gives up on all requests that it polls for, as it would minutes later; says whether there was one. */
  endPolls(): boolean {
    const polls = [...this.polls];
    for (const finish of polls) {
      finish({ status: POLL_RAN_OUT });
    }
    return polls.length > 0;
  }

  /** Leaves nothing behind that could keep a test process alive. */
  dispose(): void {
    for (const timer of this.timers) {
      clearTimeout(timer);
    }
    this.timers.clear();
    this.running.clear();
    this.polls.clear();
  }

  private async answer(request: ServerRequest): Promise<ServerAnswer> {
    if (request.record.isTokenRequired !== false && !this.host.session) {
      return { status: 401, body: { success: false, code: 'PR004', message: 'Not signed in', context: {} } };
    }
    for (const { pattern, answer } of this.rules) {
      const params = matchPattern(pattern, request.method, request.path);
      if (params) {
        return answer({ ...request, params });
      }
    }
    return this.askServer(request);
  }

  private untilAnswered(answer: Promise<ServerAnswer>, pollTimeout?: number): Promise<ServerAnswer> {
    return new Promise((resolve, reject) => {
      const timer =
        pollTimeout === undefined
          ? undefined
          : this.after(pollTimeout, () => finish({ status: POLL_RAN_OUT }));
      const finish = (result: ServerAnswer): void => {
        this.running.delete(finish);
        this.polls.delete(finish);
        if (timer !== undefined) {
          this.timers.delete(timer);
          clearTimeout(timer);
        }
        resolve(result);
      };
      this.running.add(finish);
      if (timer !== undefined) {
        this.polls.add(finish);
      }
      answer.then((result) => {
        if (this.options.latency) {
          this.after(this.options.latency, () => finish(result));
        } else {
          finish(result);
        }
      }, reject);
    });
  }

  private addFault(fault: string): void {
    this.faults.push(fault);
    this.options.onFault?.(fault);
  }

  private after(ms: number, callback: () => void): ReturnType<typeof setTimeout> {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      callback();
    }, ms);
    this.timers.add(timer);
    return timer;
  }
}

function toRawResult({ status, body }: ServerAnswer): RawResult {
  return {
    data: body === undefined ? '' : JSON.stringify(body),
    response: '{}',
    isSuccessful: status >= 200 && status < 300,
    status,
  };
}
