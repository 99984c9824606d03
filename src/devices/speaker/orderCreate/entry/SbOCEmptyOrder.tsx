/*
 * Tells the agent that the scanned store has no order to fulfil and asks for the merchant to place
 * one. On opening, the provider loads the store's name and locality and, independently, the
 * setting that permits a bypass; both land in one view state that the page observes. If the bypass
 * is permitted, a countdown runs before its link appears, and the link moves the flow on through
 * the controller. Otherwise the same sentence stays as plain text.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { Page } from '../../../../components/layout/Page';
import { SpacingStack } from '../../../../components/layout/SpacingStack';
import { Content, Headline } from '../../../../components/steps/outcomeStyles';
import { TQConfig } from '../../../../config/families/TQConfig';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { AppInfo } from '../../../../host/AppInfo';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { KefImage } from '../../../../uikit/images/KefImage';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import {
  H12GreyText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H16PrimaryBoldText,
  H16WhiteBoldText,
} from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { getObjectValue } from '../../../../utils/object';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { BusyOverlay } from '../../../shared/BusyOverlay';
import { useBackgroundTimer } from '../../../shared/useBackgroundTimer';
import { TQ_ORDER_CREATE_STEPS } from '../../core/FlowToActionMap';
import { readOrderStore } from '../../core/storeOf';
import { TQ_EMPTY_ORDER_IMG } from '../../shared/constants/SbFlowImages';
import {
  ASK_MERCHANT_TO_ORDER_TONQUIL_FROM,
  ASK_THEM_TO_INSTALL_APP_IF_THEY_DONT_HAVE_IT,
  MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT,
  NO_ORDERS_TO_FULFILL,
  SECS,
  ZORVANE_FOR_BUSINESS_APP,
} from '../../shared/constants/SbFlowTexts';
import { SbOCDataProvider } from '../SbOCDataProvider';

/**
 * The radius is half the minimum size, so the badge is a circle of 56 as long as the two letters
 * fit, and widens into a pill with larger text.
 */
const Badge = styled.View`
  min-width: 56px;
  min-height: 56px;
  align-items: center;
  justify-content: center;
  border-radius: 28px;
  background-color: ${Color.Main.primary};
`;

const Paragraph = styled(H14PrimaryText)`
  text-align: center;
`;

/**
 * Used both during the countdown and when no bypass is offered, so the sentence looks disabled in
 * either case.
 */
const Waiting = styled(H14GreyText)`
  text-align: center;
  color: ${Color.Text.disabled};
`;

const LinkBox = styled(OpacityTouchable)`
  padding: 8px 12px;
  border-radius: 8px;
  background-color: ${Color.Background.primaryTint};
`;

const Link = styled(H14PrimaryBoldText)`
  text-align: center;
  color: ${Color.Main.secondary};
`;

const Frame = styled.View`
  overflow: hidden;
  border-width: 1px;
  border-radius: 12px;
  border-color: ${Color.Separator.medium};
`;

const Illustration = KefImage``;

export class SbOCEmptyOrderDataProviderImpl extends SbOCDataProvider {
  /**
   * `offersBypass` starts as false, so the link stays away until the setting has been read. The
   * empty names let the page render before the store details arrive.
   */
  readonly state = new ViewState({ isLoading: false, storeName: '', locality: '', offersBypass: false });

  /** The page serves without them. */
  readonly loadStoreDetails = () =>
    this.state.oneAtATime('isLoading', async () => {
      // Without a successful answer the names stay empty, and the page shows a blank badge but
      // keeps its instructions and buttons.
      const answer = await this.fetchMerchantDetails(this.merchantId, this.storeId);
      if (answer?.success) this.state.update(readOrderStore(answer.data, this.storeId));
    });

