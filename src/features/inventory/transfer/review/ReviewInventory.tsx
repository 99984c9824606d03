/*
 * Lists the devices gathered for a transfer, with their number and a button to scan more. The list
 * belongs to the caller: a press on a row's delete button passes the device's id up, and the row
 * goes once the caller hands down a shorter list.
 */
import { GenericList } from '../../../../components/lists/GenericList';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import {
  H12AccentBoldText,
  H12GreyText,
  H14PrimaryText,
  H16PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../../uikit/touchables/KefPressable';
import { DevicePicture, InventoryRow, RowLines } from '../../common/rowParts';
import { InventoryStrings } from '../../InventoryStrings';
import type { TransferAsset } from '../TransferRecord';

const ScanMorePill = KefPressable`
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-width: 1px;
  border-radius: ${Spacing.S24}px;
  border-color: ${Color.Main.secondary};
`;

/**
 * Takes over both ids of the asset: the masked one is for showing, the plain one for naming the
 * device to onPressDelete.
 */
interface ReviewAssetRowProps extends TransferAsset {
  noBorder?: boolean;
  onPressDelete: (assetId: string) => void;
}

/**
 * The button is only an icon, so its label names the device; without the masked id each row's
 * button would carry the same label.
 */
const ReviewAssetRow = ({ assetId, maskedAssetId, noBorder, onPressDelete }: ReviewAssetRowProps) => {
  const { theme } = useThemeInComp();

  return (
    <InventoryRow $noBorder={noBorder}>
      <DevicePicture />
      <RowLines>
        <H14PrimaryText>{maskedAssetId}</H14PrimaryText>
      </RowLines>
      <IconButton
        label={`Remove ${maskedAssetId}`}
        svg={IconRegistry.Delete}
        color={theme.color.text.dark}
        onPress={() => onPressDelete(assetId)}
      />
    </InventoryRow>
  );
};

interface ReviewInventoryProps {
  /**
   * Read-only, as this component must not change the caller's list; a removal goes through
   * removeTransferAsset.
   */
  assetList: readonly TransferAsset[];
  removeTransferAsset: (assetId: string) => void;
  scanMore: () => void;
}

/**
 * The last row goes without a border: with three devices that is index 2, equal to 3 - 1. The
 * number in the heading comes from the same list, so it falls together with the rows after a
 * removal.
 */
export const ReviewInventory = ({ assetList, removeTransferAsset, scanMore }: ReviewInventoryProps) => (
  <>
    <InventoryRow $noBorder>
      <RowLines>
        <H16PrimaryBoldText role="heading">
          {InventoryStrings.TRANSFER_INVENTORY.INVENTORY_LIST}
        </H16PrimaryBoldText>
        <H12GreyText>{assetList.length + InventoryStrings.TRANSFER_INVENTORY.ITEM_ADDED}</H12GreyText>
      </RowLines>
      <ScanMorePill onPress={scanMore}>
        <H12AccentBoldText>{InventoryStrings.BOTTON_TEXT.SCAN_MORE}</H12AccentBoldText>
      </ScanMorePill>
    </InventoryRow>
    <GenericList
      data={assetList}
      renderItem={({ item, index }) => (
        <ReviewAssetRow
          {...item}
          noBorder={index === assetList.length - 1}
          onPressDelete={removeTransferAsset}
        />
      )}
    />
  </>
);
