import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { StoreImageBaseConfig } from './StoreImageBaseConfig';

/** The store that the image flows are about. */
export interface StoreImageContext {
  merchantId?: string;
  storeId?: string;
  sectorId?: string;
  /** The merchant's registered business name. */
  CBSname?: string;
  address?: string;
  storeName?: string;
  PhoneNumber?: string;
  /** The review status and time of each category of images. */
  storeImageAdditionalAttributes: UnknownRecord;
  category?: string | null;
  superCategory?: string | null;
  subCategory?: string | null;
}

type StoreFacts = { [Field in keyof StoreImageContext]?: StoreImageContext[Field] | null };

const held = agentStore((): { context: StoreImageContext } => ({
  context: { storeImageAdditionalAttributes: {} },
}));

/** What it returns puts the context back as it is now. */
export const holdStoreImageContext = (): (() => void) => {
  const store = held();
  const { context } = store;
  return () => {
    store.context = context;
  };
};

/** The upload and the approval flow read and write one and the same store context. */
export class StoreImageBaseController {
  /** Replaces every field, the missing ones with empty values. */
  setStoreDetails(facts: StoreFacts): void {
    const { category = '', superCategory = '', subCategory = '' } = facts;
    held().context = {
      merchantId: facts.merchantId ?? undefined,
      storeId: facts.storeId ?? undefined,
      sectorId: facts.sectorId ?? '',
      CBSname: facts.CBSname ?? '',
      address: facts.address ?? '',
      storeName: facts.storeName ?? '',
      PhoneNumber: facts.PhoneNumber ?? '',
      storeImageAdditionalAttributes: facts.storeImageAdditionalAttributes ?? {},
      category,
      superCategory,
      subCategory,
    };
  }

  getStoreDetails(): StoreImageContext {
    return { ...held().context };
  }

  /** False sends an onboarding to the older shop-photo page. */
  getNewQCAndOQCFlow(): boolean {
    return !StoreImageBaseConfig.getInstance().getConfig().killSwitchNewOnboardingFlow;
  }
}
