import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { useAppSelector } from '../../store/storeHooks';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OTPVerification } from '../merchantPasscode/shared/OTPVerification';

/** Scrolls above the screen's submit bar. */
export const Form = styled.ScrollView.attrs(({ theme }) => ({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingHorizontal: theme.n16, paddingBottom: theme.n80 },
}))``;

export const FormRow = styled.View`
  margin-top: ${Spacing.S24}px;
`;

export const FormHeading = styled(Body.XL().Bold).attrs({ role: 'heading' })`
  margin-top: ${Spacing.S16}px;
`;

export const FormNote = styled(Body.M().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

export const NOT_A_DIGIT = /[^\d]/g;

/** The passcode of a merchant under onboarding. The renewal of an expired session shows a modal of its own. */
export const AcquirerPasscode = ({ onSuccess }: { onSuccess: () => void }) => {
  const isAsked = useAppSelector(({ modal }) => modal.openOTP && !modal.openSessionExpired);
  return isAsked ? <OTPVerification profileType={AppConstants.ACQUIRER} onSuccess={onSuccess} /> : null;
};
