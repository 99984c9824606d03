/*
 * Draws a sideways-scrolling strip of bordered tiles, one for each asset type, and reports which
 * one was pressed. The strip holds no selection of its own: it compares each type with
 * `selectedType`, and a press hands the type to the caller, who has to pass the new selection
 * back.
 */
import styled from 'styled-components/native';
import { HorizontalScrollWrapper } from '../../../components/lists/HorizontalScrollWrapper';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { InventoryConstants } from '../InventoryConstants';
import type { AssetTypeCount } from './AssetTypeCount';
import { AvatarTitle } from './AvatarTitle';

/**
 * Reads `isSelected` for the border and background, while `AvatarTitle` uses the same prop for
 * `aria-selected`, so look and announcement agree.
 */
const Square = styled(AvatarTitle)`
  width: 100px;
  min-height: 100px;
  justify-content: center;
  margin: 0 ${Spacing.S4}px;
  padding: ${Spacing.S4}px;
  border-width: 1px;
  border-radius: ${Spacing.S8}px;
  border-color: ${({ isSelected }) => (isSelected ? Color.Main.secondary : Color.Separator.lite)};
  background-color: ${({ isSelected }) => (isSelected ? Color.Background.secondaryTint : Color.Background.lite)};
`;

const Strip = styled.View`
  padding: ${Spacing.S8}px 0;
`;

interface DeviceWidgetProps extends Omit<AssetTypeCount, 'assetName'> {
  title: string;
  isSelected: boolean;
  selectAssetClick: (assetType: string) => void;
}

/**
 * A count of 3 turns the title "Sim Card" into "Sim Card (3)". Zero and undefined both show the
 * bare title. An empty `iconUrl` falls back to the audit picture.
 */
const DeviceWidget = ({
  isSelected,
  title,
  iconUrl,
  count,
  assetType,
  selectAssetClick,
}: DeviceWidgetProps) => (
  <Square
    isSelected={isSelected}
    iconTitle={count ? `${title} (${count})` : title}
    iconSourceURL={iconUrl || InventoryConstants.AUDIT_IMAGE_URL}
    onPress={() => selectAssetClick(assetType)}
  />
);

interface DeviceWidgetStripProps {
  /**
   * `assetType` serves as the React key, so it has to be unique within the list.
   */
  types: readonly AssetTypeCount[];
  /**
   * A value that matches no type leaves every tile unselected.
   */
  selectedType: string;
  selectAssetClick: (assetType: string) => void;
}

/** The asset types to choose among, above a list of devices. */
export const DeviceWidgetStrip = ({ types, selectedType, selectAssetClick }: DeviceWidgetStripProps) => (
  <Strip>
    <HorizontalScrollWrapper
      contentContainerStyle={{ paddingHorizontal: 12 }}
      body={types.map(({ assetName, ...type }) => (
        <DeviceWidget
          key={type.assetType}
          {...type}
          title={assetName}
          isSelected={type.assetType === selectedType}
          selectAssetClick={selectAssetClick}
        />
      ))}
    />
  </Strip>
);
