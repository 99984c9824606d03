import type { UnknownRecord } from '../../../utils/object';
import { isRecord } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';

/** What the checkout offers to charge for taking a device back, or for replacing it. */
export interface FeePlan {
  vandrelReferenceId: string;
  /** Its first fee, which goes back unchanged when the plan is chosen. */
  fee: UnknownRecord | undefined;
}

const NO_FEE_APPLIED = 'NO_FEE_APPLIED';

/** The plans of a pricing answer. One that says that no fee is set refuses them all. */
export const readFeePlans = (body: unknown): FeePlan[] => {
  const plans = readList(body, 'pricingSuggestions').map((plan) => {
    const [fee] = readList(plan, 'fees');
    return { vandrelReferenceId: readText(plan, 'vandrelReferenceId'), fee: isRecord(fee) ? fee : undefined };
  });
  return plans.some(({ vandrelReferenceId }) => vandrelReferenceId.includes(NO_FEE_APPLIED)) ? [] : plans;
};
