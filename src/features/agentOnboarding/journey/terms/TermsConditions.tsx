/*
 * Shows the terms one document at a time and lets the user agree to each in turn. The provider
 * holds the list, the position and the flags, and the component draws them. REPORT_END_SCRIPT runs
 * in the web page and reports its end to onPageMessage; only then can the row below the page be
 * ticked, and the tick enables the button.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { WebPage } from '../../../../components/web/WebPage';
import { AppConstants } from '../../../../constants/AppConstants';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { ErrorComponent } from '../../../../uikit/status/ErrorComponent';
import { Loader } from '../../../../uikit/status/Loader';
import { H12GreyText } from '../../../../uikit/text/TextVariants';
import { useObservable } from '../../../../utils/useObservable';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';
import { JourneyStepFrame } from '../JourneyStepFrame';
import { TermsConditionsDataProvider } from './TermsConditionsDataProvider';
import { REPORT_END_SCRIPT } from './TermsDocument';
import {
  AgreeRow,
  AgreeText,
  DocumentBox,
  DocumentName,
  Fill,
  FooterRow,
  TickBox,
  Track,
} from './termsStyles';

const ACCEPT_SIZE = { height: 32, width: 169 };

/**
 * Serves two failures that differ in onRetry: for a missing list it fetches the list again, for a
 * failed page it only mounts the page anew.
 */
const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorComponent
    errorText={AppConstants.SOMETHING_WENT_WRONG}
    buttonText={AppConstants.RETRY}
    onRetry={onRetry}
  />
);

export const TermsConditions = () => {
  const provider = useDataProvider((life) => new TermsConditionsDataProvider(life));
  const { allTnc, tncStep, isAgreed, isLoading, hasPageFailed } = useObservable(provider.state);
  useEffect(() => void provider.fetchTnc(), [provider]);
  // Undefined while the list is empty: during the first loading, after a failure and for an answer
  // without documents. The step counts from 0, so the footer adds 1: at step 0 of 2 documents the
  // bar is (0 + 1) / 2 * 100 = 50 percent wide and the text reads T&C 1 of 2.
  const current = allTnc[tncStep];

  const footer = (
    <FooterRow>
      <Flex1>
        {current ? (
          <>
            <Track>
              <Fill style={{ width: `${((tncStep + 1) / allTnc.length) * 100}%` }} />
            </Track>
            <H12GreyText>{`T&C ${tncStep + 1} of ${allTnc.length}`}</H12GreyText>
          </>
        ) : null}
      </Flex1>
      <Button
        type={ButtonTypes.primary}
        text={AppConstants.ACCEPT_AND_PROCEED}
        disabled={!isAgreed}
        onPress={provider.onTnCAccept}
        {...ACCEPT_SIZE}
      />
    </FooterRow>
  );
  // Only shown without a current document, so an answer that brings an empty list also ends in the
  // failure view.
  const withoutDocument = isLoading ? <Loader /> : <LoadFailure onRetry={() => void provider.fetchTnc()} />;

  return (
    <JourneyStepFrame
      heading={SelfOnboardingConstants.TERMS_AND_CONDITIONS}
      description={SelfOnboardingConstants.TNC_DESCRIPTION}
      onBack={provider.onBack}
      footer={footer}
    >
      {current ? (
        <DocumentBox>
          <DocumentName>{current.name}</DocumentName>
          {hasPageFailed ? (
            <LoadFailure onRetry={provider.reloadPage} />
          ) : (
            // A view for each document: the last page's message must not count for the next.
            <WebPage
              key={tncStep}
              uri={current.url}
              script={REPORT_END_SCRIPT}
              onMessage={provider.onPageMessage}
              onError={provider.onPageError}
              onHttpError={provider.onPageError}
            />
          )}
          <AgreeRow accessibilityRole="checkbox" aria-checked={isAgreed} onPress={provider.onTncAgree}>
            <TickBox isTicked={isAgreed} />
            <AgreeText>{SelfOnboardingConstants.AGREE_TEXT + current.name}</AgreeText>
          </AgreeRow>
        </DocumentBox>
      ) : (
        withoutDocument
      )}
    </JourneyStepFrame>
  );
};
