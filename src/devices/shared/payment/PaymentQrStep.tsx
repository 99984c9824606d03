import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { KefImage } from '../../../uikit/images/KefImage';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { SB_MAPPING_PAYMENT_MSG } from '../constants/deviceFlowTexts';
import { textSetting } from '../deviceRequests';
import type { StepFrameProps } from '../steps/DeviceStep';
import { DeviceStep, stayHere } from '../steps/DeviceStep';
import type { PaymentWait } from './usePaymentWait';

const reportCode = (error: unknown) => void AppExceptionLogger.captureException('QRCodeComponent', error);

/** Scanners need its margin where it lies on a dark ground. */
export const QRCodeComponent = ({ value, size }: { value: string; size: number }) => (
  <View accessible role="img" aria-label="Payment QR code">
    <QRCode value={value} size={size} quietZone={10} onError={reportCode} />
  </View>
);

const Centre = styled(Page)`
  align-items: center;
  justify-content: center;
`;

const Column = styled.ScrollView.attrs({
  contentContainerStyle: { alignItems: 'center', gap: 16, paddingBottom: 16 },
})``;

const Waiting = ({ onBack }: { onBack: () => void }) => {
  useOnTopBackHandler(onBack);
  return (
    <Centre>
      <ActivityIndicator size={36} color={useThemeInComp().theme.color.main.secondary} aria-label="Loading" />
    </Centre>
  );
};

export interface PaymentQrStepProps extends StepFrameProps {
  payment: PaymentWait;
  /** The button; without one it starts a new payment. */
  onCheck?: () => void;
  /** The back key under the first spinner. */
  onBackWhileLoading?: () => void;
  /** The page with its code, or what it says while there is none. */
  children?: ReactNode;
}

/** A spinner until the first code is there, then the step whose button spins while the payment is awaited. Back does nothing unless `onBack` is given. */
export const PaymentQrStep = ({
  payment: { intent, isRunning, start },
  onCheck = start,
  onBack = stayHere,
  onBackWhileLoading = stayHere,
  children,
  ...frame
}: PaymentQrStepProps) =>
  isRunning && !intent ? (
    <Waiting onBack={onBackWhileLoading} />
  ) : (
    <DeviceStep {...frame} onBack={onBack} onPress={onCheck} isBusy={isRunning}>
      <Column>{children}</Column>
    </DeviceStep>
  );

const Instruction = styled(H14PrimaryText)`
  align-self: stretch;
  padding: 0 16px;
`;

const Branding = KefImage`
  width: 100%;
  height: 100%;
`;

const CodeBox = styled.View`
  position: absolute;
  right: 9%;
  bottom: 12.5%;
  min-width: 56%;
  align-items: center;
  background-color: ${Color.Background.primaryTint};
`;

/** A fee's QR code on the speaker's branding picture; nothing without a code. `children` stand above the picture. */
export const SbPaymentQR = ({
  paymentQRIntent,
  children,
}: {
  paymentQRIntent: string;
  children?: ReactNode;
}) =>
  paymentQRIntent ? (
    <>
      <Instruction>{SB_MAPPING_PAYMENT_MSG}</Instruction>
      {children}
      <View style={{ width: '100%', aspectRatio: 1 / 1.08 }}>
        <Branding source={{ uri: textSetting(GeneralConfigKeys.SB_MAPPING_BRANDING_IMAGE) }} />
        <CodeBox>
          <QRCodeComponent value={paymentQRIntent} size={210} />
        </CodeBox>
      </View>
    </>
  ) : null;
