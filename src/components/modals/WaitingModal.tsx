import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { handOnBackKey } from '../../host/backKey';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { SheetBackdrop } from '../sheets/SheetBackdrop';
import { SheetPanel } from '../sheets/SheetPanel';
import { ScreenModal } from './ScreenModal';

const Panel = styled(SheetPanel)`
  min-height: 40%;
  align-items: center;
  justify-content: center;
  padding: 16px;
`;

const Title = styled(Body.L().Bold)`
  margin-top: 16px;
  font-size: 16px;
  color: ${Color.Text.dark};
  text-align: center;
`;

const Note = styled(Body.M().Regular)`
  margin-top: 8px;
  font-size: 14px;
  color: ${Color.Text.dark};
  text-align: center;
`;

export interface WaitingModalProps {
  header?: string;
  text?: string;
}

/** A lost answer must not hold the agent. */
const PATIENCE_MS = 10_000;

/**
 * Blocks the screen while the agent waits for something that it explains, and for the first ten seconds the back key
 * too; from then on the screen gets the key.
 */
export const WaitingModal = ({ header, text }: WaitingModalProps) => {
  const { theme } = useThemeInComp();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ScreenModal transparent animationType="fade" onRequestClose={isLong ? handOnBackKey : undefined}>
      <SheetBackdrop>
        <Panel>
          <ActivityIndicator size="large" color={theme.color.text.dark} aria-label={header || 'Loading'} />
          {header ? <Title>{header}</Title> : null}
          {text ? <Note>{text}</Note> : null}
        </Panel>
      </SheetBackdrop>
    </ScreenModal>
  );
};
