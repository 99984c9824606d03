import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { StepSuccess } from '../../shared/steps/successSteps';

const PAUSE_MS = 2000;

/** Tells that the merchant's code was right, and moves on. Beneath it lies the spent code, so there is no way back. */
export const PosOtpVerified = ({ next, params }: { next: string; params: object | undefined }) => {
  const life = useScreenLife();
  useOnOpen(() => life.after(PAUSE_MS, () => life.whenOnTop(() => NavigationHelper.navigate(next, params))));
  return <StepSuccess autoRedirect successText="OTP verification successful." />;
};
