/*
 * Renders one competitor record of the sector report as a merchant card. The record is untyped, so
 * its fields are read by name, and missing ones decide what the card leaves out.
 */
import { openGoogleMap } from '../../../device/openOutside';
import { H12GreyText, H14GreyText } from '../../../uikit/text/TextVariants';
import { readText } from '../../../utils/read';
import { readShopPosition } from '../scan/noCompetitionSurvey';
import { MerchantCard } from '../shared/merchantRow/MerchantCard';
import { UNTAGGED } from './reportItems';

/** Another provider's payment point; only one that is tagged to none of our merchants leads to the survey. */
export const CompetitorRow = ({ item, onSurvey }: { item: unknown; onSurvey: () => void }) => {
  // Without a readable position the card gets no directions handler.
  const place = readShopPosition(item);
  const merchantId = readText(item, 'merchantId');
  const filterValue = readText(item, 'filterValue');
  // The name is the first non-empty one of business, owner and provider. A filter value other than
  // `UNTAGGED` leaves the card without a press handler.
  return (
    <MerchantCard
      name={readText(item, 'businessName') || readText(item, 'ownerName') || readText(item, 'providerName')}
      onPress={filterValue === UNTAGGED ? onSurvey : undefined}
      onDirections={place && (() => openGoogleMap({ lat: place.latitude, lon: place.longitude }))}
      footerLeft={<H12GreyText>{filterValue}</H12GreyText>}
      footerRight={<H12GreyText>{readText(item, 'profileState')}</H12GreyText>}
    >
      {merchantId ? <H14GreyText>{merchantId}</H14GreyText> : null}
    </MerchantCard>
  );
};
