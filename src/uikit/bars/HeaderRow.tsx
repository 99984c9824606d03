import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { FlexRowAlignCenter } from '../layout/FlexLayouts';
import type { ColorToken } from '../theme/useThemeInComp';
import { Spacing } from '../tokens/Spacing';
import { AppBar } from './AppBar';

export interface HeaderRowProps {
  backgroundColor?: string | ColorToken;
  /** Nothing where the screen hides its back arrow. */
  backButton: ReactNode;
  leftComponent: ReactNode;
  title: ReactNode;
  rightComponent: ReactNode;
  /** The bar's own button at the far right. */
  endButton: ReactNode;
  children?: ReactNode;
}

const BackSlot = styled.View<{ $isAlone: boolean }>`
  margin-right: ${({ $isAlone, theme }) => ($isAlone ? theme.n12 : theme.n8)}px;
`;

const LeftContent = styled(FlexRowAlignCenter)`
  margin-right: ${Spacing.S12}px;
  gap: ${Spacing.S8}px;
`;

const RightContent = styled(FlexRowAlignCenter)`
  margin-left: ${Spacing.S8}px;
  gap: ${Spacing.S8}px;
`;

const EndSlot = styled.View`
  margin-left: ${Spacing.S8}px;
`;

/** An app bar filled with what headers have in common, at their common distances. */
export const HeaderRow = ({
  backgroundColor,
  backButton,
  leftComponent,
  title,
  rightComponent,
  endButton,
  children,
}: HeaderRowProps) => (
  <AppBar
    backgroundColor={backgroundColor}
    leftComponent={
      <FlexRowAlignCenter>
        {backButton ? <BackSlot $isAlone={!leftComponent}>{backButton}</BackSlot> : null}
        {leftComponent ? <LeftContent>{leftComponent}</LeftContent> : null}
      </FlexRowAlignCenter>
    }
    titleComponent={title}
    rightComponent={
      <FlexRowAlignCenter>
        <RightContent>{rightComponent}</RightContent>
        {endButton ? <EndSlot>{endButton}</EndSlot> : null}
        {children}
      </FlexRowAlignCenter>
    }
  />
);
