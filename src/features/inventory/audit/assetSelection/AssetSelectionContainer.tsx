/*
 * Lets the agent choose one device type in a sheet and proceed with it. List and choice both live
 * in the provider's `state`: `start` fills the list once the sheet opens, a press on a row writes
 * the choice, and the button hands over to `provider.proceed`. Where that leads depends on
 * `onSelectProceed`, which comes from whoever opened the sheet.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { ImageAvatar } from '../../../../uikit/images/ImageAvatar';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { PixelCalculator } from '../../../../uikit/tokens/PixelCalculator';
import { useObservable } from '../../../../utils/useObservable';
import { InventorySheet } from '../../common/InventorySheet';
import { PressableInventoryRow, RowLines } from '../../common/rowParts';
import { InventoryStrings } from '../../InventoryStrings';
import type { AssetTypeChoice } from './AssetSelectionProviderImpl';
import { AssetSelectionProviderImpl } from './AssetSelectionProviderImpl';

interface ChoiceRowProps extends AssetTypeChoice {
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Works as a radio button whose mark is passed in and not kept here. Since the parent compares
 * each type with a single `selectedType`, choosing one row clears the other.
 */
const ChoiceRow = ({ assetDisplayName, assetIconUrl, isSelected, onPress }: ChoiceRowProps) => (
  <PressableInventoryRow role="radio" aria-checked={isSelected} onPress={onPress}>
    <ImageAvatar size={PixelCalculator.getSize(40)} imageUrl={assetIconUrl} />
    <RowLines>
      <H16PrimaryBoldText>{assetDisplayName}</H16PrimaryBoldText>
    </RowLines>
    <SvgIcon svg={isSelected ? IconRegistry.RadioChecked : IconRegistry.Radio} />
  </PressableInventoryRow>
);

interface AssetSelectionProps {
  /** Without it, the chosen type is that of a found device. */
  onSelectProceed?: (assetType: string) => void;
}

/**
 * Given to the sheet as its back-key handler, so that the key has no effect. The agent leaves by
 * the close button in the header or by proceeding.
 */
const ignoreBackKey = () => {};

export const AssetSelectionContainer = ({ onSelectProceed }: AssetSelectionProps) => {
  const provider = useDataProvider((life) => new AssetSelectionProviderImpl(life));
  // `selectedType` is empty until a row is pressed, which keeps the button disabled. `proceed`
  // does not check for an empty type itself, so this is the guard.
  const { assetTypeList, selectedType } = useObservable(provider.state);
  useOnOpen(provider.start);

  return (
    <InventorySheet onBackKey={ignoreBackKey}>
      <SheetHeader title={InventoryStrings.FOUND_DEVICE.CHOOSE_DEVICE_TYPE} onClose={provider.closeModal} />
      <KefScrollView>
        {assetTypeList.map((choice) => (
          <ChoiceRow
            key={choice.assetType}
            {...choice}
            isSelected={choice.assetType === selectedType}
            onPress={() => provider.state.update({ selectedType: choice.assetType })}
          />
        ))}
      </KefScrollView>
      <FullWidthFooterButton
        buttonTitle={InventoryStrings.BOTTON_TEXT.PROCEED}
        disabled={!selectedType}
        buttonPress={() => provider.proceed(onSelectProceed)}
      />
    </InventorySheet>
  );
};
