import { SuccessScreen } from '../../../components/steps/SuccessScreen';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button } from '../../../uikit/buttons/Button';
import { KefImage } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

const PICTURE_SIZE = 125;

const Picture = KefImage``;

export interface FullScreenMessageViewProps {
  /** One of `AppConstants.MSG_TYPE`. */
  messageType?: string;
  /** Address of the picture of a message that is no error. */
  imageSource?: string;
  imageSize?: number;
  showCongratulations?: boolean;
  successText?: string;
  successSubText?: string;
  centerBtnText?: string;
  centerBtnPress?: () => void;
  note?: string;
  /** Moves on by itself to `redirectRoute`; otherwise there is a button at the bottom. */
  autoRedirect?: boolean;
  redirectMessage?: string;
  redirectRoute?: string;
  params?: object;
  /** Milliseconds before it moves on. */
  delay?: number;
  redirectButtonText?: string;
  /** Takes the place of the way to `redirectRoute`. */
  redirectButtonHandler?: () => void;
  noBottomBtn?: boolean;
  /** Screens hand over more than is needed here, such as their navigation. */
  [other: string]: unknown;
}

/** How something ended, over the whole screen. */
export const FullScreenMessageView = ({
  messageType = AppConstants.MSG_TYPE.ERROR,
  imageSource = AppConstants.IMAGE_URL.SUCCESS_IMAGE,
  imageSize = PICTURE_SIZE,
  showCongratulations = false,
  successText,
  successSubText,
  centerBtnText,
  centerBtnPress,
  note,
  autoRedirect = true,
  redirectMessage,
  redirectRoute,
  params,
  delay,
  redirectButtonText,
  redirectButtonHandler,
  noBottomBtn = false,
}: FullScreenMessageViewProps) => {
  const { theme } = useThemeInComp();
  const staysWithoutButton = !autoRedirect && noBottomBtn;
  return (
    <SuccessScreen
      successComponent={
        messageType === AppConstants.MSG_TYPE.ERROR ? (
          <SvgIcon
            svg={IconRegistry.ErrorDanger}
            fill={theme.color.tag.error}
            width={PICTURE_SIZE}
            height={PICTURE_SIZE}
          />
        ) : (
          <Picture source={{ uri: imageSource }} width={imageSize} height={imageSize} />
        )
      }
      showCongratulations={showCongratulations}
      successText={successText}
      successSubText={successSubText}
      additionalContent={
        centerBtnText ? (
          <Button
            text={centerBtnText}
            height={theme.n48}
            style={{ minWidth: theme.n160 }}
            onPress={centerBtnPress}
          />
        ) : null
      }
      note={note}
      autoRedirect={autoRedirect || staysWithoutButton}
      redirectRoute={staysWithoutButton ? undefined : redirectRoute}
      params={params}
      delay={delay}
      redirectMessage={autoRedirect ? redirectMessage : undefined}
      redirectButtonText={redirectButtonText}
      redirectButtonHandler={redirectButtonHandler}
    />
  );
};
