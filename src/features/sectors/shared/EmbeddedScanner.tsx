import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { ScanActionManager } from './ScanActionManager';

const SHOP_CODES = [AppConstants.INTERNAL_QRCODE, AppConstants.COMPETITION_QRCODE];

interface EmbeddedScannerProps {
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

/** The scanner of a screen from which any shop's code leads to that shop. It stays mounted while it is closed. */
export const EmbeddedScanner = ({ isOpen, setOpen }: EmbeddedScannerProps) => (
  <ScanActionManager
    types={SHOP_CODES}
    focus={isOpen}
    onScanResult={() => setOpen(false)}
    onScanClose={() => setOpen(false)}
    relaunchScanner={() => setOpen(true)}
  />
);

/** For the right side of the app bar. */
export const ScanButton = ({ onPress }: { onPress: () => void }) => {
  const { theme } = useThemeInComp();
  return (
    <IconButton
      label={AppConstants.SCAN_QR_TEXT}
      svg={IconRegistry.QRScanWhite}
      color={theme.color.icon.lite}
      onPress={onPress}
    />
  );
};
