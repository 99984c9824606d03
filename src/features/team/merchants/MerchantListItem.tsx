/*
 * Draws one store as a card and supplies the key for its row. The shown fields come through
 * readMerchantItem, while the owner record and the verification status are read from the raw item.
 * The caller decides what a press does; directions and calls are handled here.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { openGoogleMap } from '../../../device/openOutside';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H10GreyText, H14GreyText } from '../../../uikit/text/TextVariants';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { LastService, MerchantCard } from '../../sectors/shared/merchantRow/MerchantCard';
import { MerchantStanding } from '../../sectors/shared/merchantRow/MerchantStanding';
import { readMerchantItem } from '../../sectors/shared/merchantRow/merchantItem';
import { trackAgentCalls } from '../../store/shared/trackAgentCalls';
import { LONG_DATE } from '../agentParts';

const Notes = styled.View`
  align-items: flex-end;
`;

interface MerchantListItemProps {
  item: unknown;
  onPress: () => void;
  /** Marks a store that the check-in verification has flagged. */
  ShowVerificationStatus?: boolean;
}

/** A store in the lists of one agent's work. */
export const MerchantListItem = ({
  item,
  onPress,
  ShowVerificationStatus = false,
}: MerchantListItemProps) => {
  const store = readMerchantItem(item);
  // The owner decides whether the store can be called: unless it is a record, onCall is undefined.
  // The call tracking gets a shallow copy, so fields set on that copy do not reach the list's
  // item.
  const owner = getObjectValue(item, 'merchant');
  // Both conditions must hold, so a flagged store carries no mark in a list that does not ask for
  // it.
  const isFlagged = ShowVerificationStatus && readText(item, 'verificationStatus') === AppConstants.FLAGGED;
  return (
    <MerchantCard
      name={store.storeName}
      onPress={onPress}
      onDirections={() => openGoogleMap(store.location)}
      onCall={isRecord(owner) ? () => void trackAgentCalls(store.phoneNumber, { ...owner }) : undefined}
      footerLeft={<MerchantStanding merchant={store} />}
      footerRight={
        <Notes>
          {isFlagged ? (
            <FlexRowAlignCenter>
              <SvgIcon svg={IconRegistry.Flagged} width={16} height={16} />
              <H10GreyText>{AppConstants.CHECKIN_VERIFICATION}</H10GreyText>
            </FlexRowAlignCenter>
          ) : null}
          <LastService date={store.lastServiceAt} format={LONG_DATE} />
        </Notes>
      }
    >
      {store.merchantId ? <H14GreyText>{store.merchantId}</H14GreyText> : null}
    </MerchantCard>
  );
};

/**
 * The index keeps keys apart when a store occurs twice or has no id: id 7 in rows 0 and 1 gives
 * "7-0" and "7-1". A row that moves therefore gets a new key.
 */
export const storeKey = (item: unknown, index: number): string => `${readText(item, 'storeId')}-${index}`;
