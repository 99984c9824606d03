import type { TextInputProps } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { IconButton } from '../../uikit/buttons/IconButton';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { SearchEntry } from './SearchEntry';

const Bar = styled(FlexRowAlignCenter)<{ $hasBack: boolean }>`
  min-height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S4}px 0 ${({ $hasBack, theme }) => ($hasBack ? theme.n4 : theme.n16)}px;
  gap: ${Spacing.S4}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
  background-color: ${Color.Background.lite};
`;

interface SearchBarProps extends TextInputProps {
  /** The arrow before the entry and the cross after it show only with their handlers. */
  onBack?: () => void;
  onCross?: () => void;
  /** What a screen reader calls the cross. */
  crossLabel?: string;
}

/** A row with a search entry that takes the focus as it appears. */
export const SearchBar = ({ onBack, onCross, crossLabel = 'Clear', ...entry }: SearchBarProps) => {
  const { theme } = useThemeInComp();
  const color = theme.color.icon.dark;
  return (
    <Bar $hasBack={onBack !== undefined}>
      {onBack ? (
        <IconButton label="Back" svg={IconRegistry.ArrowBack} color={color} onPress={onBack} />
      ) : null}
      <SearchEntry autoFocus autoCorrect={false} aria-label={entry.placeholder} {...entry} />
      {onCross ? (
        <IconButton label={crossLabel} svg={IconRegistry.Close} color={color} onPress={onCross} />
      ) : null}
    </Bar>
  );
};
