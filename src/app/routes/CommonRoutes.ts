/*
 * Builds one list of scene records, each joining a route name to a function that gives its screen,
 * and hands it to SceneGroup. Wrappers and options around a record say what is special about the
 * route: a passcode before it, no swipe, a route it leads to, or params that are reserved. The
 * store and task scenes come from functions of their own and are spread into the end of the same
 * list.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { AddAddressDetails } from '../../features/onboarding/address/AddAddressDetails';
import {
  withAddressForm,
  withBrandImages,
  withCompetitionQR,
  withStoreQR,
} from '../../features/onboarding/addStore/addStoreSteps';
import { AddAccountDetails } from '../../features/onboarding/bank/account/AddAccountDetails';
import { LinkingBank } from '../../features/onboarding/bank/linking/LinkingBank';
import { SMSLinking } from '../../features/onboarding/bank/sms/SMSLinking';
import { AddMerchantDetails } from '../../features/onboarding/businessDetails/AddMerchantDetails';
import { Doclist } from '../../features/onboarding/imageType/Doclist';
import { ConfirmMissedCall } from '../../features/onboarding/missedCall/ConfirmMissedCall';
import { PendingOnboarding } from '../../features/onboarding/pending/PendingOnboarding';
import { ReviewDetails } from '../../features/onboarding/review/ReviewDetails';
import { AddQRPOS } from '../../features/qrKyc/addQr/AddQRPOS';
import { Branding } from '../../features/qrKyc/branding/Branding';
import { CompetitionQR } from '../../features/qrKyc/competition/CompetitionQR';
import { AddPOADetails } from '../../features/qrKyc/kyc/addressProof/AddPOADetails';
import { PoBCollectionDocList } from '../../features/qrKyc/kyc/businessProof/PoBCollectionDocList';
import { PoBDocCollection } from '../../features/qrKyc/kyc/businessProof/PoBDocCollection';
import { BusinessTypeList } from '../../features/qrKyc/kyc/businessType/BusinessTypeList';
import { MerchantKycDoclist } from '../../features/qrKyc/kyc/documents/MerchantKycDoclist';
import { MerchantKycImagelist } from '../../features/qrKyc/kyc/documents/MerchantKycImagelist';
import { KYCHistoryList } from '../../features/qrKyc/kyc/history/KYCHistoryList';
import { AddKycDetails } from '../../features/qrKyc/kyc/kycNumber/AddKycDetails';
import { AgentActivityMap } from '../../features/sectors/activity/AgentActivityMap';
import { SectorDetail } from '../../features/sectors/detail/SectorDetail';
import { SectorDicoverySearch } from '../../features/sectors/discovery/SectorDicoverySearch';
import { SectorPerformance } from '../../features/sectors/lists/SectorPerformance';
import { SectorSearch } from '../../features/sectors/lists/SectorSearch';
import { SectorReport } from '../../features/sectors/report/SectorReport';
import { StoreReview } from '../../features/storeImages/review/StoreReview';
import { FseDetails } from '../../features/team/agentDetails/FseDetails';
import { AllAgentsList } from '../../features/team/allAgents/AllAgentsList';
import { BdeMerchantList } from '../../features/team/merchants/BdeMerchantList';
import { ScorecardScreen } from '../../features/team/scorecard/ScorecardScreen';
import type { SceneRecord, ScreenComponent } from '../../navigation/routeRecords';
import { behindPasscode, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';
import { AddressUpdateSuccess } from '../../screens/common/addressUpdate/AddressUpdateSuccess';
import { HelpFaqContainer } from '../../screens/common/help/HelpFaqContainer';
import { HelpOptions } from '../../screens/common/help/HelpOptions';
import { PersistentNotificationContainer } from '../../screens/common/inbox/PersistentNotificationContainer';
import { SosContainer } from '../../screens/common/sos/SosContainer';
import { TurnmossSurveyContainer } from '../../screens/common/survey/TurnmossSurveyContainer';
import { ViewTicketsContainer } from '../../screens/common/tickets/ViewTicketsContainer';
import { WebViewContainer } from '../../screens/common/webView/WebViewContainer';
import { UserKycContainer } from '../../screens/dashboard/kyc/UserKycContainer';
import { DashboardLanding } from '../../screens/dashboard/landing/DashboardLanding';
import { LoginScreen } from '../../screens/login/LoginScreen';
import { VerifyOtp } from '../../screens/login/VerifyOtp';
import { SplashScreen } from '../../screens/splash/SplashScreen';
import { EditImagesTabs } from './EditImagesTabs';
import { storeScenes } from './storeScenes';
import { taskScenes } from './taskScenes';

/** Changes whichever merchant is current, and the passcode is asked for before it. A link can make any one current. */
const afterPasscode = (name: string, getScreen: () => ScreenComponent): SceneRecord =>
  behindPasscode(scene(name, getScreen, { leadsTo: ROUTERS.ZubDashboard }));

