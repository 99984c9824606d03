/*
 * Turns raw camera reports into device texts. Each report goes through `classify`, which passes
 * the text of an accepted code to `onDeviceRead` and shows the error of any other through
 * `invalidQR`.
 */
import type { ScanProps } from '../../../../components/scan/Scan';
import { Scan } from '../../../../components/scan/Scan';
import { AppConstants } from '../../../../constants/AppConstants';
import { invalidQR } from '../../../../device/scan/invalidQR';
import { scanResult } from '../../../../device/scan/scanResult';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { deviceScanSuccessData } from '../../InventoryHelper';
import { InventoryStrings } from '../../InventoryStrings';

/**
 * `onResult` and `onClose` are left out because the scanner sets both itself, after the spread of
 * the caller's props.
 */
interface DeviceScannerProps extends Omit<ScanProps, 'onResult' | 'onClose'> {
  /** Gets the text of every label that is read. */
  onDeviceRead: (deviceText: string) => void;
}

/** The camera, set up for the labels of devices: any QR code, and the known barcodes. Closing it leaves the screen. */
export const DeviceScanner = ({ onDeviceRead, ...scanProps }: DeviceScannerProps) => {
  const life = useScreenLife();
  // Defaults only: they stand before the spread, so a caller's own heading, subtext or button text
  // replaces them.
  const { SCAN_DEVICE_QR, SCAN_DEVICE_QR_SUBTEXT, ENTER_ID } = InventoryStrings.SCAN_DEVICE;

  // Reports that arrive while another screen lies on top are dropped, or the handler would run
  // again behind the screen it has just opened. An accepted code without a device text reaches
  // `onDeviceRead` as an empty string.
  const classify = (report: unknown) => {
    if (!life.isOnTop) return;
    const { INTERNAL_QRCODE, QRCODE, DAZEZADI_QRCODE, BARCODE } = AppConstants;
    const result = scanResult(report, [INTERNAL_QRCODE, QRCODE, DAZEZADI_QRCODE, BARCODE], []);
    if (result.success) onDeviceRead(deviceScanSuccessData(result) ?? '');
    else invalidQR(result.errorMsg ?? '');
  };

  return (
    <Scan
      headingText={SCAN_DEVICE_QR}
      subHeadingText={SCAN_DEVICE_QR_SUBTEXT}
      primaryBtnText={ENTER_ID}
      {...scanProps}
      onResult={classify}
      onClose={() => wayOut(life)}
    />
  );
};
