import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { checkUserPermission } from '../../../../routing/checkUserPermission';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { successToStatus } from '../../../../utils/object';
import { readFlag } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { OTPVerification } from '../../../merchantPasscode/shared/OTPVerification';
import { merchantFacts } from '../../merchantFacts';
import type { Consent } from '../consentByPasscode';
import { acknowledgeConsent, askForConsent } from '../consentByPasscode';
import type { KycDocumentListParams } from '../documents/KycDocumentListProvider';
import { KycDocumentList } from '../documents/MerchantKycDoclist';
import { POB_COLLECTED } from '../successPages';
import { screenFieldsOf } from '../useKycScreenEvents';

const { POB_SELF_DECLARATION_ALERT: ALERT, POB_SELF_DECLARATION_OPTION } = AppConstants;

const SELF_DECLARATION: Consent = {
  source: 'NO_POB_KYC_CONSENT',
  profileType: AppConstants.NO_POB_ACQUIRER,
  consentDoc: AppConstants.POB_SELF_DECLARATION,
};

/** Records, by the merchant's passcode, that there is no proof of business. */
class SelfDeclarationProvider {
  readonly state = new ViewState({ noPOBKYCEnabled: false });
  readonly merchant = merchantFacts();

  constructor(readonly life: ScreenLife) {}

  readonly toggle = (): void => this.state.update({ noPOBKYCEnabled: !this.state.value.noPOBKYCEnabled });

  readonly processForMerchantConsent = (): void =>
    askAgent(
      {
        heading: ALERT.TITLE,
        primaryMsg: ALERT.MESSAGE,
        primaryBtnTxt: ALERT.SECONDARY_CTA,
        onPrimaryBtnClick: this.toggle,
        secondaryBtnTxt: ALERT.PRIMARY_CTA,
        onSecondaryBtnClick: () => askForConsent(this.life, this.merchant, SELF_DECLARATION),
      },
      this.life,
    );

  readonly onPasscodeVerified = () =>
    acknowledgeConsent(this.merchant, SELF_DECLARATION, (success, error) => {
      if (success) followUp(this.life, () => NavigationHelper.openAnew(ROUTERS.SuccessPOB), POB_COLLECTED);
      postBulkEvent(AnalyticsEvents.NO_POB_KYC_CONSENT, {
        ...screenFieldsOf(this.merchant),
        consent: successToStatus(success),
        error: success ? '' : getErrorMsg(error),
      });
    });
}

const Box = styled(OpacityTouchable)<{ $isTicked: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  margin: ${Spacing.S8}px ${Spacing.S16}px;
  padding: ${Spacing.S12}px;
  border-radius: ${Spacing.S8}px;
  border-width: 1px;
  border-color: ${({ $isTicked }) => ($isTicked ? Color.Main.primary : Color.Background.mediumLite)};
  background-color: ${({ $isTicked }) => ($isTicked ? Color.Tag.bgSuccess : Color.Background.mediumLite)};
`;

const Caption = styled(Body.M().Bold)`
  flex: 1;
`;

const SelfDeclarationOption = ({ isTicked, onToggle }: { isTicked: boolean; onToggle: () => void }) => {
  const { main, separator } = useThemeInComp().theme.color;
  return (
    <Box accessibilityRole="checkbox" aria-checked={isTicked} $isTicked={isTicked} onPress={onToggle}>
      <Caption>{POB_SELF_DECLARATION_OPTION}</Caption>
      <SvgIcon
        svg={isTicked ? IconRegistry.CheckBoxChecked : IconRegistry.CheckboxUnchecked}
        fill={isTicked ? main.primary : separator.medium}
        width={24}
        height={24}
      />
    </Box>
  );
};

const withPobNoDeclarationForm = (List: typeof KycDocumentList) => (params: KycDocumentListParams) => {
  const provider = useDataProvider((life) => new SelfDeclarationProvider(life));
  const { noPOBKYCEnabled } = useObservable(provider.state);
  const { pobSelfDeclarationConsent } = provider.merchant;
  const isOffered =
    readFlag(params, 'isPoBFlow') &&
    !pobSelfDeclarationConsent &&
    checkUserPermission(AppConstants.USER_PERMISSIONS.NO_POB_SELF_DECLARATION_ACCESS);
  return (
    <>
      <List
        params={params}
        noPOBKYCEnabled={noPOBKYCEnabled}
        processForMerchantConsent={provider.processForMerchantConsent}
        renderNoPOBConsent={() =>
          isOffered && <SelfDeclarationOption isTicked={noPOBKYCEnabled} onToggle={provider.toggle} />
        }
      />
      <OTPVerification
        life={provider.life}
        profileType={SELF_DECLARATION.profileType}
        onSuccess={provider.onPasscodeVerified}
      />
    </>
  );
};

export const PoBCollectionDocList = withPobNoDeclarationForm(KycDocumentList);
