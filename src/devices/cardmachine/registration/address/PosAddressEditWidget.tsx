/*
 * Shows the store's registered address in a card with an edit button, which only calls `onEdit`.
 * The service's ready-made address text is preferred; without it the line is put together from the
 * single parts. The bordered card is exported, so the form below it on the address screen looks
 * alike.
 */
import styled from 'styled-components/native';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import {
  H14GreyText,
  H14PrimaryText,
  H16AccentBoldText,
  H16PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../../utils/read';
import { PosFlowConstants } from '../../shared/PosFlowConstants';

export const AddressCard = styled.View`
  gap: 12px;
  padding: 16px;
  border-width: 1px;
  border-radius: 8px;
  border-color: ${Color.Separator.medium};
`;

const Line = styled(FlexRow)`
  gap: 8px;
`;

const Title = styled(H16PrimaryBoldText)`
  flex: 1;
`;

/**
 * Takes the width left beside the label, so a long address wraps inside the card.
 */
const Value = styled(H14PrimaryText)`
  flex: 1;
`;

/**
 * An empty part drops out along with its separator. Building "12", no landmark, city "Pune" and
 * state "MH" give "12, Pune, MH ", with a space at the end.
 */
export const formattedAddress = (address: unknown): string => {
  const part = (field: string, ending = ', ') =>
    readText(address, field) && readText(address, field) + ending;
  return part('building') + part('landmark') + part('city') + part('state', ' ');
};

/** The store's registered address; nothing until that has arrived. */
export const PosAddressEditWidget = ({ address, onEdit }: { address: unknown; onEdit: () => void }) => {
  if (!address) return null;
  // Has a line of its own, left out when empty; `formattedAddress` does not include it.
  const pinCode = readText(address, 'pinCode');
  return (
    <AddressCard>
      <Line>
        <Title role="heading" numberOfLines={1}>
          {PosFlowConstants.LOCATION_DETAILS}
        </Title>
        <OpacityTouchable onPress={onEdit}>
          <H16AccentBoldText>{PosFlowConstants.EDIT}</H16AccentBoldText>
        </OpacityTouchable>
      </Line>
      <Line>
        <H14GreyText>{PosFlowConstants.ADDRESS}</H14GreyText>
        <Value numberOfLines={4}>{readText(address, 'formattedAddress') || formattedAddress(address)}</Value>
      </Line>
      {pinCode ? (
        <Line>
          <H14GreyText>{PosFlowConstants.PINCODE}</H14GreyText>
          <Value>{pinCode}</Value>
        </Line>
      ) : null}
    </AddressCard>
  );
};
