/*
 * Turns a raw list entry into a merchant card and decides which of its parts can be shown. The
 * entry is first checked for content, then read into a typed item that feeds the texts, the footer
 * and the handlers. Each handler posts its analytics event before it acts, and opening the store
 * itself is left to the caller, who knows the list and the row's place in it.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { CopyToClipboard } from '../../../../components/layout/CopyToClipboard';
import { ECopyToClipboardProperty } from '../../../../components/layout/ECopyToClipboardProperty';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { openGoogleMap } from '../../../../device/openOutside';
import { checkUserPermission } from '../../../../routing/checkUserPermission';
import { H12GreyText } from '../../../../uikit/text/TextVariants';
import { isNullOrEmptyObject } from '../../../../utils/object';
import { readRecord } from '../../../../utils/read';
import { trackAgentCalls } from '../../../store/shared/trackAgentCalls';
import { LastService, MerchantCard } from './MerchantCard';
import { MerchantStanding } from './MerchantStanding';
import { readMerchantItem } from './merchantItem';

interface ServiceMerchantRowProps {
  /** As the server sent it. */
  item: unknown;
  /** After the row has posted its event; see `openListedStore`. */
  onPress: () => void;
}

/** A store in a sector's lists, with its calls, directions and events. One without profile and merchant draws nothing. */
export const ServiceMerchantRow = ({ item, onPress }: ServiceMerchantRowProps) => {
  // One filled part is enough to draw the row; the reader then gives empty texts or zeros for most
  // of what is absent.
  if (['profile', 'merchant'].every((part) => isNullOrEmptyObject(readRecord(item, part)))) return null;

  const merchant = readMerchantItem(item);
  const { merchantId, phoneNumber, location, distance } = merchant;
  // An empty number settles it before the permission is looked up; with a number, the permission
  // decides whether the call icon appears.
  const mayCall = phoneNumber && checkUserPermission(AppConstants.USER_PERMISSIONS.PH_NO_VISIBILITY);

  const open = () => {
    postBulkEvent(AnalyticsEvents.SERVICE_MERCHANT_SELECTED, { MID: merchantId });
    onPress();
  };
  const showDirections = () => {
    postBulkEvent(AnalyticsEvents.MERCHANT_DIRECTIONS_SELECTED, {
      MID: merchantId,
      latitude: location.lat,
      longitude: location.lon,
    });
    openGoogleMap(location);
  };
  // The call is not awaited, so the press handler returns at once.
  const call = () => {
    postBulkEvent(AnalyticsEvents.MERCHANT_CALL_SELECTED, { MID: merchantId });
    void trackAgentCalls(phoneNumber, { merchantId });
  };

  // A missing position is read as zeros, so the directions icon needs both coordinates to be
  // non-zero. The distance is in metres and shown to three decimals: 1234 becomes 1.234 kms, and 0
  // hides the line.
  return (
    <MerchantCard
      name={merchant.storeName}
      onPress={open}
      onDirections={location.lat && location.lon ? showDirections : undefined}
      onCall={mayCall ? call : undefined}
      footerLeft={<MerchantStanding merchant={merchant} />}
      footerRight={
        <LastService date={merchant.lastServiceAt} format={AppConstants.DATE_FORMAT_MMMM_Do_YYYY} />
      }
    >
      {merchantId ? (
        <CopyToClipboard value={merchantId} showCopy property={ECopyToClipboardProperty.merchantId} />
      ) : null}
      {distance ? <H12GreyText>{` ${(distance / 1000).toFixed(3)} kms`}</H12GreyText> : null}
    </MerchantCard>
  );
};