  /**
   * The switch turns the bypass off, so its sense is reversed here. The strict comparison demands
   * an explicit false: true, a missing key or a missing config all keep the bypass hidden, and so
   * does a failed read, because the update is then not reached.
   */
  readonly readKillSwitch = async (): Promise<void> => {
    const config = await TQConfig.clazz.getInstance().getConfig();
    this.state.update({
      offersBypass: getObjectValue(config, 'SbMappingConfig.killSwitchOrderByPassFlow') === false,
    });
  };
}

/** Makes the agent wait, so that the merchant is asked to order first. */
const BypassLink = ({ onFollow }: { onFollow: () => void }) => {
  // The time is in milliseconds: 6 seconds in the stage environment, 60 elsewhere. The component
  // is mounted once the bypass is known to be offered, so the wait doesn't begin while the setting
  // is still being read.
  const { timeRemaining } = useBackgroundTimer(AppInfo.ENV === 'stage' ? 6000 : 60000);
  // The remaining time is divided by 1000 for display, so 60000 reads as 60. The pattern is
  // escaped to match the literal placeholder `${sec}` in the text, and replaces its first
  // occurrence. At zero the same sentence turns into a pressable link.
  return timeRemaining > 0 ? (
    <SpacingStack space={4} centerContent>
      <Waiting>{MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT}</Waiting>
      <H14GreyText>{SECS.replace(/\$\{sec\}/, String(timeRemaining / 1000))}</H14GreyText>
    </SpacingStack>
  ) : (
    <LinkBox onPress={onFollow}>
      <Link>{MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT}</Link>
    </LinkBox>
  );
};

/** The scanned store has no order to fulfil. */
export const SbOCEmptyOrder = () => {
  const provider = useDataProvider((life) => new SbOCEmptyOrderDataProviderImpl(life));
  const { isLoading, storeName, locality, offersBypass } = useObservable(provider.state);
  const { theme } = useThemeInComp();
  // Shared by the app bar and the system back button, so both leave through the controller in the
  // same way.
  const goBack = () => provider.controller.navigateParentScreen();
  useScreenTransition(provider.screenFields(ROUTERS.SbOCEmptyOrder));
  useOnTopBackHandler(goBack);
  // The two loads don't wait for each other. This one raises the busy overlay through `isLoading`,
  // while the reading of the switch goes unseen.
  useOnOpen(provider.loadStoreDetails);
  useOnOpen(provider.readKillSwitch);

  // The badge takes the first two characters of the name in upper case: 'corner shop' gives 'CO',
  // and an empty name gives an empty badge.
  return (
    <Page>
      <RootAppBar hideClose onBackPress={goBack} />
      <Content>
        <SpacingStack space={4} centerContent>
          <Badge>
            <H16WhiteBoldText>{storeName.slice(0, 2).toUpperCase()}</H16WhiteBoldText>
          </Badge>
          <H16PrimaryBoldText>{storeName}</H16PrimaryBoldText>
          <H12GreyText>{locality}</H12GreyText>
        </SpacingStack>
        <SpacingStack space={8} centerContent>
          <SvgIcon svg={IconRegistry.Warning} width={43} height={43} fill={theme.color.tag.alert} />
          <Headline role="heading">{NO_ORDERS_TO_FULFILL}</Headline>
          <Paragraph>
            <H14PrimaryBoldText>{`${ASK_MERCHANT_TO_ORDER_TONQUIL_FROM}${ZORVANE_FOR_BUSINESS_APP}`}</H14PrimaryBoldText>
            {ASK_THEM_TO_INSTALL_APP_IF_THEY_DONT_HAVE_IT}
          </Paragraph>
        </SpacingStack>
        {offersBypass ? (
          <BypassLink
            onFollow={() => provider.controller.handlesFlowNextStep(TQ_ORDER_CREATE_STEPS.SbOCEmptyOrder)}
          />
        ) : (
          <Waiting>{MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT}</Waiting>
        )}
        <Frame>
          <Illustration source={{ uri: TQ_EMPTY_ORDER_IMG }} width={178} height={247} />
        </Frame>
      </Content>
      <BusyOverlay isBusy={isLoading} />
    </Page>
  );
};