/** Dashboard, start and sign-in, and the screens of the older merchant, store, sector, task and help features. */
export class CommonRoutes extends SceneGroup {
  /**
   * Two forms of passcode protection are used here. afterPasscode adds the dashboard as leadsTo,
   * so AddAddress gets both the passcode and that route. LinkingBank, AddMerchant, SMSLinking,
   * CompetitionQR and ConfirmMissedCall use behindPasscode directly and have no leadsTo. Swapping
   * one form for the other therefore changes more than the passcode. The wrappers take a scene
   * record and give one back, which is why withoutSwipe can stand inside the passcode wrapper, as
   * for LinkingBank, or outside it, as for AddStoreDetails.
   */
  constructor() {
    // Four components serve two routes each: AddAddressDetails, Branding, AddQRPOS and
    // CompetitionQR stand alone and again, wrapped, as steps of adding a store. A change to one of
    // them reaches both routes. The wrapping happens inside the function, so it takes place when
    // the screen is asked for and not while this list is built. A reserved param can be a path
    // into a nested object, as 'userInfo.name' is. PendingOnboarding is registered by a plain
    // string, so a search through ROUTERS does not find it.
    super([
      scene(ROUTERS.ZubDashboard, () => DashboardLanding),
      scene(ROUTERS.SplashScreen, () => SplashScreen, { leadsTo: ROUTERS.ZubDashboard }),
      scene(ROUTERS.Login, () => LoginScreen),
      scene(ROUTERS.LoginVerifyOtp, () => VerifyOtp, { leadsTo: ROUTERS.Login }),
      afterPasscode(ROUTERS.AddQRPOS, () => AddQRPOS),
      afterPasscode(ROUTERS.Branding, () => Branding),
      afterPasscode(ROUTERS.EditImages, () => EditImagesTabs),
      behindPasscode(withoutSwipe(scene(ROUTERS.LinkingBank, () => LinkingBank))),
      scene(ROUTERS.ReviewDetails, () => ReviewDetails),
      afterPasscode(ROUTERS.AddAddress, () => AddAddressDetails),
      // Outside the hub's review the form is a new merchant's.
      behindPasscode(
        scene(ROUTERS.AddMerchant, () => AddMerchantDetails, { reservedParams: ['isAssistedReview'] }),
      ),
      behindPasscode(scene(ROUTERS.SMSLinking, () => SMSLinking)),
      scene(ROUTERS.StoreReview, () => StoreReview, { leadsTo: ROUTERS.ZubDashboard }),
      behindPasscode(scene(ROUTERS.CompetitionQR, () => CompetitionQR)),
      afterPasscode(ROUTERS.AddAccountDetails, () => AddAccountDetails),
      scene(ROUTERS.SectorDetail, () => SectorDetail),
      scene(ROUTERS.SectorPerformance, () => SectorPerformance),
      scene(ROUTERS.SectorSearch, () => SectorSearch),
      scene(ROUTERS.BdeMerchantList, () => BdeMerchantList),
      afterPasscode(ROUTERS.BrandingDocList, () => Doclist),
      scene(ROUTERS.SectorReport, () => SectorReport),
      scene(ROUTERS.WebView, () => WebViewContainer),
      withoutSwipe(afterPasscode(ROUTERS.AddStoreDetails, () => withAddressForm(AddAddressDetails))),
      afterPasscode(ROUTERS.AddStoreBrandImage, () => withBrandImages(Branding)),
      afterPasscode(ROUTERS.AddStoreQR, () => withStoreQR(AddQRPOS)),
      afterPasscode(ROUTERS.AddStoreCompetitionQR, () => withCompetitionQR(CompetitionQR)),
      afterPasscode(ROUTERS.KYCHistoryList, () => KYCHistoryList),
      afterPasscode(ROUTERS.AddKycDetails, () => AddKycDetails),
      afterPasscode(ROUTERS.AddPOADetails, () => AddPOADetails),
      afterPasscode(ROUTERS.BusinessTypeList, () => BusinessTypeList),
      afterPasscode(ROUTERS.MerchantKycImagelist, () => MerchantKycImagelist),
      afterPasscode(ROUTERS.MerchantKycDoclist, () => MerchantKycDoclist),
      afterPasscode(ROUTERS.PoBDocCollection, () => PoBDocCollection),
      afterPasscode(ROUTERS.PoBCollectionDocList, () => PoBCollectionDocList),
      scene(ROUTERS.HelpDesk, () => HelpFaqContainer, { reservedParams: ['title'] }),
      scene(ROUTERS.HelpOptions, () => HelpOptions),
      scene(ROUTERS.ViewTickets, () => ViewTicketsContainer),
      scene(ROUTERS.AgentActivityMap, () => AgentActivityMap, {
        reservedParams: ['name'],
        replacesParams: true,
      }),
      scene(ROUTERS.TurnmossSurvey, () => TurnmossSurveyContainer),
      scene(ROUTERS.AllAgentsList, () => AllAgentsList, {
        reservedParams: ['durationText', 'viewerId', 'viewerRole'],
      }),
      scene('PendingOnboarding', () => PendingOnboarding),
      behindPasscode(scene(ROUTERS.ConfirmMissedCall, () => ConfirmMissedCall)),
      scene(ROUTERS.FseDetails, () => FseDetails, { reservedParams: ['userInfo.name'] }),
      scene(ROUTERS.ScorecardScreen, () => ScorecardScreen),
      scene(ROUTERS.SectorDicoverySearch, () => SectorDicoverySearch),
      // Agents prove their own identity, nobody else's.
      scene(ROUTERS.UserKycContainer, () => UserKycContainer, { reservedParams: ['userProfile'] }),
      scene(ROUTERS.Sos, () => SosContainer),
      scene(ROUTERS.AddressUpdateSuccess, () => AddressUpdateSuccess, { leadsTo: ROUTERS.ZubDashboard }),
      scene(ROUTERS.PersistentNotification, () => PersistentNotificationContainer),
      ...storeScenes(),
      ...taskScenes(),
    ]);
  }
}
