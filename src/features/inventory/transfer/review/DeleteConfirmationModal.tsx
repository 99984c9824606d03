/*
 * Asks the agent to confirm before a device is removed from the request. It removes nothing
 * itself: the confirming button passes the device's id to the caller, and the other ways out just
 * close the sheet.
 */
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { H14GreyText } from '../../../../uikit/text/TextVariants';
import { InventorySheet } from '../../common/InventorySheet';
import { FooterRoom, Padded } from '../../common/pageSpacing';
import { InventoryStrings } from '../../InventoryStrings';

interface DeleteConfirmationProps {
  assetId: string;
  /** Closes the sheet too. */
  onProceed: (assetId: string) => void;
  closeModal: () => void;
}

/**
 * The back key, the header's close button and the right button share closeModal. The left button
 * calls only onProceed, so the sheet stays open unless that callback closes it.
 */
export const DeleteConfirmationModal = ({ assetId, onProceed, closeModal }: DeleteConfirmationProps) => {
  const { RECEIVE_INVENTORY, BOTTON_TEXT } = InventoryStrings;

  return (
    <InventorySheet onBackKey={closeModal}>
      <SheetHeader title={RECEIVE_INVENTORY.REMOVE_DEVICE_HEADING} onClose={closeModal} />
      <Padded style={{ paddingTop: 0 }}>
        <H14GreyText>{RECEIVE_INVENTORY.REMOVE_DEVICE_MESSAGE}</H14GreyText>
      </Padded>
      <FooterRoom />
      <FooterButton
        leftButtonTitle={BOTTON_TEXT.YES_REMOVE}
        leftButtonPress={() => onProceed(assetId)}
        rightButtonTitle={BOTTON_TEXT.NO}
        rightButtonPress={closeModal}
      />
    </InventorySheet>
  );
};
