/*
 * Sets a title and a cross side by side at the top of a sheet. It keeps no state and hides nothing
 * itself: a press goes straight to onClose, and the parent has to take the sheet away.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { IconButton } from '../../uikit/buttons/IconButton';
import { Heading } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

interface SheetHeaderProps {
  title: ReactNode;
  onClose: () => void;
}

/**
 * Aligned at the top, so that the cross stays level with the first line when a long title wraps.
 */
const Row = styled.View`
  flex-direction: row;
  align-items: flex-start;
  padding: ${Spacing.S12}px ${Spacing.S8}px ${Spacing.S4}px ${Spacing.S16}px;
`;

/**
 * Takes the width that the cross leaves over, which keeps the cross at the right edge and makes a
 * long title wrap.
 */
const Title = styled(Heading.H3().Bold)`
  flex: 1;
  padding: ${Spacing.S10}px 0;
  color: ${Color.Text.dark};
`;

/** The title line of a modal's sheet, with the cross that closes it. */
export const SheetHeader = ({ title, onClose }: SheetHeaderProps) => {
  const { theme } = useThemeInComp();
  return (
    <Row>
      <Title role="heading">{title}</Title>
      <IconButton label="Close" svg={IconRegistry.Close} color={theme.color.text.dark} onPress={onClose} />
    </Row>
  );
};
