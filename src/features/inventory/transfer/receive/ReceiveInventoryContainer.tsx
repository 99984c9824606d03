/*
 * Asks for the phone number of the agent who hands over the devices. The field writes each change
 * into the provider's state and is drawn from it again; the footer button then has the provider
 * check the number and look up the agent. An error message in that state marks the field and
 * blocks the button until the number is edited.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { OutlinedTextInput } from '../../../../components/inputs/OutlinedTextInput';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { useObservable } from '../../../../utils/useObservable';
import { Padded } from '../../common/pageSpacing';
import { InventoryStrings } from '../../InventoryStrings';
import { ReceiveInventoryProviderImpl } from './ReceiveInventoryProviderImpl';

/** The start of a transfer: the receiver names the agent who hands the devices over. */
export const ReceiveInventoryContainer = () => {
  const provider = useDataProvider((life) => new ReceiveInventoryProviderImpl(life));
  const { value, errorMsg } = useObservable(provider.state);
  const { RECIEVE_INVENTORY, RECIEVE_FROM, ENTER_PHONE_NO_MSG, ENTER_PHONE_NO } =
    InventoryStrings.TRANSFER_INVENTORY;
  const life = useScreenLife();
  // The page's back button and the device's back key share this one way out. The void drops the
  // result, as neither caller waits for it.
  const leave = () => void wayOut(life);
  // Handles the back key here, which is why the page below is told to ignore it; otherwise both
  // would respond to one press.
  useOnTopBackHandler(leave);

  // The pattern /\D/g matches whatever is not a digit, and the length stops at 10. The button asks
  // only for some text without an error, so '123' can be sent off; proceed then tests the full
  // number and sets the message.
  return (
    <TitledPage title={RECIEVE_INVENTORY} ignoresBackKey onBack={leave}>
      <KefScrollView>
        <Padded style={{ gap: 16 }}>
          <CardTitle title={RECIEVE_FROM} subTitle={ENTER_PHONE_NO_MSG} numberOfLinesSubtitle={3} />
          <OutlinedTextInput
            autoFocus
            label={ENTER_PHONE_NO}
            keyboardType="number-pad"
            regex={/\D/g}
            maxLength={10}
            value={value}
            errorState={{ error: Boolean(errorMsg), errorMsg }}
            onChangeText={provider.setPhone}
          />
        </Padded>
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={InventoryStrings.BOTTON_TEXT.PROCEED}
        disabled={!value || Boolean(errorMsg)}
        buttonPress={provider.proceed}
      />
    </TitledPage>
  );
};
