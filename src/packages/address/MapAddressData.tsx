/*
 * Shows a geocoded address as a card: a title row with an icon, the address text and, on request,
 * a button for changing the pin. Parts without a value are skipped, so a sparse lookup result
 * still gives a usable card.
 */
import styled from 'styled-components/native';
import { Button } from '../../uikit/buttons/Button';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { CollectionFrameworkIcons } from '../shared/CollectionFrameworkIcons';
import { translate } from '../shared/texts/translate';
import type { GeocodedAddress } from './addressRecords';
import { addressText, formattedAddress } from './addressRecords';

const Card = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
  background-color: ${Color.Background.lite};
`;

/**
 * `flex: 1` gives the title the width left beside the icon, so a long name is cut to one line
 * within the card.
 */
const Title = styled(Heading.H4().Bold)`
  flex: 1;
  margin-left: ${Spacing.S8}px;
  color: ${Color.Text.dark};
`;

const AddressText = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

/**
 * Keeps the button from stretching across the card.
 */
const EditSlot = styled.View`
  align-self: flex-start;
  max-width: 50%;
`;

/**
 * The edit button needs both `editMap` and `editMapClick`; one without the other shows nothing.
 */
export interface MapAddressDataProps {
  address: GeocodedAddress;
  editMap?: boolean;
  editMapClick?: () => void;
}

/** The card with the address of the pin. */
export const MapAddressData = ({ address, editMap = false, editMapClick }: MapAddressDataProps) => {
  // Takes the first name that isn't empty, in this order. With no `subLocality` and the locality
  // 'Near 12.972', that locality is the title; if all four are empty, the icon goes too.
  const title = ['subLocality', 'locality', 'city', 'district']
    .map((key) => addressText(address, key))
    .find(Boolean);
  // A lookup without `formattedAddress` gets a text built from its parts: 'Pinned Hall', an empty
  // city, 'Newstate' and 560002 give 'Pinned Hall, Newstate 560002'.
  return (
    <Card>
      {title ? (
        <FlexRowAlignCenter>
          <SvgIcon svg={CollectionFrameworkIcons.MapIcon} />
          <Title numberOfLines={1}>{title}</Title>
        </FlexRowAlignCenter>
      ) : null}
      <AddressText numberOfLines={4}>
        {addressText(address, 'formattedAddress') || formattedAddress(address)}
      </AddressText>
      {editMap && editMapClick ? (
        <EditSlot>
          <Button text={translate('addressCollection.edit_map')} onPress={editMapClick} />
        </EditSlot>
      ) : null}
    </Card>
  );
};
