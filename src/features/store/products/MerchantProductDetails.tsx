import { useEffect } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { showErrorModal } from '../../../routing/showErrorModal';
import { Observable } from '../../../utils/Observable';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { isSuccess } from '../readFields';
import { StoreDetailsDataSource } from '../shared/StoreDetailsNetworkHelper';
import { readSummaryRows } from '../summary/dynamicAttributes';
import type { ProductOverviewParams } from './ProductOverview';
import { forOneStore, InfoRows, ProductCard, ProductOverview, useProductChoice } from './ProductOverview';

const readSection = (section: unknown) => ({
  title: readText(section, 'title'),
  icon: readText(section, 'icon'),
  properties: readSummaryRows(getObjectValue(section, 'properties')),
});

class MerchantProductsDataProvider {
  readonly sections = new Observable<ReturnType<typeof readSection>[]>([]);

  constructor(private readonly life: ScreenLife) {}

  async getProductDetails(serviceEndPoint: string, merchantId: string, storeId: string): Promise<void> {
    const isNewest = this.life.newest();
    if (!serviceEndPoint || !merchantId || !storeId) {
      this.sections.set([]);
      return;
    }
    const result = await StoreDetailsDataSource.getProductDetails(serviceEndPoint, merchantId, storeId);
    if (!isNewest()) return;
    if (isSuccess(result)) {
      this.sections.set(Object.values(readRecord(result.data, 'data')).filter(isRecord).map(readSection));
    } else {
      showErrorModal(this.life, { body: getErrorMsg(result) });
    }
  }
}

/** A store's products, in the sections that the agent service composes. */
export const MerchantProductDetails = forOneStore((params: ProductOverviewParams) => {
  const choice = useProductChoice(params);
  const provider = useDataProvider((life) => new MerchantProductsDataProvider(life));
  const sections = useObservable(provider.sections);
  const { merchantId, storeId } = choice;
  const { serviceEndPoint = '' } = choice.selected;
  useEffect(
    () => void provider.getProductDetails(serviceEndPoint, merchantId, storeId),
    [provider, serviceEndPoint, merchantId, storeId],
  );

  return (
    <ProductOverview choice={choice}>
      {sections.map(({ title, icon, properties }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two devices have sections of the same title
        <ProductCard key={place} icon={icon} title={title}>
          <InfoRows rows={properties} />
        </ProductCard>
      ))}
    </ProductOverview>
  );
});
