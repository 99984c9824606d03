/*
 * Shows the mandate sheet, which has two faces. While an app is chosen and launched it shows the
 * amount, the app tiles and the pay button; once the launch has returned, a loader takes their
 * place until the outcome is known. `UpiMandateProviderImpl` holds the state and does the work,
 * and this component only draws that state and passes presses on. Closing after an outcome is the
 * provider's task too, so nothing here navigates by itself.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { BottomSheet } from '../../../components/sheets/BottomSheet';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { formatAmount } from '../../../utils/amount';
import { useObservable } from '../../../utils/useObservable';
import { CollectionFrameworkIcons } from '../../shared/CollectionFrameworkIcons';
import { translate } from '../../shared/texts/translate';
import { AnimatedLoader } from './AnimatedLoader';
import { UpiMandateContent } from './UpiMandateContent';
import type { UpiMandateProps } from './UpiMandateProviderImpl';
import { UpiMandateProviderImpl } from './UpiMandateProviderImpl';

const Header = styled(FlexRowAlignCenter)`
  padding: ${Spacing.S8}px ${Spacing.S4}px ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

/**
 * Takes the free width, which pushes the amount and the cross to the right edge.
 */
const Caption = styled(Body.L().Bold)`
  flex: 1;
`;

const Amount = Heading.H1().Bold;

const Footer = styled.View`
  padding: ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
  background-color: ${Color.Background.lite};
`;

/** Sets a mandate up in one of the phone's UPI apps, and waits for the outcome. Only its cross leaves it. */
export const UpiMandateContainer = (mandate: UpiMandateProps) => {
  // The provider needs this screen's `life` to tell whether the sheet is still open or on top when
  // an answer arrives.
  const provider = useDataProvider((life) => new UpiMandateProviderImpl(life, mandate));
  // Only these two values change while the sheet is open. `isConfirmEnabled` is fixed when the
  // provider is built, so it is read directly below.
  const { selectedApp, stage } = useObservable(provider.state);
  const { theme } = useThemeInComp();
  // Returning true marks the back press as handled, so it can't close the sheet in the middle of a
  // payment. The verifying view has no cross, so there the sheet stays until the provider closes
  // it.
  useOnTopBackHandler(() => true);
  // The header and the pay button share this one text, so they can't show different amounts.
  const amount = formatAmount(mandate.mandateAmount);
  return (
    <BottomSheet contentPadding={0}>
      {stage === 'verifying' ? (
        <AnimatedLoader
          loadingTitle={translate('payment.upi_mandate.verifying_payment')}
          loadingFooterMsg={translate('payment.upi_mandate.verifying_payment_message')}
        />
      ) : (
        <>
          <Header>
            <Caption>{translate('payment.upi_mandate.total_payable')}</Caption>
            <Amount>{amount}</Amount>
            <IconButton
              svg={CollectionFrameworkIcons.Close}
              label="Close"
              color={theme.color.icon.dark}
              onPress={provider.onDismiss}
            />
          </Header>
          <UpiMandateContent
            upiApps={mandate.upiApps}
            selectedApp={selectedApp}
            onUpiAppSelect={provider.onUpiAppSelect}
          />
          <Footer>
            <Button
              type={ButtonTypes.primary}
              text={`Pay ${amount}`}
              textStyle={{ fontSize: 14 }}
              disabled={!provider.isConfirmEnabled}
              loading={stage === 'launching'}
              onPress={provider.onConfirmPay}
            />
          </Footer>
        </>
      )}
    </BottomSheet>
  );
};
