/*
 * Shows the bell in the dashboard header, with a badge for unread messages, and opens the inbox
 * when pressed. A provider made on mount feeds the count into the widget's state; from there it
 * goes to the badge and to the bell, which rings when the number changes. On unmount the provider
 * is finished, which ends its subscription.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import styled from 'styled-components/native';
import { TestPropsInjector } from '../../../components/TestPropsInjector';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { animatesNatively } from '../../../host/platform';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { NotificationWidgetProviderImpl } from './NotificationWidgetProviderImpl';

const LAST_FRAME = 100;
const DURATION_MS = 1200;

/** Which way the bell hangs at which frame. */
const swing = {
  inputRange: [0, 15, 35, 55, 75, LAST_FRAME],
  outputRange: ['0deg', '20deg', '-16deg', '11deg', '-6deg', '0deg'],
};

/** Rings once for each new count; a count of 0 is silence. */
const BellAnimation = ({ count }: { count: number }) => {
  const { theme } = useThemeInComp();
  // Made once by the lazy initialiser, so that renders during a ring keep the same running value.
  const [frame] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (count <= 0) {
      return;
    }
    // Starts from the upright position, also when the previous ring was cut short halfway.
    frame.setValue(0);
    const ringing = Animated.timing(frame, {
      toValue: LAST_FRAME,
      duration: DURATION_MS,
      easing: Easing.linear,
      useNativeDriver: animatesNatively,
    });
    ringing.start();
    // Runs before the effect for the next count and on unmount, so two rings never drive the same
    // value.
    return () => ringing.stop();
  }, [count, frame]);

  return (
    <Animated.View style={{ transformOrigin: 'top', transform: [{ rotate: frame.interpolate(swing) }] }}>
      <SvgIcon
        svg={IconRegistry.Notifications}
        fill={theme.color.background.lite}
        width={theme.n24}
        height={theme.n24}
      />
    </Animated.View>
  );
};

/** Grows to the left, so that a large number stays inside the header. */
const Circle = styled.View`
  position: absolute;
  top: ${({ theme }) => -theme.n6}px;
  right: ${({ theme }) => -theme.n8}px;
  min-width: ${Spacing.S16}px;
  height: ${Spacing.S16}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S4}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.error};
`;

const Count = styled(Body.XS().Bold)`
  color: ${Color.Background.lite};
`;

/**
 * A count of 0 gives null, so the badge disappears instead of showing a zero.
 */
export const PnCounter = ({ pnCount }: { pnCount: number }) =>
  pnCount > 0 ? (
    <Circle>
      <Count>{pnCount}</Count>
    </Circle>
  ) : null;

const openInbox = () => NavigationHelper.navigate(ROUTERS.PersistentNotification);

/** The bell that leads to the notification inbox, with the number of unread messages. */
export const NotificationWidget = () => {
  // The setters bear the names of the provider's view methods, so the two together can be handed
  // over as its view. Setting the number already shown changes nothing and does not ring.
  const [pnCount, pnUnreadCount] = useState(0);
  const [isShown, pnEnabled] = useState(true);

  // The empty dependency list gives one provider per mount; React keeps the setters the same, so
  // the provider can hold them until `finish`.
  useEffect(() => {
    const provider = new NotificationWidgetProviderImpl({ pnUnreadCount, pnEnabled });
    return () => provider.finish();
  }, []);

  return isShown ? (
    <OpacityTouchable
      {...TestPropsInjector.getInstance('Routes').injectTestProps('ZubBtn')}
      hitSlop={12}
      onPress={openInbox}
    >
      <View aria-label={pnCount > 0 ? `Notifications, ${pnCount} unread` : 'Notifications'}>
        <BellAnimation count={pnCount} />
        <PnCounter pnCount={pnCount} />
      </View>
    </OpacityTouchable>
  ) : null;
};
