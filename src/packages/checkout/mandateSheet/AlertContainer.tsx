import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import type { BottomSheetWithImageProps } from '../../../components/sheets/BottomSheetWithImage';
import { BottomSheetWithImage } from '../../../components/sheets/BottomSheetWithImage';
import { useScreenLife } from '../../../navigation/useScreenLife';

export interface CheckoutAlertProps
  extends Pick<
    BottomSheetWithImageProps,
    'heading' | 'description' | 'descriptionTextAlignment' | 'onCloseClick' | 'onButtonClick'
  > {
  imageUrl?: string;
  buttonText?: string;
}

/** The package's error sheet. Its opener says what the cross and the button do; the back key does nothing. */
export const AlertContainer = ({
  imageUrl,
  heading,
  description,
  descriptionTextAlignment = 'center',
  buttonText,
  onCloseClick,
  onButtonClick,
}: CheckoutAlertProps) => {
  const life = useScreenLife();
  useOnTopBackHandler(() => true);
  // A press on the sheet as it goes would close the screen beneath too.
  const whileShown = (action?: () => void) => () => life.isOnTop && action?.();
  return (
    <BottomSheetWithImage
      imgUrl={imageUrl}
      heading={heading}
      description={description}
      descriptionTextAlignment={descriptionTextAlignment}
      btnTxt={buttonText}
      onCloseClick={whileShown(onCloseClick)}
      onButtonClick={whileShown(onButtonClick)}
    />
  );
};
