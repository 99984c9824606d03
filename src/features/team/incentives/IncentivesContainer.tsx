/*
 * Shows the incentives screen as a loader, the months or an error view, depending on the
 * provider's state. The first request starts on mount, and the retry button calls the same method;
 * both report back through the observed state.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { AppConstants } from '../../../constants/AppConstants';
import { wayOut } from '../../../routing/wayOut';
import { ButtonTypes } from '../../../uikit/buttons/Button';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { useObservable } from '../../../utils/useObservable';
import { IncentiveSummaryProviderImpl, IncentiveTexts } from './IncentiveSummaryProviderImpl';
import { IncentivesData } from './IncentivesData';

export const IncentivesContainer = () => {
  const provider = useDataProvider((life) => new IncentiveSummaryProviderImpl(life));
  const { isLoading, months, errMsg } = useObservable(provider.state);

  // The void drops the promise, since an effect may return only a cleanup function.
  useEffect(() => void provider.getIncentiveData(), [provider]);

  const body = () => {
    if (isLoading) return <Loader />;
    if (!errMsg && months.length > 0) return <IncentivesData incentiveList={months} />;
    // Two cases end here. A failed request brings its message and a retry button. A success
    // without months has no message, so the default text appears, and the empty buttonText leaves
    // the button out.
    return (
      <ErrorComponent
        errorImage={{ image: AppConstants.ERROR_IMAGE_URL, width: 280, height: 160 }}
        errorText={IncentiveTexts.ERROR_TITLE}
        extraMsg={errMsg || IncentiveTexts.DEFAULT_ERROR}
        buttonText={errMsg && IncentiveTexts.RETRY}
        buttonType={ButtonTypes.primary}
        onRetry={provider.getIncentiveData}
      />
    );
  };

  return (
    <TitledPage title={IncentiveTexts.INCENTIVE_TITLE} onBack={wayOut} isClipped>
      {body()}
    </TitledPage>
  );
};
