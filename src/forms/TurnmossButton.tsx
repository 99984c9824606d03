import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../components/hooks/useDataProvider';
import { TestIds } from '../constants/TestIds';
import { Body } from '../uikit/text/textStyles';
import { useThemeInComp } from '../uikit/theme/useThemeInComp';
import { Color } from '../uikit/tokens/Color';
import { ScaledSizes } from '../uikit/tokens/ScaledSizes';
import { DebouncedTouchable } from '../uikit/touchables/OpacityTouchable';
import { TestIdInjector } from '../utils/TestIdInjector';
import { TurnmossButtonDataProvider, type TurnmossPress } from './TurnmossButtonDataProvider';

export interface TurnmossButtonProps extends TurnmossPress {
  buttonText: string;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

const Label = styled(Body.S().Bold)<{ $fontSize: number; $isLoading: boolean }>`
  font-size: ${({ $fontSize }) => $fontSize}px;
  color: ${({ $isLoading }) => ($isLoading ? Color.Background.lite : Color.Main.secondary)};
`;

/** Opens a form of the forms service. The label makes room for a spinner while the form is being fetched. */
export const TurnmossButton = (props: TurnmossButtonProps) => {
  const { buttonText, fontSize = ScaledSizes.n12, style } = props;
  const { theme } = useThemeInComp();
  const [isLoading, setLoading] = useState(false);
  const provider = useDataProvider((life) => new TurnmossButtonDataProvider({ setLoading, life }));
  return (
    <TestIdInjector testId={TestIds.TURNMOSS_BUTTON}>
      <DebouncedTouchable
        style={style}
        aria-label={buttonText}
        aria-busy={isLoading}
        onPress={() => void provider.onClickTurnmossButton(props)}
      >
        {/* The caller's layout may stretch the button; the spinner stays on the label. */}
        <View>
          <Label $fontSize={fontSize} $isLoading={isLoading}>
            {buttonText}
          </Label>
          {isLoading ? (
            <ActivityIndicator
              style={StyleSheet.absoluteFill}
              size="small"
              color={theme.color.main.secondary}
            />
          ) : null}
        </View>
      </DebouncedTouchable>
    </TestIdInjector>
  );
};
