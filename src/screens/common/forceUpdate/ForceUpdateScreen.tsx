/*
 * Fills the page with a notice that the app is outdated and a button that opens the update. The
 * params may replace the title, subtitle and address, and ForceUpdateConstants supplies what they
 * leave out. One address serves both the event posted on mounting and the button, and the back key
 * is swallowed so that it does not lead away from the page.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { openUrl } from '../../../host/linking';
import { showShortToast } from '../../../host/toast';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readText } from '../../../utils/read';
import { ForceUpdateConstants } from './ForceUpdateConstants';

interface ForceUpdateScreenProps {
  title?: string;
  subtitle?: string;
  updateUrl?: string;
  fromHurdle?: boolean;
}

const Page = styled.View`
  flex: 1;
  padding: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

/**
 * With flexGrow the content fills the scroll view, so a short notice is centred, while a long one
 * can still scroll above the button.
 */
const Message = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
})`
  flex: 1;
`;

const Title = styled(Heading.H2().Bold)`
  margin: ${Spacing.S24}px 0 ${Spacing.S8}px;
  text-align: center;
  color: ${Color.Text.dark};
`;

const Subtitle = styled(Body.L().Regular)`
  text-align: center;
  color: ${Color.Text.medium};
`;

/** The host's opener decides which app takes the address; when none does, the agent is told. */
const openUpdate = (url: string) => {
  // A failed opening arrives as a rejected promise. It ends here in a toast, the page stays as it
  // was, and the button can be pressed again.
  openUrl(url).catch(() => showShortToast(AppConstants.SOMETHING_WENT_WRONG));
};

/** Blocks an installed app that is too old: the update is the only way on. */
export const ForceUpdateScreen = (props: ForceUpdateScreenProps) => {
  const { theme } = useThemeInComp();
  // The default makes the event say false, not undefined, when the params leave it out.
  const { fromHurdle = false } = props;
  // An empty link would leave the agent with a button that does nothing.
  const updateUrl = readText(props, 'updateUrl') || ForceUpdateConstants.UPDATE_URL;

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, however often the params are renewed
  useEffect(() => {
    // Runs on mounting only, so it reports the address and fromHurdle of the first render, while
    // the button uses those of the latest one.
    postBulkEvent(AnalyticsEvents.APP_FORCE_UPDATE_MODAL_SHOWN, { url: updateUrl, fromHurdle });
  }, []);

  // Returning true marks the back press as dealt with, so that nothing else acts on it.
  useBackHandler({ customHandler: () => true });

  return (
    <Page>
      <Message>
        <SvgIcon svg={IconRegistry.Error} width={theme.n120} height={theme.n120} />
        <Title role="heading">{readText(props, 'title', ForceUpdateConstants.FORCE_UPDATE_TITLE_TEXT)}</Title>
        <Subtitle>{readText(props, 'subtitle', ForceUpdateConstants.FORCE_UPDATE_SUBTITLE_TEXT)}</Subtitle>
      </Message>
      <Button
        type={ButtonTypes.primary}
        text={ForceUpdateConstants.UPDATE_NOW}
        textStyle={{ fontSize: theme.n16 }}
        width="100%"
        onPress={() => openUpdate(updateUrl)}
      />
    </Page>
  );
};
