/*
 * Draws the banner over the discovery tab, in a short and a full form, each with a variant for an
 * applied hotspot and one without. The caller picks the form; the card is laid out at its natural
 * height, and a clipping frame around it glides to that height. The buttons only post an event and
 * navigate, so the change of hotspot comes back to the banner through its properties.
 */
import { useRef, useState } from 'react';
import { Animated, Easing, Image, type LayoutChangeEvent } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { CopyToClipboard } from '../../../../components/layout/CopyToClipboard';
import { ECopyToClipboardProperty } from '../../../../components/layout/ECopyToClipboardProperty';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { uuidV4 } from '../../../../host/uuid';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { Flex1, FlexColumnCenter, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H12GreyText, H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { TaskConstants } from '../../shared/TaskConstants';

const Card = styled.View`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
  background-color: ${Color.Background.lite};
`;

const Row = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
`;

const Words = styled(Flex1)`
  align-items: flex-start;
  gap: ${Spacing.S8}px;
`;

const Title = styled(H14PrimaryBoldText)`
  flex-shrink: 1;
`;

const Picture = styled(FlexColumnCenter)`
  width: 142px;
  height: 128px;
`;

/**
 * Positioned absolutely, the map takes no room in the layout, and the icon that follows it is
 * drawn on top. Its size matches the frame around it.
 */
const SAMPLE_MAP = { position: 'absolute', width: 142, height: 128, borderRadius: 8 } as const;
const ACCESS_BUTTON = { width: 150, maxWidth: '100%', paddingVertical: 2 } as const;
const HALF = { flex: 1 };

/** The first measured height is taken at once, each later one is reached by an animation. */
const useGlidingHeight = (duration: number) => {
  // Undefined until the first layout, which lets the frame take the height of its content instead
  // of starting from zero.
  const [height, setHeight] = useState<Animated.Value>();
  // A ref, since remembering the height must not cause a render.
  const measured = useRef(0);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A repeated layout of the same height must not start another animation.
    if (layout.height === measured.current) return;
    measured.current = layout.height;
    if (!height) return setHeight(new Animated.Value(layout.height));
    // Going from 180 to 90, say, the existing value runs down in a straight line within the given
    // duration. The native driver does not support height, so it has to stay off.
    Animated.timing(height, {
      toValue: layout.height,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start();
  };
  return { height, onLayout };
};

/**
 * The fresh id makes the parameter differ on each press, so the target can tell a new visit from
 * the last one.
 */
const access = () => {
  postBulkEvent(AnalyticsEvents.ACCESS_HOTSPOT_CLICKED);
  NavigationHelper.navigate(ROUTERS.AccessHotspot, { isRefresh: uuidV4() });
};

interface HotspotSectionProps {
  /** The hotspot that is applied. */
  hotspotId?: string;
  /**
   * Address of the picture laid over the sample map; when empty, only the map is drawn.
   */
  icon: string;
  showShortHotspotSection: boolean;
}

/** Invites the agent to the hotspots, or names the applied one. */
export const HotspotSection = ({
  hotspotId,
  icon,
  showShortHotspotSection: isShort,
}: HotspotSectionProps) => {
  const { error } = useThemeInComp().theme.color.tag;
  // Measuring happens after the form has switched, so the duration belongs to the new form: 225 ms
  // to shrink, 125 ms to grow.
  const { height, onLayout } = useGlidingHeight(isShort ? 225 : 125);

  const change = () => {
    postBulkEvent(AnalyticsEvents.CHANGE_HOTSPOT_CLICKED, { hotspotId });
    NavigationHelper.navigate(ROUTERS.HotspotMapView);
  };
  // Undoes the hotspot by navigating to the tabs with its parameters explicitly undefined. The
  // time stamp changes isRefresh, one of the values that make the discovery tab load again.
  const disable = () => {
    postBulkEvent(AnalyticsEvents.DISABLE_HOTSPOT_CLICKED, { hotspotId });
    // The hotspot's sectors go with it.
    NavigationHelper.navigate(ROUTERS.TaskSearch, {
      isRefresh: Date.now(),
      hotspotId: undefined,
      sectorIds: undefined,
      sectorList: undefined,
    });
  };

  // Built once and placed in whichever form is drawn, like the access button below, so the two
  // forms cannot drift apart in wording or action.
  const title = hotspotId ? (
    <CopyToClipboard
      showCopy
      value={hotspotId}
      property={ECopyToClipboardProperty.hotspotId}
      renderValue={<Title>{`"${hotspotId}" Applied`}</Title>}
    />
  ) : (
    <Title>{TaskConstants.NEARBY_TASK_HOTSPOT}</Title>
  );
  const accessButton = (
    <Button
      type={ButtonTypes.primary}
      text={TaskConstants.ACCESS_HOTSPOT}
      height={32}
      style={ACCESS_BUTTON}
      onPress={access}
    />
  );

  // Leaves out the explanation and the picture. With a hotspot the disable action shrinks to an
  // icon; without one the access button takes its place.
  const shortForm = (
    <Row>
      <Words>
        {title}
        {hotspotId ? (
          <DebouncedTouchable onPress={change}>
            <H12AccentBoldText>{TaskConstants.CHANGE_HOTSPOT}</H12AccentBoldText>
          </DebouncedTouchable>
        ) : null}
      </Words>
      {hotspotId ? (
        <IconButton
          label={TaskConstants.DISABLE_HOTSPOT}
          svg={IconRegistry.DeleteCircle}
          size={40}
          color={error}
          onPress={disable}
        />
      ) : (
        accessButton
      )}
    </Row>
  );
  const fullForm = (
    <>
      <Row>
        <Words>
          {title}
          <H12GreyText>
            {hotspotId ? TaskConstants.HOTSPOT_SELECTED_SUBHEADING : TaskConstants.HOTSPOT_SUBHEADING}
          </H12GreyText>
          {hotspotId ? null : accessButton}
        </Words>
        <Picture>
          <Image source={{ uri: TaskConstants.SAMPLE_MAP_URL }} style={SAMPLE_MAP} />
          {icon ? <Image source={{ uri: icon }} style={{ width: 102, height: 102 }} /> : null}
        </Picture>
      </Row>
      {hotspotId ? (
        <Row>
          <Button type={ButtonTypes.link} text={TaskConstants.CHANGE_HOTSPOT} style={HALF} onPress={change} />
          <Button
            text={TaskConstants.DISABLE_HOTSPOT}
            buttonBorderColor={error}
            textStyle={{ color: error }}
            style={HALF}
            onPress={disable}
          />
        </Row>
      ) : null}
    </>
  );

  // The card measures itself inside the frame, so the running animation does not alter the height
  // it reports. The frame hides what sticks out while it is still smaller than the card.
  return (
    <Animated.View style={{ height, overflow: 'hidden' }}>
      <Card onLayout={onLayout}>{isShort ? shortForm : fullForm}</Card>
    </Animated.View>
  );
};
