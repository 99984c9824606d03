/*
 * Draws the buttons under one transfer request, chosen by the kind of list that it was opened
 * from. A sent request gets a single button that takes it back. A received one gets a consent box
 * above a pair of buttons to reject or accept. Each press goes to the provider, whose state then
 * changes and draws the footer again with the new tick.
 */
import { IconRegistry } from '../../../../constants/IconRegistry';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../../uikit/touchables/KefPressable';
import { useObservable } from '../../../../utils/useObservable';
import { FooterRoom } from '../../common/pageSpacing';
import { InventoryRow } from '../../common/rowParts';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferRequestDetailProviderImpl } from './TransferRequestDetailProviderImpl';

const ConsentBox = KefPressable`
  padding: ${Spacing.S4}px;
`;

interface DecisionFooterProps {
  provider: TransferRequestDetailProviderImpl;
  requestType: string;
}

/** What the agent can do with a request depends on the list it was opened from; a past one offers nothing. */
export const DecisionFooter = ({ provider, requestType }: DecisionFooterProps) => {
  // Both hooks stand above the early returns, because React needs the same hooks in the same order
  // on each render.
  const { theme } = useThemeInComp();
  const { hasConsent } = useObservable(provider.state);
  const { BOTTON_TEXT, CONSENT_MESSAGE } = InventoryStrings;

  if (requestType === InventoryConstants.SENT_REQUESTS) {
    return (
      <FullWidthFooterButton buttonTitle={BOTTON_TEXT.CANCEL_REQUEST} buttonPress={provider.cancelRequest} />
    );
  }
  // A request from the history ends here, and so does one whose type matches neither list of
  // waiting requests.
  if (requestType !== InventoryConstants.RECEIVED_REQUESTS) return null;

  // Rejecting shares cancelRequest with taking back a sent request and needs no consent. Accepting
  // does: rightButtonDisabled keeps that rule here, since approveRequest does not read hasConsent.
  return (
    <>
      <InventoryRow $noBorder>
        <ConsentBox
          role="checkbox"
          aria-label={CONSENT_MESSAGE}
          aria-checked={hasConsent}
          onPress={provider.toggleConsent}
        >
          <SvgIcon
            svg={hasConsent ? IconRegistry.CheckBoxChecked : IconRegistry.CheckboxUnchecked}
            fill={theme.color.text.dark}
          />
        </ConsentBox>
        <H14PrimaryText style={{ flex: 1 }}>{CONSENT_MESSAGE}</H14PrimaryText>
      </InventoryRow>
      <FooterRoom />
      <FooterButton
        leftButtonTitle={BOTTON_TEXT.REJECT}
        leftButtonPress={provider.cancelRequest}
        rightButtonTitle={BOTTON_TEXT.ACCEPT}
        rightButtonPress={provider.approveRequest}
        rightButtonDisabled={!hasConsent}
      />
    </>
  );
};
