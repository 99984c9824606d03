import styled from 'styled-components/native';
import { Page } from '../../components/layout/Page';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { Body } from '../../uikit/text/textStyles';
import { Spacing } from '../../uikit/tokens/Spacing';

interface Props {
  route?: { name: string };
  /** The tab that the page stands in, where a tab set shows no bar of its own. */
  tab?: string;
}

const Message = styled(Body.M().Regular)`
  padding: ${Spacing.S16}px;
`;

const PlaceholderBar = ({ route, tab }: Props) => (
  <RootAppBar title={typeof tab === 'string' ? tab : route?.name} hideClose />
);

const PlaceholderTab = () => (
  <Page>
    <Message>This page is not available yet.</Message>
  </Page>
);

/** Stands on the routes whose screens are still to come, so that every navigation works. */
export const PlaceholderScreen = (props: Props) => (
  <>
    <PlaceholderBar {...props} />
    <PlaceholderTab />
  </>
);
