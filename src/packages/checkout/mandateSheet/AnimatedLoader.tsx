import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { animatesNatively } from '../../../host/platform';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

const Column = styled.View<{ $fills: boolean }>`
  flex-grow: ${({ $fills }) => ($fills ? 1 : 0)};
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
`;

const Stage = styled.View<{ $height: number }>`
  width: 280px;
  height: ${({ $height }) => $height}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S16}px;
`;

const Dot = styled(Animated.View)`
  width: 20px;
  height: 20px;
  border-radius: 10px;
  background-color: ${Color.Main.secondary};
`;

const Title = styled(Heading.H3().Bold)`
  text-align: center;
`;

const Line = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

const Footer = styled(Line)`
  min-height: ${Spacing.S16}px;
  margin-top: ${Spacing.S32}px;
`;

const LOOP_MS = 1200;
/** When, within one loop, each dot is at its highest. */
const PEAKS = [0.25, 0.45, 0.65];

const BouncingDots = () => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: LOOP_MS, useNativeDriver: animatesNatively }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);
  return PEAKS.map((peak) => {
    const translateY = progress.interpolate({
      inputRange: [peak - 0.25, peak, peak + 0.25],
      outputRange: [0, -20, 0],
      extrapolate: 'clamp',
    });
    return <Dot key={peak} style={{ transform: [{ translateY }] }} />;
  });
};

export interface AnimatedLoaderProps {
  loadingTitle: string;
  loadingMessage?: string;
  subHeaderComponent?: ReactNode;
  loadingFooterMsg?: string;
  fullScreen?: boolean;
  animatedLoaderStyle?: StyleProp<ViewStyle>;
}

/** The view of a wait that may take a while. */
export const AnimatedLoader = ({
  loadingTitle,
  loadingMessage = '',
  subHeaderComponent,
  loadingFooterMsg,
  fullScreen = false,
  animatedLoaderStyle,
}: AnimatedLoaderProps) => (
  <Column $fills={fullScreen} style={animatedLoaderStyle}>
    <Stage $height={fullScreen ? 180 : 136}>
      <BouncingDots />
    </Stage>
    <Title role="heading">{loadingTitle}</Title>
    {loadingMessage ? <Line>{loadingMessage}</Line> : null}
    {subHeaderComponent}
    <Footer>{loadingFooterMsg}</Footer>
  </Column>
);
