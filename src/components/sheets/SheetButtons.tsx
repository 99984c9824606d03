import styled from 'styled-components/native';
import { Button, type ButtonProps, ButtonTypes } from '../../uikit/buttons/Button';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

const Column = styled.View`
  align-items: center;
  margin: 0 ${Spacing.S14}px;
  padding: ${Spacing.S8}px ${Spacing.S10}px 0;
`;

const Row = styled.View<{ $hasLine: boolean }>`
  flex-direction: row;
  align-items: center;
  padding-top: ${Spacing.S8}px;
  border-top-width: ${({ $hasLine }) => ($hasLine ? 1 : 0)}px;
  border-top-color: ${Color.Separator.lite};
`;

interface SheetButtonsProps {
  isVertical: boolean;
  primary: ButtonProps;
  secondary: ButtonProps | undefined;
}

/** The way out of a sheet and, as a link, another one. */
export const SheetButtons = ({ isVertical, primary, secondary }: SheetButtonsProps) => {
  const { theme } = useThemeInComp();
  if (isVertical) {
    const place = { marginVertical: theme.n10 };
    return (
      <Column>
        <Button type={ButtonTypes.primary} width="100%" style={place} {...primary} />
        {secondary ? <Button type={ButtonTypes.link} style={place} {...secondary} /> : null}
      </Column>
    );
  }
  const share = { flex: 1 };
  return (
    <Row $hasLine={secondary !== undefined}>
      {secondary ? <Button type={ButtonTypes.link} style={share} {...secondary} /> : null}
      <Button type={ButtonTypes.primary} style={share} {...primary} />
    </Row>
  );
};
