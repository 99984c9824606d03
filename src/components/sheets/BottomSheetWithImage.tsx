/*
 * Fills a BottomSheet with an optional cross, a scrolling middle part and a footer of buttons. The
 * middle part holds the picture, the texts and the children, and it gives way when the panel
 * reaches its height limit, so that long content scrolls between cross and buttons. The parent
 * owns the visibility: callbacks only report a press, and the sheet stays until the parent stops
 * rendering it. BottomSheet gets no onBackDropPress here, so a tap outside or the back key has
 * nothing to call.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import styled from 'styled-components/native';
import type { ButtonProps } from '../../uikit/buttons/Button';
import { ImageComponent } from '../../uikit/images/KefImage';
import { KitIcons } from '../../uikit/images/KitIcons';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexColumnAlignCenter } from '../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Spacing } from '../../uikit/tokens/Spacing';
import { KefPressable } from '../../uikit/touchables/KefPressable';
import { BottomSheet } from './BottomSheet';
import { SheetButtons } from './SheetButtons';

const CloseButton = KefPressable`
  align-self: flex-end;
`;

/**
 * Does not grow beyond its content, so a short sheet stays short, and shrinks when space runs out.
 * Gap and bottom padding belong to the content container, because that is the view which lays out
 * the scrolled children.
 */
const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.n16, paddingBottom: theme.n16 },
}))`
  flex-grow: 0;
  flex-shrink: 1;
`;

const Texts = styled.View`
  gap: ${Spacing.S8}px;
`;

const Title = styled(Heading.H4().Bold)`
  text-align: center;
`;

const Description = Body.S().Regular;

export interface BottomSheetWithImageProps {
  /** Brings a cross at the top right. */
  onCloseClick?: () => void;
  /** Takes the place of the remote picture. */
  svgIcon?: SvgDrawing;
  /**
   * Reaches svgIcon only; the remote picture takes no fill.
   */
  svgFill?: string;
  /**
   * Used only when there is no svgIcon.
   */
  imgUrl?: string;
  /**
   * Sizes whichever picture is shown. Width and height fall back separately, so giving only a
   * width keeps the default height.
   */
  imageWidth?: number;
  imageHeight?: number;
  heading?: string;
  /**
   * Left out, the heading keeps the colour of its text style.
   */
  headingColor?: string;
  description?: string;
  descriptionTextAlignment?: TextStyle['textAlign'];
  /**
   * Scrolls along with the picture and the texts, below them.
   */
  children?: ReactNode;
  /** Without it there are no buttons. */
  btnTxt?: string;
  onButtonClick?: () => void;
  /**
   * Has an effect only together with btnTxt; alone it brings no button.
   */
  secondaryBtnTxt?: string;
  onSecondaryButtonClick?: () => void;
  /**
   * Stacks the primary button above the secondary one; otherwise they share a row with the
   * secondary first.
   */
  isFooterButtonLayoutVertical?: boolean;
  /**
   * Goes to both buttons, unlike the icon settings below, which reach the primary one alone.
   */
  buttonTextStyle?: StyleProp<TextStyle>;
  /** An icon on the primary button. */
  buttonSvgIcon?: ButtonProps['svgIcon'];
  buttonIconPosition?: ButtonProps['iconPosition'];
  buttonSvgSize?: ButtonProps['svgIconSize'];
  buttonSvgIconColor?: ButtonProps['svgIconColor'];
}

/** Asks the agent for something, with a picture. It is left by its own buttons only. */
export const BottomSheetWithImage = ({
  onCloseClick,
  svgIcon,
  svgFill,
  imgUrl,
  imageWidth,
  imageHeight,
  heading,
  headingColor,
  description,
  descriptionTextAlignment,
  children,
  btnTxt,
  onButtonClick,
  secondaryBtnTxt,
  onSecondaryButtonClick,
  isFooterButtonLayoutVertical = false,
  buttonTextStyle,
  buttonSvgIcon,
  buttonIconPosition,
  buttonSvgSize,
  buttonSvgIconColor,
}: BottomSheetWithImageProps) => {
  const { theme } = useThemeInComp();
  // The fallbacks come from the theme, so they can be worked out only after the hook has run and
  // not as parameter defaults.
  const width = imageWidth ?? theme.n280;
  const height = imageHeight ?? theme.n120;
  return (
    <BottomSheet>
      {onCloseClick ? (
        <CloseButton aria-label="Close" onPress={onCloseClick}>
          <SvgIcon svg={KitIcons.icons.cross} fill={theme.color.icon.dark} />
        </CloseButton>
      ) : null}
      <Content>
        <FlexColumnAlignCenter>
          {svgIcon ? (
            <SvgIcon svg={svgIcon} fill={svgFill} width={width} height={height} />
          ) : (
            <ImageComponent url={imgUrl} width={width} height={height} />
          )}
        </FlexColumnAlignCenter>
        {heading || description ? (
          <Texts>
            {heading ? (
              <Title role="heading" style={headingColor ? { color: headingColor } : undefined}>
                {heading}
              </Title>
            ) : null}
            {description ? (
              <Description style={{ textAlign: descriptionTextAlignment }}>{description}</Description>
            ) : null}
          </Texts>
        ) : null}
        {children}
      </Content>
      {btnTxt ? (
        <SheetButtons
          isVertical={isFooterButtonLayoutVertical}
          primary={{
            text: btnTxt,
            onPress: onButtonClick,
            textStyle: buttonTextStyle,
            svgIcon: buttonSvgIcon,
            iconPosition: buttonIconPosition,
            svgIconSize: buttonSvgSize,
            svgIconColor: buttonSvgIconColor,
          }}
          secondary={
            secondaryBtnTxt
              ? { text: secondaryBtnTxt, onPress: onSecondaryButtonClick, textStyle: buttonTextStyle }
              : undefined
          }
        />
      ) : null}
    </BottomSheet>
  );
};
