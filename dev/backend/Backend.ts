import { Refusal } from './answers';
import { matchPattern, type PathPattern, parsePattern } from './pathPattern';
import { wholeFamilies } from './settings';
import { allTopics } from './topics/allTopics';
import {
  CODE_HEADINGS,
  type Code,
  type Handler,
  type ServerAnswer,
  type ServerRequest,
  type Topic,
} from './types';
import { World } from './world/World';

interface Route {
  pattern: PathPattern;
  handler: Handler;
  /** "0" for each literal segment and "1" for each ":name": of two routes that match, the lower one wins. */
  rank: string;
}

/** The company's servers in their first state, and the world outside the phone: all topics on one `World`. */
export class Backend {
  readonly world = new World();
  private routes: Route[] | undefined;

  constructor(private readonly topics: () => Topic[] = allTopics) {}

  /** undefined = there is no such path. */
  async answer(request: ServerRequest): Promise<ServerAnswer | undefined> {
    this.routes ??= routesOf(this.topics(), this.world);
    for (const { pattern, handler } of this.routes) {
      const params = matchPattern(pattern, request.method, request.path);
      if (params) {
        try {
          return await handler({ ...request, params });
        } catch (error) {
          if (error instanceof Refusal) {
            return error.answer;
          }
          throw error;
        }
      }
    }
    return undefined;
  }

  labels(): { codes: Record<string, string[]>; outside: string[]; switches: string[] } {
    return {
      codes: Object.fromEntries(CODE_HEADINGS.map((heading) => [heading, [...this.codes([heading]).keys()]])),
      outside: [...new Set(this.topics().flatMap((topic) => Object.keys(topic.outside ?? {})))],
      switches: [...this.switches().keys()],
    };
  }

  code(label: string): Code {
    return this.codes().get(label) ?? unknown('code', label);
  }

  /** What came of it; throws when nothing was waiting for it. */
  happen(label: string): string {
    const events = this.topics().flatMap((topic) => topic.outside?.[label] ?? []);
    if (events.length === 0) {
      unknown('outside event', label);
    }
    const outcomes = events.flatMap((event) => event(this.world) ?? []);
    if (outcomes.length === 0) {
      throw new Error(`Nothing is waiting for "${label}".`);
    }
    return outcomes.join(' ');
  }

  reportVerification(entityId: string): void {
    for (const topic of this.topics()) {
      topic.onVerified?.(this.world, entityId);
    }
  }

  /** The families of remote settings that are delivered while these switches are on. */
  settings(switchesOn: string[]): Record<string, unknown> {
    const switches = [...this.switches()];
    return wholeFamilies([
      // A family that a switch can change is always delivered: the phone would keep the changed one.
      ...switches.map(([, changes]) => Object.fromEntries(Object.keys(changes).map((key) => [key, {}]))),
      ...this.topics().map((topic) => topic.settings ?? {}),
      ...switches.filter(([label]) => switchesOn.includes(label)).map(([, changes]) => changes),
    ]);
  }

  /** The keys of the families that a switch changes. */
  familiesOf(label: string): string[] {
    return Object.keys(this.switches().get(label) ?? unknown('switch', label));
  }

  private codes(headings: readonly (typeof CODE_HEADINGS)[number][] = CODE_HEADINGS) {
    const groups = this.topics().flatMap((topic) => headings.map((heading) => topic.codes?.[heading] ?? {}));
    return once(groups.flatMap((group) => Object.entries(group)));
  }

  private switches() {
    return once(this.topics().flatMap((topic) => Object.entries(topic.switches ?? {})));
  }
}

function routesOf(topics: Topic[], world: World): Route[] {
  const routes = topics
    .flatMap((topic) => Object.entries(topic.answers?.(world) ?? {}))
    .map(([text, handler]): [string, Route] => {
      const pattern = parsePattern(text);
      if (pattern.method === undefined) {
        throw new Error(`"${text}" names no method`);
      }
      const rank = pattern.segments.map((segment) => (segment.startsWith(':') ? '1' : '0')).join('');
      return [text.replace(/\/:[^/]+/g, '/:id'), { pattern, handler, rank }];
    });
  return [...once(routes).values()].sort((one, other) => one.rank.localeCompare(other.rank));
}

function once<Value>(entries: [string, Value][]): Map<string, Value> {
  const values = new Map<string, Value>();
  for (const [key, value] of entries) {
    if (values.has(key)) {
      throw new Error(`"${key}" stands twice in the sample backend`);
    }
    values.set(key, value);
  }
  return values;
}

function unknown(kind: string, label: string): never {
  throw new Error(`The sample backend has no ${kind} "${label}"`);
}
