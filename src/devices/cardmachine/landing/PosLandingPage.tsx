/*
 * Shows the card-machine landing page, from which the agent starts a sale or, when the
 * configuration allows it, a pickup. Pressing start waits for the card-machine configuration, then
 * either shows an error sheet or stores the opening params as the flow's source and moves to the
 * store scan. The pickup skips that check and goes straight to its own scan. The two share one
 * store, so the source is written at the start of a sale and not when the page opens.
 */
import styled from 'styled-components/native';
import { registeredFields } from '../../../analytics/EventHandler';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { PosConfig } from '../../../config/families/PosConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { showErrorModal } from '../../../routing/showErrorModal';
import { H20PrimaryText } from '../../../uikit/text/TextVariants';
import { getObjectValue } from '../../../utils/object';
import { textSetting } from '../../shared/deviceRequests';
import type { LandingOption } from '../../shared/landing/DeviceLandingPage';
import { DeviceLandingPage } from '../../shared/landing/DeviceLandingPage';
import { metaOf } from '../../shared/useScreenEvents';
import { PosDataProvider } from '../core/PosDataProvider';
import { PosFlowConstants } from '../shared/PosFlowConstants';

const { IMAGE_URL: PICTURES, POS_DEVICE_HEADER, POS_OPTIONS, POS_WORK_FLOWS } = PosFlowConstants;

export class PosLandingPageDataProvider extends PosDataProvider {
  /** A pickup may have been looked into meanwhile, and have left its own source in the store. */
  async onStartPosRegistration(params: object | undefined): Promise<void> {
    // Read at each press. A missing or false `isPosSaleAllowed` blocks the sale and brings up the
    // sheet with the configured text.
    const isPosSaleAllowed = getObjectValue(
      await PosConfig.clazz.getInstance().getConfig(),
      'isPosSaleAllowed',
    );
    // The agent may have left while the configuration was loading; without this check the sheet or
    // the scan would open over another screen.
    if (!this.life.isOnTop) return;
    if (!isPosSaleAllowed) {
      const body = textSetting(GeneralConfigKeys.POS_SALE_BLOCKED_TEXT);
      return showErrorModal(this.life, { heading: POS_DEVICE_HEADER, body });
    }
    // Must come before the scan opens, since later steps read the source from the store. Undefined
    // params are stored as an empty object, which makes `homeRoute` fall back to this page.
    this.setSourceParams(params);
    postBulkEvent(AnalyticsEvents.POS_START_NEW_DEPLOYMENT, registeredFields(params));
    NavigationHelper.push(ROUTERS.PosScanStoreQR);
  }

  /**
   * Yields an empty list when the setting is off, so the page gets no pickup entry. The press goes
   * through `open`, which ignores it unless this screen is on top.
   */
  options(): LandingOption[] {
    const onPress = () => this.open(ROUTERS.PosCancelScanQR, 'onServiceClickListener');
    return getGeneralConfigValue(GeneralConfigKeys.POS_CANCELLATION_ENTRY)
      ? [{ title: POS_OPTIONS.PICK_UP, icon: IconRegistry.PickUp, onPress }]
      : [];
  }
}

const LastWord = styled(H20PrimaryText)`
  font-size: 32px;
  line-height: 40px;
  font-weight: normal;
`;

/** Where the sale and the pickup of a card machine begin. */
export const PosLandingPage = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider(
    (life) => new PosLandingPageDataProvider(life, POS_WORK_FLOWS.POS_REGISTRATION),
  );
  useScreenTransition({ workFlowType: POS_WORK_FLOWS.POS_REGISTRATION, meta: metaOf(params) });
  return (
    <DeviceLandingPage
      title={POS_DEVICE_HEADER}
      picture={PICTURES.POS_IMAGE}
      backgroundPicture={PICTURES.POS_BG}
      heading={
        <>
          {PosFlowConstants.POS_INTRODUCING_TEXT}{' '}
          <LastWord>{PosFlowConstants.POS_INTRODUCING_DEVICE}</LastWord>
        </>
      }
      description={`${PosFlowConstants.POS_INTRODUCING_DESCRIPTION} `}
      startText={PosFlowConstants.GET_STARTED}
      onStart={() => provider.onStartPosRegistration(params)}
      demo={{ uri: textSetting(GeneralConfigKeys.POS_DEMO_LINK), title: PosFlowConstants.POS_DEMO_TEXT }}
      options={provider.options()}
    />
  );
};
