import { useEffect } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { Loader } from '../../../uikit/status/Loader';
import { Observable } from '../../../utils/Observable';
import { readFlag } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { followConfig } from '../followConfig';
import { readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { StoreDetailsDataProvider } from './StoreDetailsDataProvider';
import { StoreDetailsPage } from './StoreDetailsPage';
import { StoreDetailsProviderImpl } from './StoreDetailsProviderImpl';

const { v1, v2 } = StoreDetailTexts.STORE_DETAILS_VERSION;

/** Follows the setting that chooses the version of the store page. */
class StoreDetailsContainerProviderImpl {
  readonly version = new Observable<typeof v1 | typeof v2 | undefined>(undefined);

  constructor(private readonly life: ScreenLife) {}

  async start(): Promise<void> {
    await followConfig(this.life, StoreConfig.clazz.getInstance(), (config) =>
      this.version.set(readFlag(config, 'storeDetailsv2Enabled') ? v2 : v1),
    );
    // The storage could not be read.
    if (!this.version.value) this.version.set(v1);
  }
}

export interface StoreDetailsContainerProps {
  /** Only its `merchantId` and `storeId` count. */
  merchantInfo?: unknown;
  /** Where back leads; without it, to the screen before. */
  parentScreen?: unknown;
  /** The store's place in the list that it was opened from. */
  selectedStoreIndex?: unknown;
  /** A new value loads the store again. */
  isRefresh?: unknown;
}

export const StoreDetailsContainer = ({
  merchantInfo,
  parentScreen,
  selectedStoreIndex,
  isRefresh,
}: StoreDetailsContainerProps) => {
  const provider = useDataProvider((life) => new StoreDetailsContainerProviderImpl(life));
  const version = useObservable(provider.version);
  useEffect(() => void provider.start(), [provider]);

  if (!version) return <Loader />;
  const ids = readStoreIds(merchantInfo);
  return (
    <StoreDetailsPage
      // Another store starts afresh: nothing that was loaded or asked for the last one reaches it.
      key={JSON.stringify([version, ids])}
      Provider={version === v2 ? StoreDetailsProviderImpl : StoreDetailsDataProvider}
      ids={ids}
      parentScreen={parentScreen}
      selectedStoreIndex={selectedStoreIndex}
      isRefresh={isRefresh}
    />
  );
};
