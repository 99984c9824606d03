/*
 * Shows the answers already recorded for a store in one form, as read-only summary rows. The
 * provider fetches them when the screen mounts and again when the form type or merchant changes,
 * and its state decides between the loader, the rows and the empty message.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import { Loader } from '../../../uikit/status/Loader';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { ViewSummaryLayer } from '../summary/SummaryRow';
import { FORM_READ_ERROR_MESSAGE, ViewMerchantFormsDataProvider } from './ViewMerchantFormsDataProvider';

interface ViewMerchantFormProps {
  formType?: unknown;
  title?: unknown;
  /** The ids of merchant and store. */
  merchant?: unknown;
}

/** The answers that were recorded for a store in a form. */
export const ViewMerchantForm = (params: ViewMerchantFormProps) => {
  const provider = useDataProvider((life) => new ViewMerchantFormsDataProvider(life));
  const { isLoading, rows } = useObservable(provider.state);
  const formType = readText(params, 'formType');
  const { merchant } = params;
  // `merchant` is compared by identity, so a caller that builds a new object for each render would
  // send a request each time.
  useEffect(() => void provider.updateSummaryData(formType, merchant), [provider, formType, merchant]);

  // A failed read and a form without answers both end in zero rows, so they share this message;
  // the provider's toast tells them apart.
  const answers =
    rows.length > 0 ? (
      <ViewSummaryLayer summaryData={rows} />
    ) : (
      <EmptyContainer message={FORM_READ_ERROR_MESSAGE} />
    );
  return <TitledPage title={readText(params, 'title')}>{isLoading ? <Loader /> : answers}</TitledPage>;
};
