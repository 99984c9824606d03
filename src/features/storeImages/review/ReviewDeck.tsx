import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H12PrimaryText, H16WhiteBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../utils/useObservable';
import { ReviewCard } from './ReviewCard';
import type { ReviewedStore } from './reviewRecords';
import type { StoreReviewProvider } from './StoreReviewProvider';
import type { SwipeDeckHandle, SwipeDirection } from './SwipeDeck';
import { SwipeDeck } from './SwipeDeck';

const Bar = styled(FlexRow)`
  padding-bottom: ${Spacing.S8}px;
`;

const BarButton = styled(OpacityTouchable)`
  flex: 1;
  align-items: center;
  gap: ${Spacing.S2}px;
`;

const Stamp = styled(FlexRowAlignCenter)<{ $isApproval?: boolean }>`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${({ $isApproval }) => ($isApproval ? Color.Tag.success : Color.Tag.error)};
`;

const VerdictStamp = ({ isApproval }: { isApproval?: boolean }) => {
  const { APPROVED, REJECTED } = AppConstants.STORE_DISPLAY_STATUS;
  const { lite } = useThemeInComp().theme.color.text;
  return (
    <Stamp $isApproval={isApproval}>
      <SvgIcon svg={isApproval ? IconRegistry.CardApprove : IconRegistry.CardReject} fill={lite} />
      <H16WhiteBoldText>{isApproval ? APPROVED : REJECTED}</H16WhiteBoldText>
    </Stamp>
  );
};

/** A store's cards over the buttons that judge them. */
export const ReviewDeck = ({ provider, store }: { provider: StoreReviewProvider; store: ReviewedStore }) => {
  const { tag, main } = useThemeInComp().theme.color;
  const iconSize = useWindowDimensions().height * 0.068;
  const { position, deal, isSending, showProgressHud, imageToReject } = useObservable(provider.state);
  const deck = useRef<SwipeDeckHandle>(null);
  const isWaiting = isSending || showProgressHud || imageToReject !== undefined;

  const swipe = (direction: SwipeDirection) => () => deck.current?.swipe(direction);
  const buttons = [
    { caption: AppConstants.DO_LATER, icon: IconRegistry.Dolater, color: tag.alert, onPress: swipe('up') },
    store.isFlagged
      ? {
          caption: AppConstants.CHECKIN,
          icon: IconRegistry.Checkin,
          color: main.secondary,
          onPress: () => provider.showScanner(true),
        }
      : {
          caption: AppConstants.APPROVE,
          icon: IconRegistry.FilledTick,
          color: tag.success,
          onPress: swipe('right'),
        },
    {
      caption: AppConstants.REJECT,
      icon: IconRegistry.FilledCross,
      color: tag.error,
      onPress: swipe('left'),
    },
  ];

  return (
    <>
      <Flex1>
        {isSending && position >= store.imageCards.length ? <Loader /> : null}
        {showProgressHud ? null : (
          <SwipeDeck
            key={deal}
            ref={deck}
            cards={store.imageCards}
            position={position}
            canSwipe={{ left: !isWaiting, right: !isWaiting && !store.isFlagged }}
            labels={{ left: <VerdictStamp />, right: <VerdictStamp isApproval /> }}
            onSwiped={provider.onSwiped}
            renderCard={(card) => (
              <ReviewCard
                card={card}
                store={store}
                agentName={provider.origin.agentName}
                onPreview={provider.showPreview}
              />
            )}
          />
        )}
      </Flex1>
      <Bar>
        {buttons.map(({ caption, icon, color, onPress }) => (
          <BarButton key={caption} disabled={isWaiting} onPress={onPress}>
            <SvgIcon svg={icon} width={iconSize} height={iconSize} fill={isWaiting ? main.disabled : color} />
            <H12PrimaryText>{caption}</H12PrimaryText>
          </BarButton>
        ))}
      </Bar>
    </>
  );
};
