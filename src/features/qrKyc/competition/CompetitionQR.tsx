/*
 * Lists the competitor payment addresses recorded during a visit and lets the agent scan further
 * ones. The provider's state holds the flags for scanning, reporting and leaving, while the list
 * comes from competitionQR in the app store, which the provider fills after a successful report.
 * The scanner is open from the start, closes on a result and is reopened from the add row. The app
 * bar, the back key and the proceed button all run goBackHandler, so they share one rule for
 * leaving.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { GPSError } from '../../../components/modals/GPSError';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { AddQrRow } from '../parts/AddRow';
import { ProceedBar } from '../parts/ProceedBar';
import type { CompetitionQRProps } from './CompetitionQRProvider';
import { CompetitionQRProvider } from './CompetitionQRProvider';

const Row = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px ${Spacing.S20}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

/**
 * Takes the width left beside the icon, so a long address wraps inside the row instead of running
 * past its edge.
 */
const PayeeAddress = styled(Body.L().Bold)`
  flex: 1;
`;

export const CompetitionQR = (props: CompetitionQRProps) => {
  // The provider receives a getter rather than the props, so goBackHandler sees them as they stand
  // when the agent leaves, not as they were when the provider was built.
  const latest = useLatest(props);
  const provider = useDataProvider((life) => new CompetitionQRProvider(life, () => latest.current));
  const { isScannerOpen, isReporting, isLeaving } = useObservable(provider.state);
  // The address serves as the row's key as well as its text. That works because processQR refuses
  // an address already in the list.
  const recorded = useAppSelector((state) => state.currentMerchantDetails.competitionQR);
  const openGPS = useAppSelector((state) => state.modal.openGPS);
  // Opening empties the recorded list, so addresses left from an earlier visit are neither shown
  // nor counted as duplicates.
  useOnOpen(provider.open);
  useOnTopBackHandler(provider.goBackHandler);

  // The parent screen changes only the wording of the proceed button, not what it does.
  // onScanResult closes the scanner before reporting begins, so the waiting modal follows the
  // scanner rather than competing with it.
  return (
    <Page>
      <RootAppBar title="Add Non-Zorvane QR Code" onBackPress={provider.goBackHandler} hideClose />
      <ScrollView>
        {recorded.map(String).map((vpa) => (
          <Row key={vpa}>
            <SvgIcon svg={IconRegistry.QR} width={18} height={18} />
            <PayeeAddress numberOfLines={3}>{vpa}</PayeeAddress>
          </Row>
        ))}
        <AddQrRow hasCodes={recorded.length > 0} onPress={provider.openScanner} />
      </ScrollView>
      <ProceedBar loading={isLeaving} submit={provider.goBackHandler}>
        {props.parentScreen === ROUTERS.ZubDashboard
          ? 'Do a Transaction And Submit'
          : AppConstants.BUTTON_PROCEED}
      </ProceedBar>
      {isReporting ? <WaitingModal header="Adding QR" /> : null}
      {openGPS ? <GPSError /> : null}
      {isScannerOpen ? <Scan onResult={provider.onScanResult} onClose={provider.closeScanner} /> : null}
    </Page>
  );
};
