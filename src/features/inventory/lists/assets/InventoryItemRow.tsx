/*
 * Draws one device of the asset list as a row with picture, masked id, optional details and state.
 * It takes the device as unknown data and reads each field by name.
 */
import { H12GreyText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { getObjectValue } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { DevicePicture, InventoryRow, RowLines } from '../../common/rowParts';
import { StateTag } from '../../common/StateTag';
import { calculateTimeSinceUpdated, readInstant, variantTxtString } from '../../InventoryHelper';
import { InventoryStrings } from '../../InventoryStrings';

export const InventoryItemRow = ({ device }: { device: unknown }) => {
  // An empty variant text leaves its line out instead of drawing a blank one.
  const variant = variantTxtString(readText(device, 'deviceVariantType'), readText(device, 'brandCode'));

  // The null test on updatedAt comes first, so no elapsed time is worked out for a device without
  // an update time.
  return (
    <InventoryRow>
      <DevicePicture />
      <RowLines>
        <H14PrimaryText>{readText(device, 'maskedAssetId')}</H14PrimaryText>
        {variant ? <H12GreyText>{variant}</H12GreyText> : null}
        {getObjectValue(device, 'updatedAt') === null ? null : (
          <H12GreyText>
            {InventoryStrings.MY_INVENTORY.LAST_UPDATED_AT +
              calculateTimeSinceUpdated(readInstant(device, 'updatedAt'))}
          </H12GreyText>
        )}
      </RowLines>
      <StateTag state={readText(device, 'assetStatus')} />
    </InventoryRow>
  );
};
