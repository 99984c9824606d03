import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Color } from '../../../uikit/tokens/Color';

const Ground = styled.View`
  flex: 1;
  background-color: ${Color.Separator.lite};
`;

interface HeaderFooterWrapperProps {
  headerTitle: string;
  /** For the arrow; the back key is the screen's own matter. */
  backHandler: () => void;
  children: ReactNode;
}

/** The frame of the service screens that have no button. */
export const HeaderFooterWrapper = ({ headerTitle, backHandler, children }: HeaderFooterWrapperProps) => (
  <Page>
    <RootAppBar title={headerTitle} onBackPress={backHandler} hideClose />
    <Ground>{children}</Ground>
  </Page>
);
