import { agentProfile } from './seed/people';
import { type SampleTask, sampleTasks } from './seed/tasks';

/** What the company's servers remember; all services of one server share it. */
export class World {
  readonly profile = structuredClone(agentProfile);
  /** Phone numbers by the token of the passcode that was sent to them. */
  readonly passcodes = new Map<string, string>();
  readonly tasks: SampleTask[] = sampleTasks(Date.now());
  /** State of an agent's photo by agent id; agents that are not here have none. */
  readonly photos = new Map<string, 'PENDING_APPROVAL' | 'APPROVED' | 'REJECTED'>([
    [agentProfile.userId, 'APPROVED'],
  ]);
  /** Answers that agents gave in forms. */
  readonly feedback: { formType: string; merchant: unknown; userResponse: unknown }[] = [];
  readonly meetings = new Set<string>();
  private lastId = 1000;

  nextId(prefix: string): string {
    this.lastId += 1;
    return `${prefix}${this.lastId}`;
  }
}
