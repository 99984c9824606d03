import { hasFailed } from '../errors/getErrorMsg';
import { isUnanswered } from './resultHandlers';
import type { RestResult } from './types';

/**
 * For a change that the service refuses to make twice. After a lost answer, before the next try and before a refusal of
 * it counts, the service is asked whether the change was made: then it is a success.
 */
export class OnceOnly {
  private isUnanswered = false;

  /**
   * `findDone` gives what the change has made, or true; what was so before the first try is no proof. That becomes the
   * success's data.
   */
  async send(request: () => Promise<RestResult>, findDone: () => Promise<unknown>): Promise<RestResult> {
    const settle = async (): Promise<RestResult | undefined> => {
      const data = this.isUnanswered && (await findDone());
      if (!data) return undefined;
      this.isUnanswered = false;
      return { data: { success: true, data } };
    };
    const earlier = await settle();
    if (earlier) return earlier;
    const result = await request();
    this.isUnanswered = isUnanswered(result) || (this.isUnanswered && hasFailed(result));
    return (await settle()) ?? result;
  }
}
