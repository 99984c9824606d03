/*
 * Runs the step in which the agent chooses a kind of QR code and scans the faulty speaker. On
 * opening, the provider renews the flow's source from the route's params, sets the flow
 * identifier, posts the start event and hands the params to the troubleshooting check. A
 * successful scan leads to the screen for the reason. The source lives in a store shared with
 * other flows, so the provider remembers which object is its own and clears only that one when the
 * screen ends.
 */
import { useState } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { wayOut } from '../../../routing/wayOut';
import { KefImage } from '../../../uikit/images/KefImage';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { IMAGE_URL } from '../../shared/constants/deviceFlowImages';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../core/SbFlowSteps';
import { ScanTQQR } from '../core/ScanTQQR';
import { QR_TYPES } from '../shared/constants/SbFlowConstants';
import { REPLACEMENT_SCREENS, SbReplacementProvider } from './SbReplacementProvider';

const TEXTS = SB_DEVICE_REPLACEMENT_STEPS.SbReplacementPickupScanQR;
/**
 * The QR type is both value and label, so the string that the picture and the scan receive is the
 * one the agent sees.
 */
const QR_ROWS = Object.values(QR_TYPES).map((value) => ({ value, displayText: value }));

export class SbReplacementScanQRDataProvider extends SbReplacementProvider {
  /**
   * Compared by identity, not by content: a flow with equal params but another object still keeps
   * its source.
   */
  private ownSource: UnknownRecord | undefined;

  start(params: unknown): void {
    // Must run in start, since until then ownSource is undefined. The callback below reads the
    // field only when the screen ends, so a renewal by a later scan counts too.
    this.renewSource(params);
    // A flow that takes this one's place has stored its params by then.
    this.life.onEnd(() => this.store.getSourceParams() === this.ownSource && this.setSourceParams({}));
    this.setReplacementFlowIdentifier();
    postBulkEvent(AnalyticsEvents.SB_REPLACEMENT_PICKUP_FLOW_STARTED);
    this.handleTroubleShootFlow(params, ROUTERS.SbReplacementReason);
  }

  scan(qrType: string, params: unknown): void {
    // Renewed for each scan and not just on opening, so that a further scan from this screen
    // starts from its own params.
    this.renewSource(params);
    this.onScanDeviceQr({
      headerTitle: TEXTS.headerTitle,
      qrType,
      successCallBack: () => this.moves.push(ROUTERS.SbReplacementReason, 'successCallback'),
    });
  }

  /** Beneath lies the loader that has opened the flow, and it starts nothing again. */
  leave(params: unknown): void {
    const customBackHandler = getObjectValue(params, 'customBackHandler');
    // A handler from the params replaces the usual way out altogether, so closing the screens is
    // then its own task.
    if (typeof customBackHandler === 'function') customBackHandler();
    else wayOut(this.life, undefined, { flow: REPLACEMENT_SCREENS });
  }

  protected override renewSource(params: unknown): void {
    // The base class goes first: read earlier, the store would give the previous object, and the
    // clean-up at the end would find no match.
    super.renewSource(params);
    this.ownSource = this.store.getSourceParams();
  }
}

const Picture = KefImage`
  align-self: center;
`;

/**
 * Any type but BOTTOM gets the second picture, so a type added to QR_TYPES shows that one until it
 * has a case here.
 */
const renderPicture = (qrType: string) => (
  <Picture
    source={{ uri: qrType === QR_TYPES.BOTTOM ? IMAGE_URL.BARCODE : IMAGE_URL.DAZEZADI }}
    width={300}
    height={330}
  />
);

/** Step 1: which speaker is faulty. A finished replacement comes back here. */
export const SbReplacementScanQR = ({ route: { params } }: ScreenProps) => {
  const [isLoading, setLoader] = useState(false);
  const provider = useDataProvider((life) => new SbReplacementScanQRDataProvider(life, { setLoader }));
  // The ids from the route come after the spread and so win over those of the provider.
  useScreenTransition({
    ...provider.sourceFields,
    merchantId: readText(params, 'merchantId'),
    storeId: readText(params, 'storeId'),
  });
  useOnOpen(() => provider.start(params));
  return (
    <ScanTQQR
      stepData={TEXTS}
      rows={QR_ROWS}
      renderPicture={renderPicture}
      buttonLoader={isLoading}
      onBack={() => provider.leave(params)}
      onButtonClick={(qrType) => provider.scan(qrType, params)}
    />
  );
};
