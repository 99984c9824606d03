/*
 * Draws one photo under review together with the facts about its store and merchant. ReviewCard
 * gets the card, the store and the agent's name from ReviewDeck and keeps no state; judging the
 * photo is left to the deck. The photo and details scroll, while the footer stays in place beneath
 * them. Directions and calls are handled here, each recorded as an event before the map or the
 * call is started, and a press on the photo goes back to the owner through onPreview.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { openGoogleMap } from '../../../device/openOutside';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { KefImage } from '../../../uikit/images/KefImage';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12PrimaryText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H16PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { trackAgentCalls } from '../../store/shared/trackAgentCalls';
import { storeImageUrl } from '../shared/storeImageUrl';
import type { ImageCard, ReviewedStore } from './reviewRecords';

const Card = styled.View`
  flex: 1;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S12}px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

/**
 * The height comes from the card, as it depends on the window. The background fills the bands that
 * a photo of another shape leaves, since it is fitted in whole.
 */
const Photo = KefImage`
  width: 100%;
  background-color: ${Color.Background.mediumLite};
`;

const Details = styled.View`
  gap: ${Spacing.S6}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px ${Spacing.S12}px;
`;

/**
 * Takes the free width of its row, which pushes the buttons for directions and calls to the far
 * edge.
 */
const StoreName = styled(H16PrimaryBoldText)`
  flex: 1;
`;

/**
 * Marks that do not fit beside each other wrap to a further line, where the row gap keeps them
 * apart.
 */
const Footer = styled(FlexRowAlignCenter)`
  flex-wrap: wrap;
  justify-content: space-between;
  row-gap: ${Spacing.S4}px;
  column-gap: ${Spacing.S16}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Background.mediumLite};
`;

const Mark = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S4}px;
`;

const FooterMark = ({ icon, text }: { icon?: SvgDrawing; text: string }) => (
  <Mark>
    <SvgIcon svg={icon} width={18} height={18} />
    <H12PrimaryText>{text}</H12PrimaryText>
  </Mark>
);

/**
 * A type that the configured list does not know is shown as N/A instead of its raw key.
 */
const getImageType = (type: string): string =>
  AppConstants.BRANDING_DOCUMENT_LIST.find(({ key }) => key === type)?.title ?? 'N/A';

/**
 * Rows without a value are dropped, except Category, whose label stays even when empty. The type
 * is tested before it is looked up: an empty one would otherwise turn into N/A and keep its row,
 * while an unknown one does show N/A. The labels double as React keys and must stay distinct.
 */
const rowsOf = ({ merchant, acquiredOn }: ReviewedStore, { type, imageState }: ImageCard) =>
  [
    { label: 'CBS Name: ', value: merchant.cbsName },
    { label: 'Phone number: ', value: merchant.phoneNumber },
    { label: 'Category: ', value: merchant.category, isAlwaysShown: true },
    { label: 'Image Type: ', value: type && getImageType(type) },
    { label: 'Image Status: ', value: imageState },
    { label: 'Acquired on: ', value: acquiredOn },
  ].filter(({ value, isAlwaysShown }) => value || isAlwaysShown);

/**
 * Offered only when both coordinates are truthy, so a missing one, or one of exactly 0, hides the
 * button.
 */
const openDirections = ({ ids: { storeId }, position }: ReviewedStore): void => {
  postBulkEvent(AnalyticsEvents.STORE_REVIEW_DIRECTIONS_SELECTED, { storeId, ...position });
  openGoogleMap({ lat: position.latitude, lon: position.longitude });
};

/**
 * Dials the store's own number, whereas the Phone number row shows the merchant's; the two may
 * differ. Nothing waits for the call to be tracked, so the press returns at once.
 */
const callStore = ({ ids: { storeId, merchantId }, phoneNumber }: ReviewedStore): void => {
  postBulkEvent(AnalyticsEvents.STORE_REVIEW_CALL_SELECTED, { storeId });
  void trackAgentCalls(phoneNumber, { merchantId });
};

interface ReviewCardProps {
  card: ImageCard;
  store: ReviewedStore;
  /**
   * When empty, the footer shows the store's sector in its place, if there is one.
   */
  agentName: string;
  /**
   * Gets the same address that the card draws.
   */
  onPreview: (url: string) => void;
}

/** One photo with what is known of its store and merchant. */
export const ReviewCard = ({ card, store, agentName, onPreview }: ReviewCardProps) => {
  const { secondary } = useThemeInComp().theme.color.main;
  const { height } = useWindowDimensions();
  // A card without an id has no photo to address, so only the empty frame is drawn. This return
  // must stay below the hooks, which React needs to run in the same order on every render.
  if (!card.id) return <Card />;
  const url = storeImageUrl(card.id);
  // The photo takes 35 percent of the window's height, so 280 of 800, and leaves room for the
  // details. In the footer the agent's name wins over the sector, while the mark of a flagged
  // store appears beside either.
  return (
    <Card>
      <ScrollView>
        <DebouncedTouchable aria-label="Enlarge the photo" onPress={() => onPreview(url)}>
          <Photo source={{ uri: url }} resizeMode="contain" style={{ height: height * 0.35 }} />
        </DebouncedTouchable>
        <Details>
          <FlexRowAlignCenter>
            <StoreName role="heading">{store.displayName}</StoreName>
            {store.position.latitude && store.position.longitude ? (
              <IconButton
                label="Directions"
                svg={IconRegistry.DirectionArrow}
                color={secondary}
                onPress={() => openDirections(store)}
              />
            ) : null}
            {store.phoneNumber ? (
              <IconButton
                label="Call"
                svg={IconRegistry.PhoneBlue}
                color={secondary}
                onPress={() => callStore(store)}
              />
            ) : null}
          </FlexRowAlignCenter>
          {store.locality ? <H14GreyText>{store.locality}</H14GreyText> : null}
          {rowsOf(store, card).map(({ label, value }) => (
            <H14PrimaryText key={label}>
              <H14PrimaryBoldText>{label}</H14PrimaryBoldText>
              {value}
            </H14PrimaryText>
          ))}
        </Details>
      </ScrollView>
      <Footer>
        {agentName ? <FooterMark icon={IconRegistry.ProfileImg} text={agentName} /> : null}
        {!agentName && store.sector ? <FooterMark text={`Sector: ${store.sector}`} /> : null}
        {store.isFlagged ? (
          <FooterMark icon={IconRegistry.Flagged} text={AppConstants.CHECKIN_VERIFICATION} />
        ) : null}
      </Footer>
    </Card>
  );
};
