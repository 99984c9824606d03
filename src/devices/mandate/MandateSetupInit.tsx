/*
 * Shows the mandate's QR code until the provider pushes a result page. usePaymentWait gets the
 * code from generateMandateIntentQR and waits through verifyMandateSetupPayment. Without a code,
 * the page shows setupError and a RETRY button.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { ROUTERS } from '../../constants/ROUTERS';
import { windowSize } from '../../host/platform';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../uikit/text/TextVariants';
import { Body } from '../../uikit/text/textStyles';
import { Spacing } from '../../uikit/tokens/Spacing';
import { useObservable } from '../../utils/useObservable';
import { PaymentQrStep, QRCodeComponent } from '../shared/payment/PaymentQrStep';
import { usePaymentWait } from '../shared/payment/usePaymentWait';
import type { MandateParams } from './MandateDataStore';
import { UpiMandateConstants } from './UpiMandateConstants';
import { useMandatePage } from './useMandatePage';

const { UPI_MANDATE_STEPS, SETUP_TEXT, QR_TEXT_MSG, MSG_SCREEN_BTN_TEXT } = UpiMandateConstants;

const Title = styled(Body.XL().Bold)`
  margin-right: ${Spacing.S8}px;
  font-size: 20px;
`;

const Line = styled(H14PrimaryText)`
  padding: 0 ${Spacing.S16}px;
  text-align: center;
`;

/** With the column's gap the code stands 69 points below the text; on a short phone that would push it out of sight. */
const CodeBox = styled.View`
  margin-top: ${() => (windowSize().height < 720 ? 0 : 53)}px;
`;

const MandatePaymentQR = ({ paymentQRIntent }: { paymentQRIntent: string }) => (
  <>
    <FlexRowAlignCenter>
      <Title>{SETUP_TEXT}</Title>
      <SvgIcon svg={IconRegistry.AutoPayLogo} width={94} height={27} />
    </FlexRowAlignCenter>
    <Line>{QR_TEXT_MSG}</Line>
    <CodeBox>
      <QRCodeComponent value={paymentQRIntent} size={260} />
    </CodeBox>
  </>
);

/** Shows the mandate's QR code and waits for the merchant to approve it. Its button always asks for a new code. */
export const MandateSetupInit = ({ deviceId, merchantInfo, parentScreen, isRefresh }: MandateParams) => {
  // Must stand above usePaymentWait: React runs a component's effects in the order of its hooks,
  // so beginSetup fills the store before the first code is requested. The other way round, the
  // request could carry the ids of an earlier setup.
  const provider = useMandatePage(ROUTERS.MandateSetupInit, {
    deviceId,
    merchantInfo,
    parentScreen,
    isRefresh,
  });
  const { setupError } = useObservable(provider.state);
  // A new isRefresh record, as retrySetup sends it, asks for another code. The refused one is
  // dropped first, so the merchant cannot scan it while the request runs or after it fails.
  const payment = usePaymentWait({
    requestIntent: provider.generateMandateIntentQR,
    awaitPayment: provider.verifyMandateSetupPayment,
    refresh: isRefresh,
    dropsOldIntent: true,
  });
  // With a code on show the button reads 'check status'. Without one, only buttonText is replaced,
  // in a copy, and the titles stay.
  const texts = UPI_MANDATE_STEPS.MandatePaymentQR;
  return (
    <PaymentQrStep
      payment={payment}
      onBack={provider.onBack}
      onBackWhileLoading={provider.onBack}
      texts={payment.intent ? texts : { ...texts, buttonText: MSG_SCREEN_BTN_TEXT.RETRY }}
    >
      {payment.intent ? <MandatePaymentQR paymentQRIntent={payment.intent} /> : <Line>{setupError}</Line>}
    </PaymentQrStep>
  );
};
