/*
 * Counts the speakers mapped to a store and lets the agent start their pickup, mark them
 * unavailable or return to the task. The provider copies the stored task params when it is built,
 * asks for the devices once the screen opens, and publishes count and isLoading through its view
 * state. The screen derives its heading and its buttons from those two values alone. A failed
 * request leaves the screen with an error instead of showing a count.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { Page } from '../../../../components/layout/Page';
import { StepAction } from '../../../../components/steps/StepAction';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1ColumnCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText, H20PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { readList, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { DEVICE_TYPE } from '../../shared/constants/SbFlowConstants';
import {
  DEVICE_FOUND,
  DEVICES_FOUND,
  GO_BACK_BTN,
  MARK_UNAVAILABLE_BTN,
  MARK_UNAVAILABLE_CONFIRMATION_ALERT,
  PICKUP_ALL_DEVICES_MSG,
  PICKUP_All_DEVICES_NAV_TITLE,
  START_PICKUP_BTN,
} from '../../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';
import { SbReverseDataSource } from '../SbReverseNetworkHelper';

export class SbPickupAllMappedDevicesDataProvider extends SbPickupProvider {
  readonly state = new ViewState({ count: 0, isLoading: true });
  /**
   * A shallow copy taken at construction, so the request and the later push carry the same task
   * params even if the store is given others in between.
   */
  private readonly source = { ...this.store.getSourceParams() };

  readonly getAllMappedDevicesForPickup = async (): Promise<void> => {
    const merchantId = readText(this.source, 'merchantId');
    const storeId = readText(this.source, 'storeId');
    this.store.setMerchantId(merchantId);
    this.store.setStoreId(storeId);
    // One page is requested, and the count shown is the length of the list that comes back for it.
    const body = { merchantId, storeId, pageNo: 0, pageSize: 10, deviceTypes: [DEVICE_TYPE.dazezadi] };
    const request = SbReverseDataSource.getAllMappedDevices(body);
    // The results list is demanded, so an answer without one is a failure and not a count of 0,
    // while an empty list is a valid 0. When ask yields nothing, neither branch below runs and the
    // state stays as it was.
    const answer = await this.ask(request, { isBare: true, needsList: 'results' });
    if (answer?.success)
      this.state.update({ count: readList(answer.data, 'results').length, isLoading: false });
    else if (answer)
      this.moves.failTo({}, 'getAllMappedDevicesForPickup=>failure', { body: answer.errorMsg });
  };

  readonly goBackHandler = (): void => this.moves.backTo(undefined, 'goBackHandler');

  readonly startPickup = (): void => {
    // The check for being on top keeps a second quick tap from pushing the pickup twice. The
    // task's params travel on as route params, since the pickup is opened with them.
    if (this.life.isOnTop) this.moves.push(ROUTERS.SbReversePickup, 'onButtonClick', { ...this.source });
  };

  /**
   * Names TaskSteps as the goal, unlike goBackHandler, which names none.
   */
  readonly returnToTask = (): void =>
    this.moves.backTo(ROUTERS.TaskSteps, 'renderBottomButton=>onPress', { flow: PICKUP_SCREENS });

  readonly markUnavailable = (): void =>
    askAgent({
      heading: MARK_UNAVAILABLE_CONFIRMATION_ALERT.TITLE,
      primaryMsg: MARK_UNAVAILABLE_CONFIRMATION_ALERT.MESSAGE,
      primaryBtnTxt: MARK_UNAVAILABLE_CONFIRMATION_ALERT.BTN_PRIMARY,
      secondaryBtnTxt: MARK_UNAVAILABLE_CONFIRMATION_ALERT.BTN_SECONDARY,
      // Just the secondary button gets a handler here, so the primary one leaves the agent on this
      // screen, free to press the button again.
      onSecondaryBtnClick: () =>
        this.moves.push(ROUTERS.SBMarkedUnavailable, 'renderBottomButton=>onSecondaryBtnClick'),
    });
}

/**
 * The suffix 1A is the alpha part of an eight-digit hex colour: 26 of 255, about a tenth. It needs
 * the theme's primary colour to be a six-digit hex text.
 */
const Panel = styled(Flex1ColumnCenter)`
  gap: 16px;
  padding: 16px;
  background-color: ${({ theme }) => `${theme.color.main.primary}1A`};
`;

const Advice = styled(H14GreyText)`
  text-align: center;
`;

/** The speakers of a store whose merchant has not paid. */
export const SbPickupAllMappedDevices = () => {
  const provider = useDataProvider((life) => new SbPickupAllMappedDevicesDataProvider(life));
  const { count, isLoading } = useObservable(provider.state);
  useOnOpen(provider.getAllMappedDevicesForPickup);
  useOnTopBackHandler(provider.goBackHandler);
  useScreenEvents(provider.sourceFields(ROUTERS.SbPickupAllMappedDevices));
  // While loading, count is still 0, so the heading is held back; otherwise it would report no
  // device before the answer is in. With a count of 1 the panel offers the pickup and the bottom
  // button marks unavailable; with 0 the bottom button returns to the task.
  return (
    <Page>
      <RootAppBar title={PICKUP_All_DEVICES_NAV_TITLE} onBackPress={provider.goBackHandler} hideClose />
      <Panel>
        <SvgIcon svg={IconRegistry.SbReverseMapped} width={328} height={184} />
        {isLoading ? null : (
          <H20PrimaryBoldText role="heading">{`${count} ${count > 1 ? DEVICES_FOUND : DEVICE_FOUND}`}</H20PrimaryBoldText>
        )}
        <Advice>{PICKUP_ALL_DEVICES_MSG}</Advice>
        {count > 0 ? (
          <Button type={ButtonTypes.primary} text={START_PICKUP_BTN} onPress={provider.startPickup} />
        ) : null}
      </Panel>
      <StepAction
        text={count > 0 ? MARK_UNAVAILABLE_BTN : GO_BACK_BTN}
        onPress={count > 0 ? provider.markUnavailable : provider.returnToTask}
        isLoading={isLoading}
        staysPressable
      />
    </Page>
  );
};
