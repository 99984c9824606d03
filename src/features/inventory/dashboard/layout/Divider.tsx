import type { ComponentType, ReactNode } from 'react';
import styled from 'styled-components/native';
import {
  DividerENUM,
  DividerTypeEnum,
} from '../../../../config/families/inventoryDashboard/inventoryWidgets';
import { Color } from '../../../../uikit/tokens/Color';
import { PixelCalculator } from '../../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../../uikit/tokens/Spacing';

/** Cancels the side margins of the layout. */
const FullWidth = styled.View`
  margin: 0 -${Spacing.S8}px;
`;

const Band = styled(FullWidth)<{ $isShadow: boolean; $isTop: boolean }>`
  height: ${({ $isShadow }) => PixelCalculator.getSize($isShadow ? 1 : 8)}px;
  background-color: ${Color.Separator.lite};
  ${({ $isTop, theme }) => `margin-${$isTop ? 'bottom' : 'top'}: ${theme.n16}px;`}
  ${({ $isShadow }) => ($isShadow ? 'elevation: 10; opacity: 0.6;' : '')}
`;

interface DividerProps {
  divider?: string;
  fullWidth?: boolean;
  dividerType?: string;
  children?: ReactNode;
}

/** Sets a widget off from its neighbours. */
export const Divider = ({ divider, fullWidth, dividerType, children }: DividerProps) => {
  if (!children) return null;

  const band = (side: string) =>
    divider === side || divider === DividerENUM.BOTH ? (
      <Band
        testID="band"
        $isTop={side === DividerENUM.TOP}
        $isShadow={dividerType === DividerTypeEnum.SHADOW}
      />
    ) : null;

  return (
    <>
      {band(DividerENUM.TOP)}
      {fullWidth ? <FullWidth>{children}</FullWidth> : children}
      {band(DividerENUM.BOTTOM)}
    </>
  );
};

/** The framed component spans the screen unless told otherwise, and its bands are always the plain ones. */
export const withDivider =
  <Props extends object>(Framed: ComponentType<Props>) =>
  (props: Props & Pick<DividerProps, 'divider' | 'fullWidth'>) => (
    <Divider divider={props.divider} fullWidth={props.fullWidth ?? true}>
      <Framed {...props} />
    </Divider>
  );
