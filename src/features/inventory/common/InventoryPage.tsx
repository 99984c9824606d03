import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Spacing } from '../../../uikit/tokens/Spacing';

interface InventoryPageProps {
  title: string;
  /** Without it the arrow steps back. */
  onBackPress?: () => void;
  rightComponent?: ReactNode;
  children?: ReactNode;
}

/** An inventory screen: a bar with a back arrow and no cross, over the light page. */
export const InventoryPage = ({ children, ...bar }: InventoryPageProps) => (
  <Page>
    <RootAppBar hideClose {...bar} />
    {children}
  </Page>
);

export const Padded = styled.View`
  padding: ${Spacing.S16}px;
`;

/** The room that a `FooterButton`, which lies over the page, needs beneath the content. */
export const FooterRoom = styled.View`
  height: ${Spacing.S56}px;
`;
