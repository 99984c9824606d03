import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { DefaultImageType } from '../../uikit/images/DefaultImage';
import { KefImage } from '../../uikit/images/KefImage';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Spacing } from '../../uikit/tokens/Spacing';
import { TestIdInjector } from '../../utils/TestIdInjector';
import { CardAction } from './CardAction';

const LeftCell = styled.View<{ $size: number }>`
  flex: 0.1;
  min-width: ${({ $size }) => $size}px;
  align-items: center;
  justify-content: center;
  margin-right: ${Spacing.M}px;
`;

const Picture = KefImage``;

const TextRow = styled.View<{ $align: ViewStyle['alignItems'] }>`
  flex: 1;
  flex-direction: row;
  align-items: ${({ $align }) => $align};
`;

const title = Heading.H3();
const subtitle = Body.S();

const SecondRow = styled(FlexRowAlignCenter)`
  margin-top: ${Spacing.S4}px;
`;

export interface CardTitleProps {
  title?: string;
  isTitleBold?: boolean;
  titleTextSize?: number;
  numberOfLines?: number;
  subTitle?: string;
  isSubTitleBold?: boolean;
  subTitleTextSize?: number;
  numberOfLinesSubtitle?: number;
  subtitleTopPadding?: number;
  alignItems?: ViewStyle['alignItems'];
  leftIcon?: SvgDrawing;
  leftImageUrl?: string;
  leftIconSize?: number;
  leftIconColor?: string;
  actionText?: string;
  actionIcon?: SvgDrawing;
  rightIconSize?: number;
  /** Without it the action is disabled. */
  onClickAction?: () => void;
  /** Stands behind title and action. */
  ctaComponent?: ReactNode;
  testId?: string;
}

/** The head of a card: icon, title and action, over a subtitle. */
export const CardTitle = ({
  title: titleText = '',
  isTitleBold = true,
  titleTextSize,
  numberOfLines = 1,
  subTitle,
  isSubTitleBold = false,
  subTitleTextSize,
  numberOfLinesSubtitle = 2,
  subtitleTopPadding = 0,
  alignItems = 'flex-start',
  leftIcon,
  leftImageUrl,
  leftIconSize,
  leftIconColor,
  actionText,
  actionIcon,
  rightIconSize,
  onClickAction,
  ctaComponent,
  testId = '',
}: CardTitleProps) => {
  const { theme } = useThemeInComp();
  const TitleText = isTitleBold ? title.Bold : title.Regular;
  const SubtitleText = isSubTitleBold ? subtitle.Bold : subtitle.Regular;
  const leftSize = leftIconSize ?? theme.n24;
  const square = { width: leftSize, height: leftSize };
  return (
    <TestIdInjector testId={testId}>
      <View>
        <FlexRowAlignCenter>
          {leftImageUrl ? (
            <LeftCell $size={leftSize}>
              <Picture source={{ uri: leftImageUrl }} backgroundSrcType={DefaultImageType.ICON} {...square} />
            </LeftCell>
          ) : null}
          {leftIcon ? (
            <LeftCell $size={leftSize}>
              <SvgIcon svg={leftIcon} fill={leftIconColor} {...square} />
            </LeftCell>
          ) : null}
          <TextRow $align={alignItems}>
            <TitleText
              style={{ flex: 1, fontSize: titleTextSize ?? theme.title.H5.fontsize }}
              numberOfLines={numberOfLines}
            >
              {titleText}
            </TitleText>
            {actionText || actionIcon ? (
              <CardAction
                text={actionText}
                icon={actionIcon}
                iconSize={rightIconSize}
                label={actionText || titleText}
                onPress={onClickAction}
              />
            ) : null}
            {ctaComponent}
          </TextRow>
        </FlexRowAlignCenter>
        {subTitle ? (
          <SecondRow>
            {leftImageUrl || leftIcon ? <LeftCell $size={leftSize} /> : null}
            <TextRow $align={alignItems}>
              <SubtitleText
                style={{
                  flex: 1,
                  paddingTop: subtitleTopPadding,
                  fontSize: subTitleTextSize ?? theme.body.S.fontsize,
                  color: theme.color.text.medium,
                }}
                numberOfLines={numberOfLinesSubtitle}
              >
                {subTitle}
              </SubtitleText>
            </TextRow>
          </SecondRow>
        ) : null}
      </View>
    </TestIdInjector>
  );
};
