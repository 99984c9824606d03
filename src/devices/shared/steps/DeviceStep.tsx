import type { ReactNode } from 'react';
import type { StepLayoutWrapperProps } from '../../../components/steps/StepLayoutWrapper';
import { StepLayoutWrapper } from '../../../components/steps/StepLayoutWrapper';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { KefImage } from '../../../uikit/images/KefImage';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { refusesBack } from '../deadEnd';

/** A row of a step table. */
export interface StepTexts {
  step?: number;
  headerTitle?: string;
  stepTitle?: string;
  buttonText?: string;
  stepperText?: string;
  stepperProgress?: number;
}

/** What every step takes for its frame. */
export interface StepFrameProps extends Pick<StepLayoutWrapperProps, 'rightComponent' | 'headerComponent'> {
  texts: StepTexts;
  /** For the back key and the arrow; without one they go one screen back. */
  onBack?: () => unknown;
}

export interface DeviceStepProps extends StepFrameProps {
  onPress: () => void;
  isBusy?: boolean;
  isDisabled?: boolean;
  children?: ReactNode;
}

/** As `onBack`, it keeps the agent on the step, unless they press again. */
export const stayHere = (): true => {
  refusesBack();
  return true;
};

/** The frame of a step of a device flow. Its back handler is always the newest and serves this screen alone. */
export const DeviceStep = ({
  texts: { step, ...texts },
  onBack = NavigationHelper.goBack,
  onPress,
  isBusy,
  isDisabled,
  ...rest
}: DeviceStepProps) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const back = useLatest(onBack);
  const backHandler = () => {
    const { isOnTop } = life;
    if (isOnTop) back.current();
    return isOnTop;
  };
  return (
    <StepLayoutWrapper
      {...texts}
      {...rest}
      stepNumber={step}
      hideStepTitle={!texts.stepTitle}
      backgroundColor={theme.color.background.lite}
      backHandler={backHandler}
      buttonOnClick={onPress}
      showButtonLoader={isBusy}
      buttonDisabled={isDisabled}
    />
  );
};

const Picture = KefImage`
  flex: 1;
  margin: 8px 16px;
`;

/** Fills the room that a step leaves. */
export const StepPicture = ({ uri }: { uri: string | undefined }) =>
  uri ? <Picture source={{ uri }} /> : <Flex1 />;
