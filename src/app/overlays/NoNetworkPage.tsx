/*
 * Draws the full-screen notice shown while there is no connection. It keeps no state: its parent
 * mounts it when the connection goes and removes it when it returns, and the one button only calls
 * the handler it was given. Being a modal, it lies above the app's screens without changing the
 * navigation beneath.
 */
import { Modal } from 'react-native';
import styled from 'styled-components/native';
import { Illustration } from '../../components/images/Illustration';
import { Page } from '../../components/layout/Page';
import { AppConstants } from '../../constants/AppConstants';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../uikit/buttons/Button';
import { WindowFrame } from '../../uikit/layout/WindowFrame';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { WifiOff } from './WifiOff';

/**
 * Takes the space left below the bar, so the picture, texts and button sit in the middle of it.
 */
const Content = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${Spacing.S24}px;
`;

/**
 * The height is fixed while the width stretches, so the texts keep their place whether the picture
 * or the drawing is shown.
 */
const Picture = styled(Illustration)`
  align-self: stretch;
  height: ${({ theme }) => theme.n200}px;
  margin-bottom: ${Spacing.S24}px;
`;

const Header = styled(Body.XL().Bold)`
  color: ${Color.Text.placeholder};
  text-align: center;
  padding-bottom: ${Spacing.S6}px;
`;

const Line = styled(Body.M().Regular)`
  text-align: center;
  padding-bottom: ${Spacing.S4}px;
`;

const RefreshButton = styled(Button)`
  margin-top: ${Spacing.S24}px;
  align-self: stretch;
`;

const { PAGE_HEADER, HEADER_TEXT, TEXT_LINE1, TEXT_LINE2, REFRESH_BUTTON } = AppConstants.NO_NETWORK_FOUND;

/**
 * On Android the back button calls onRequestClose; the empty handler makes it do nothing, so the
 * page leaves only when its parent removes it.
 */
export const NoNetworkPage = ({ onRefresh }: { onRefresh: () => void }) => (
  <Modal animationType="slide" onRequestClose={() => {}}>
    <WindowFrame barColor={Color.Main.primary}>
      <Page>
        {/* A step back would leave the screen beneath unseen, with what the agent has typed there. */}
        <RootAppBar title={PAGE_HEADER} hideBackButton hideClose />
        <Content>
          {/* Without a connection the picture shows only when the phone still has it. */}
          <Picture url={AppConstants.IMAGE_URL.NO_WIFI} drawing={WifiOff} />
          <Header>{HEADER_TEXT}</Header>
          <Line>{TEXT_LINE1}</Line>
          <Line>{TEXT_LINE2}</Line>
          <RefreshButton text={REFRESH_BUTTON} type={ButtonTypes.primary} onPress={onRefresh} />
        </Content>
      </Page>
    </WindowFrame>
  </Modal>
);
