import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../components/hooks/useBackHandler';
import { Page } from '../../components/layout/Page';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { Color } from '../../uikit/tokens/Color';

const GreyPage = styled(Page)`
  background-color: ${Color.Background.mediumLite};
`;

interface SubPageProps {
  title: string;
  /** A grey ground, for a page of cards. */
  hasCards?: boolean;
  children: ReactNode;
}

/** The frame of a page that only shows something of a store: arrow and back key step back. */
export const SubPage = ({ title, hasCards = false, children }: SubPageProps) => {
  useOnTopBackHandler();
  const Ground = hasCards ? GreyPage : Page;
  return (
    <Ground>
      <RootAppBar title={title} hideClose />
      {children}
    </Ground>
  );
};
