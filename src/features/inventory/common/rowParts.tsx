import styled, { css } from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';

const row = css<{ $noBorder?: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: ${({ $noBorder }) => ($noBorder ? 0 : 1)}px;
  border-bottom-color: ${Color.Separator.lite};
`;

export const InventoryRow = styled.View<{ $noBorder?: boolean }>`
  ${row}
`;

export const PressableInventoryRow = KefPressable<{ $noBorder?: boolean }>`
  ${row}
`;

/** The lines in the middle of a row. */
export const RowLines = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: ${Spacing.S4}px;
`;

export const DevicePicture = () => {
  const { theme } = useThemeInComp();
  return <SvgIcon svg={IconRegistry.DeviceIcon} width={40} height={40} fill={theme.color.icon.medium} />;
};

export const RowArrow = ({ width = 8, height = 14 }) => {
  const { theme } = useThemeInComp();
  return <SvgIcon svg={IconRegistry.ArrowRight} width={width} height={height} fill={theme.color.text.dark} />;
};

/**
 * For a list whose last page failed. A short list never leaves its end zone, and so would not report reaching it
 * again: any new scroll asks for the page.
 */
export const retryOnScroll = (retry: () => unknown) => ({
  onScrollEndDrag: () => void retry(),
  onMomentumScrollBegin: () => void retry(),
});
