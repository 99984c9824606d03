/*
 * Draws a device's introduction from its props: pictures, heading, a start button, a demo link and
 * a row of further services. The page holds no state of its own; presses go to the caller's
 * callbacks, except for the demo and the way back, which it navigates itself. A press on a service
 * is first reported as an analytics event and then handed on. Styles come from the current theme.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { Drawing } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { KefImage } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import {
  H12AccentBoldText,
  H12GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H24PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { IMAGE_URL } from '../constants/deviceFlowImages';
import { makeLandingPageStyles } from './makeLandingPageStyles';

export interface LandingOption {
  /**
   * Also the list key and the `cta_action` of the event, so it must be unique within the row, and
   * a new wording changes what analytics receives.
   */
  title: string;
  icon: Drawing;
  /**
   * Runs after the press has been reported, so it need not post that event itself.
   */
  onPress: () => void;
}

export interface DeviceLandingPageProps {
  title: string;
  /**
   * The address of the device's image, drawn after the background and therefore on top of it.
   */
  picture: string;
  /** Drawn across the top, behind the device. */
  backgroundPicture?: string;
  /**
   * A node rather than a string, so that a caller can style parts of it; it is placed inside a
   * bold text, which suits text and nested text elements.
   */
  heading: ReactNode;
  description: string;
  startText: string;
  onStart: () => void;
  /**
   * Goes unchanged to the web view as its route params, so its keys are those that screen reads.
   */
  demo: { uri: string; title: string };
  /** The device's other services; without any their row is left out. */
  options: readonly LandingOption[];
}

const Picture = KefImage``;

/**
 * Shared by the app bar's arrow and the back key, so both leave in the same way and are tracked
 * under one name. Standing outside the component, it keeps its identity between renders.
 */
const goBack = () => TrackedNavigationHelper.goBack(undefined, { funcName: 'goBackHandler' });

/** Introduces a device and starts its flows. */
export const DeviceLandingPage = ({
  title,
  picture,
  backgroundPicture,
  heading,
  description,
  startText,
  onStart,
  demo,
  options,
}: DeviceLandingPageProps) => {
  const { theme } = useThemeInComp();
  // The style sheet is built again only when the theme object changes, not at each render.
  const styles = useMemo(() => makeLandingPageStyles(theme), [theme]);
  useOnTopBackHandler(goBack);

  const watchDemo = () =>
    TrackedNavigationHelper.routePush(true, ROUTERS.WebView, demo, { funcName: 'watchDemo' });

  // Icon and label sit in one touchable, so a press on either counts. The icon is filled with the
  // light text colour because its round ground has the theme's secondary main colour.
  const renderOption = (option: LandingOption) => (
    <DebouncedTouchable
      key={option.title}
      style={styles.optionItemContainer}
      onPress={() => {
        // Reported before the callback, which may navigate away or throw; the event is posted in
        // either case.
        postBulkEvent(AnalyticsEvents.SB_LANDING_SCREEN_CTA, { cta_action: option.title });
        option.onPress();
      }}
    >
      <View style={styles.optionIconContainer}>
        <SvgIcon svg={option.icon} width={20} height={20} fill={theme.color.text.lite} />
      </View>
      {/* Four share the row: a longer word would break in its middle. */}
      <H14PrimaryText style={styles.optionItemText} maxFontSizeMultiplier={1}>
        {option.title}
      </H14PrimaryText>
    </DebouncedTouchable>
  );

  return (
    <Flex1>
      <RootAppBar title={title} hideClose onBackPress={goBack} />
      <ScrollView contentContainerStyle={styles.container}>
        <View style={styles.section}>
          <View style={styles.imageContainer}>
            {backgroundPicture ? (
              <Picture
                source={{ uri: backgroundPicture }}
                resizeMode="cover"
                style={styles.backgroundImage}
              />
            ) : null}
            <Picture source={{ uri: picture }} style={styles.deviceImage} />
          </View>
          <View style={styles.introductionInfoContainer}>
            <H12GreyText style={styles.introducingText}>INTRODUCING</H12GreyText>
            <H24PrimaryBoldText role="heading" style={styles.heading}>
              {heading}
            </H24PrimaryBoldText>
            <H14PrimaryText style={styles.subheading}>{description}</H14PrimaryText>
            <View style={styles.actionContainer}>
              <DebouncedTouchable style={styles.startNowButton} onPress={onStart}>
                <H14PrimaryBoldText style={styles.startNowButtonText}>{startText}</H14PrimaryBoldText>
              </DebouncedTouchable>
              <DebouncedTouchable style={styles.watchDemo} onPress={watchDemo}>
                <Picture source={{ uri: IMAGE_URL.WATCH_IMAGE }} style={styles.watchDemoImg} />
                <H12AccentBoldText style={styles.watchDemoText}>WATCH DEMO</H12AccentBoldText>
              </DebouncedTouchable>
            </View>
          </View>
        </View>
        {options.length > 0 ? <View style={styles.optionContainer}>{options.map(renderOption)}</View> : null}
      </ScrollView>
    </Flex1>
  );
};
