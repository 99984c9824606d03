import { isUnanswered } from './resultHandlers';
import type { RestResult } from './types';

const DONE: RestResult = { data: { success: true } };

/**
 * For a change that the service refuses to make twice. After a lost answer, and before the next try, the service is
 * asked whether the change was made: then it counts as a success.
 */
export class OnceOnly {
  private isOpen = false;

  async send(request: () => Promise<RestResult>, wasDone: () => Promise<boolean>): Promise<RestResult> {
    if (this.isOpen && (await wasDone())) return DONE;
    const result = await request();
    this.isOpen = isUnanswered(result);
    return this.isOpen && (await wasDone()) ? DONE : result;
  }
}
