import styled from 'styled-components/native';
import { BottomSheetWithImage } from '../../../components/sheets/BottomSheetWithImage';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import type { ButtonProps } from '../../../uikit/buttons/Button';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { ImageComponent } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexColumnAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H14GreyBoldText, H14GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { QrNudgeConstants } from '../shared/QrNudgeConstants';
import type { QrDataProvider } from './QrDataProvider';
import type { NudgeCard } from './qrNudging';

const Card = styled.View<{ $showBorder: boolean }>`
  align-items: center;
  gap: ${Spacing.S12}px;
  margin: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
  border-radius: ${Spacing.S12}px;
  border-width: ${({ $showBorder }) => ($showBorder ? 1 : 0)}px;
  border-color: ${Color.Separator.medium};
  background-color: ${Color.Background.lite};
`;

const CardHeading = styled(Body.L().Bold)`
  text-align: center;
`;

const Description = styled(H14GreyText)`
  text-align: center;
`;

const Block = styled(FlexColumnAlignCenter)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
`;

const BOLD_16 = { fontSize: 16, fontWeight: 'bold' } as const;

const WideButton = (props: ButtonProps) => (
  <Button type={ButtonTypes.primary} width="100%" height={48} textStyle={BOLD_16} {...props} />
);

interface ImageCardProps extends NudgeCard {
  onPrimaryButtonClick: () => void;
  onSecondaryButtonClick: () => void;
  showBorder?: boolean;
  imageHeight: number;
  imageWidth: number;
}

const ImageCardWithTextAndButtons = ({ showBorder = true, ...card }: ImageCardProps) => (
  <Card $showBorder={showBorder}>
    {card.imgUrl ? (
      <ImageComponent url={card.imgUrl} width={card.imageWidth} height={card.imageHeight} />
    ) : null}
    {card.heading ? <CardHeading>{card.heading}</CardHeading> : null}
    {card.description ? <Description>{card.description}</Description> : null}
    <WideButton text={card.primaryButtonText} onPress={card.onPrimaryButtonClick} />
    {card.secondaryButtonText ? (
      <OpacityTouchable hitSlop={12} onPress={card.onSecondaryButtonClick}>
        <H14GreyBoldText>{card.secondaryButtonText}</H14GreyBoldText>
      </OpacityTouchable>
    ) : null}
  </Card>
);

export const AddQrType = ({ card, provider }: { card: NudgeCard; provider: QrDataProvider }) => (
  <ImageCardWithTextAndButtons
    {...card}
    imageHeight={134}
    imageWidth={134}
    onPrimaryButtonClick={() => provider.addFrom(AnalyticsEvents.QR_NUDGING_CARD_ADD)}
    onSecondaryButtonClick={provider.skipCard}
  />
);

export const SkipWarning = ({ card, provider }: { card: NudgeCard; provider: QrDataProvider }) => {
  const { theme } = useThemeInComp();
  return (
    <BottomSheetWithImage
      imgUrl={card.imgUrl}
      imageWidth={280}
      imageHeight={120}
      heading={card.heading}
      headingColor={theme.color.tag.error}
      description={card.description}
      descriptionTextAlignment="center"
      isFooterButtonLayoutVertical
      buttonTextStyle={BOLD_16}
      btnTxt={card.primaryButtonText}
      onButtonClick={() => provider.addFrom(AnalyticsEvents.QR_NUDGING_BS_ADD)}
      secondaryBtnTxt={card.secondaryButtonText}
      onSecondaryButtonClick={provider.confirmSkip}
    />
  );
};

/** What follows the last card. Without `onProceed` the store has no code yet. */
export const QrActions = ({ provider, onProceed }: { provider: QrDataProvider; onProceed?: () => void }) => {
  const { QR_PAGE_CTA, QR_ACTION_TYPES } = QrNudgeConstants;
  const proceed = () => {
    provider.sendTracking(AnalyticsEvents.QR_DETAIL_PROCEED, QR_ACTION_TYPES.PROCEED);
    onProceed?.();
  };
  return (
    <Block>
      <WideButton
        text={QR_PAGE_CTA.PRIMARY}
        onPress={() => provider.addFrom(AnalyticsEvents.QR_DETAIL_ADD)}
      />
      {onProceed ? <WideButton type={ButtonTypes.link} text={QR_PAGE_CTA.PROCEED} onPress={proceed} /> : null}
    </Block>
  );
};

export const NoQrAdded = () => (
  <Block>
    <SvgIcon svg={IconRegistry.ShopPlaceHolder} width={120} height={120} />
    <H14GreyText>{QrNudgeConstants.zrpMessage}</H14GreyText>
  </Block>
);
