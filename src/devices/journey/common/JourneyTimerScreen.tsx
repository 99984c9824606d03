import { ActivityIndicator } from 'react-native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { StatusView } from '../../shared/status/StatusView';
import { ORDER_STATUS, type WaitingStatus } from '../shared/DevicesJourneyEnums';

export interface WaitingFace {
  isFailed?: boolean;
  status?: WaitingStatus;
  title?: string;
  message?: string;
  note?: string;
  /** Without it there is no button. */
  btnText?: string;
  buttonLoading?: boolean;
  showLoader?: boolean;
}

/** The face of a step that waits for an order or a device. */
export const JourneyTimerScreen = ({
  onButtonClick,
  ...face
}: WaitingFace & { onButtonClick: () => void }) => {
  const { main } = useThemeInComp().theme.color;
  return (
    <StatusView
      isFailed={face.isFailed}
      icon={face.status === ORDER_STATUS.FAILED ? IconRegistry.ErrorDanger : IconRegistry.Timer}
      title={face.title}
      lines={[face.message]}
      note={face.note}
      action={
        face.btnText
          ? { text: face.btnText, isLoading: face.buttonLoading, onPress: onButtonClick }
          : undefined
      }
    >
      {face.showLoader ? <ActivityIndicator size={36} color={main.secondary} aria-label="Loading" /> : null}
    </StatusView>
  );
};
