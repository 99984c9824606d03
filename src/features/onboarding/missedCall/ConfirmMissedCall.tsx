/*
 * Asks the agent to have the merchant ring a number, and returns to the onboarding hub afterwards.
 * The wording and the number come from general settings, read anew at each render, with a built-in
 * text behind the wording. The screen keeps no state and sends nothing about the call; both the
 * back arrow and the button lead through the same return.
 */
import styled from 'styled-components/native';
import { Illustration } from '../../../components/images/Illustration';
import { Page } from '../../../components/layout/Page';
import type { GeneralConfigKey } from '../../../config/families/general/GeneralConfigKeys';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { StoreDetailTexts } from '../../store/shared/StoreDetailTexts';
import { Form, FormHeading, FormNote } from '../formParts';
import { returnToHub } from '../shared/leaveOnboarding';

/**
 * The gap spaces the picture, the request and the pill, so none of them needs a margin of its own.
 */
const Card = styled.View`
  align-items: center;
  gap: ${Spacing.S16}px;
  margin-top: ${Spacing.S24}px;
  padding: ${Spacing.S24}px ${Spacing.S16}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

/**
 * The height is fixed, so the card keeps its layout whatever size the picture has.
 */
const Picture = styled(Illustration)`
  width: 100%;
  height: 140px;
`;

const Request = styled(Body.M().Regular)`
  text-align: center;
`;

const Pill = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S24}px;
  border-radius: ${Spacing.S32}px;
  background-color: ${Color.Background.secondaryTint};
`;

const PhoneNumber = Heading.H3().Bold;

/**
 * Turns a missing or non-string setting into '', so the caller's || picks the built-in text for a
 * blanked setting as well. With ?? a blank would be shown as it is.
 */
const textSetting = (key: GeneralConfigKey): string => {
  const value = getGeneralConfigValue(key);
  return typeof value === 'string' ? value : '';
};

/** Shows the number that the merchant has to ring before activation. The service learns of the call by itself. */
export const ConfirmMissedCall = () => {
  const life = useScreenLife();
  // The icon takes its colour as a property, so it is read from the theme here and not in a styled
  // template.
  const { theme } = useThemeInComp();
  // Marking as complete only navigates: the hub reads the merchant again and shows what the
  // service knows by then.
  const markAsComplete = () => returnToHub(life);
  return (
    <Page>
      <RootAppBar title="Confirm Onboarding" hideClose onBackPress={markAsComplete} />
      <Form>
        <FormHeading>{StoreDetailTexts.CONFIRM_ONBOARDING}</FormHeading>
        <FormNote>{StoreDetailTexts.MERCHANT_WILL_BE_VERIFIED}</FormNote>
        <Card>
          <Picture url={AppConstants.IMAGE_URL.IVR_MISSED_CALL} drawing={IconRegistry.Call} />
          <Request>
            {textSetting(GeneralConfigKeys.ZORVANE_BUSINESS_IVR_NOTES) ||
              StoreDetailTexts.REQUEST_THE_MERCHANT}
          </Request>
          <Pill>
            <SvgIcon svg={IconRegistry.Call} fill={theme.color.icon.secondary} />
            <PhoneNumber>{textSetting(GeneralConfigKeys.ZORVANE_BUSINESS_IVR_NUMBER)}</PhoneNumber>
          </Pill>
        </Card>
      </Form>
      <Button submit={markAsComplete}>{StoreDetailTexts.MARK_AS_COMPLETE}</Button>
    </Page>
  );
};
