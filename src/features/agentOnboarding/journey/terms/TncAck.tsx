import { ScrollView, useWindowDimensions } from 'react-native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { WebPage } from '../../../../components/web/WebPage';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useObservable } from '../../../../utils/useObservable';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';
import { usePageSeen } from '../../usePageSeen';
import { JourneyStepFrame } from '../JourneyStepFrame';
import { readTermsDocuments } from './TermsDocument';
import { TncAckDataProvider } from './TncAckDataProvider';
import { Box, DocumentRow, TickBox, ViewLink } from './termsStyles';

const PREVIEW_SHARE = 0.7;

interface TncAckProps {
  allTnc?: unknown;
}

export const TncAck = (props: TncAckProps) => {
  const life = useScreenLife();
  const provider = useDataProvider(() => new TncAckDataProvider(life));
  const { isSending, preview } = useObservable(provider.state);
  const { height } = useWindowDimensions();
  usePageSeen(AnalyticsEvents.AGENT_TNC_VERIFY_PAGE_SEEN);
  const allTnc = readTermsDocuments(props, 'allTnc');

  return (
    <JourneyStepFrame
      heading={SelfOnboardingConstants.TERMS_AND_CONDITIONS}
      description={SelfOnboardingConstants.TNC_ACK_DESCRIPTION}
      // The answer leads on from this screen: without it the agent would be asked for the same consent again.
      onBack={() => isSending || wayOut(life)}
      footer={
        <Button
          type={ButtonTypes.primary}
          text={AppConstants.ACCEPT_AND_PROCEED}
          disabled={isSending}
          onPress={() => void provider.onTnCAccept(allTnc)}
        />
      }
    >
      <ScrollView>
        <Box>
          {allTnc.map((terms, index) => (
            <DocumentRow key={`${terms.id} ${terms.url}`} $isFirst={index === 0}>
              <Flex1>
                <H14PrimaryText>{terms.name}</H14PrimaryText>
                <ViewLink onPress={() => provider.openPreview(terms, index)}>
                  <H12AccentBoldText>{AppConstants.VIEW_BUTTON}</H12AccentBoldText>
                </ViewLink>
              </Flex1>
              <TickBox isTicked />
            </DocumentRow>
          ))}
        </Box>
      </ScrollView>
      <ModalWrapper isVisible={preview !== undefined} onClose={provider.closePreview}>
        <SheetPanel style={{ height: height * PREVIEW_SHARE }}>
          <SheetHeader title={preview?.name} onClose={provider.closePreview} />
          {preview ? <WebPage uri={preview.url} /> : null}
        </SheetPanel>
      </ModalWrapper>
    </JourneyStepFrame>
  );
};
