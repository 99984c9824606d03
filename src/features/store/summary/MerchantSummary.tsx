import { TitledPage } from '../../../components/layout/TitledPage';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { readSummaryRows } from './dynamicAttributes';
import { copyableFields, ViewSummaryLayer } from './SummaryRow';

interface MerchantSummaryProps {
  /** The rows, as the store page has them. */
  merchantDetails?: unknown;
}

export const MerchantSummary = ({ merchantDetails }: MerchantSummaryProps) => (
  <TitledPage title={StoreDetailTexts.MERCHANT_SUMMARY}>
    <ViewSummaryLayer summaryData={readSummaryRows(merchantDetails)} copyFields={copyableFields()} />
  </TitledPage>
);
