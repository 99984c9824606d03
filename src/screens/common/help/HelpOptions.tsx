/*
 * Shows a menu whose rows come from remote settings, with a logout button below it. The settings
 * are read once per visit, and pressing a row pushes the route that its entry names. Entries stay
 * `unknown` throughout and are read field by field, since their shape is set outside the app.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { zubLogout } from '../../../session/SessionActions';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../utils/read';

const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  min-height: 56px;
  padding: ${Spacing.S16}px;
`;

const RowTitle = styled(Body.L().Bold)`
  flex: 1;
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${Color.Separator.medium};
`;

const Footer = styled.View`
  min-height: ${Spacing.S72}px;
  align-items: center;
  justify-content: center;
`;

const Logout = styled(DebouncedTouchable)`
  padding: ${Spacing.S12}px ${Spacing.S24}px;
`;

const LogoutText = styled(Body.L().Bold)`
  color: ${Color.Text.secondary};
`;

/**
 * A missing setting, or anything else that is not an array, gives an empty list, so the screen
 * still opens and offers the logout.
 */
const readOptions = (): unknown[] => {
  const options = getGeneralConfigValue(GeneralConfigKeys.HELP_OPTION_LIST);
  return Array.isArray(options) ? options : [];
};

/**
 * The entry decides the target: one with route "WebView" and title "Training Resources" pushes
 * "WebView" with that title, its `uri` and this screen as the parent. The same title then goes
 * into the event.
 */
const openOption = (option: unknown): void => {
  const title = readText(option, 'title');
  NavigationHelper.push(readText(option, 'route'), {
    uri: readText(option, 'uri'),
    title,
    parentScreen: ROUTERS.HelpOptions,
  });
  postBulkEvent(AnalyticsEvents.HELP_OPTION_SCREEN, { helpOption: title });
};

/** The ways to help, as the remote settings list them, and the way out of the app. */
export const HelpOptions = () => {
  // The function is passed, not called, so React runs it for the initial state only, and the rows
  // keep their identity through the renders that logging out causes.
  const [options] = useState(readOptions);
  const [isLoggingOut, setLoggingOut] = useState(false);
  // Posted on mount without `helpOption`; `openOption` posts the same event with it, so that field
  // tells a choice from a visit.
  useEffect(() => postBulkEvent(AnalyticsEvents.HELP_OPTION_SCREEN), []);
  useBackHandler();

  // The flag swaps the button for a spinner, which leaves nothing to press for a second logout
  // while the first is out.
  const logout = () => {
    setLoggingOut(true);
    // `finally` runs on success and on failure alike, so the button comes back and a failed logout
    // can be tried again.
    void zubLogout().finally(() => setLoggingOut(false));
  };
  return (
    <Page>
      <RootAppBar title="Help Options" hideClose />
      <GenericList
        data={options}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <Row onPress={() => openOption(item)}>
            <RowTitle>{readText(item, 'title')}</RowTitle>
            <SvgIcon svg={IconRegistry.ArrowRight} width={12} height={16} />
          </Row>
        )}
      />
      <Footer>
        {isLoggingOut ? (
          <ActivityIndicator size="small" aria-label="Loading" />
        ) : (
          <Logout onPress={logout}>
            <LogoutText>Logout</LogoutText>
          </Logout>
        )}
      </Footer>
    </Page>
  );
};
