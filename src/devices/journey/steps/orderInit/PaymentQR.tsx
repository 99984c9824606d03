import styled from 'styled-components/native';
import { StepLayoutWrapper } from '../../../../components/steps/StepLayoutWrapper';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { readText } from '../../../../utils/read';
import { SbPaymentQR } from '../../../shared/payment/PaymentQrStep';

const Column = styled.ScrollView.attrs({
  contentContainerStyle: { alignItems: 'center', gap: 16, paddingBottom: 20 },
})``;

interface PaymentView {
  stepNumber: number | undefined;
  paymentQRIntent: string;
  isPaymentCheckRunning: boolean;
  generateQRHandler: () => void;
  paymentQRScreenMeta: unknown;
}

/** The fee's code in a step's frame. Its arrow does nothing, and it leaves the back key to the screen. */
export const PaymentQR = ({ paymentQRScreenMeta: texts, ...view }: PaymentView) => (
  <StepLayoutWrapper
    headerTitle={readText(texts, 'headerTitle')}
    stepNumber={view.stepNumber}
    stepTitle={readText(texts, 'stepTitle')}
    buttonText={readText(texts, 'buttonText')}
    backgroundColor={useThemeInComp().theme.color.background.lite}
    backHandler={() => false}
    buttonOnClick={view.generateQRHandler}
    showButtonLoader={view.isPaymentCheckRunning}
  >
    <Column>
      <SbPaymentQR paymentQRIntent={view.paymentQRIntent} />
    </Column>
  </StepLayoutWrapper>
);
