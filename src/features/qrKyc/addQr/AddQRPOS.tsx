/*
 * Draws the sticker screen from the provider's state and the list of codes in the store. Until the
 * nudging is decided there is a loader; after that its kill switch chooses between the plain list
 * with a proceed bar and the list with nudge cards. Presses, scans and verified passcodes go to
 * the provider, which changes its state, and the screen follows. Leaving and submitting go through
 * the exit functions instead, which get the screen's life, the props and whether the merchant is
 * active.
 */
import { ScrollView } from 'react-native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { GPSError } from '../../../components/modals/GPSError';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { AppConstants } from '../../../constants/AppConstants';
import { wayOut } from '../../../routing/wayOut';
import { useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Loader } from '../../../uikit/status/Loader';
import { useObservable } from '../../../utils/useObservable';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';
import { ProceedBar } from '../parts/ProceedBar';
import { QRCodeDetails } from '../receivers/QRCodeDetails';
import { QrNudgeConstants } from '../shared/QrNudgeConstants';
import type { AddQRPOSProps } from './addQrExits';
import { closeAddQr, leaveAddQr, submitAddedQR } from './addQrExits';
import { AddQrType, NoQrAdded, QrActions, SkipWarning } from './nudgeViews';
import { QrDataProvider } from './QrDataProvider';
import type { Nudging } from './qrNudging';

export const AddQRPOS = (props: AddQRPOSProps) => {
  const provider = useDataProvider((own) => new QrDataProvider(own, props));
  const { life } = provider;
  const state = useObservable(provider.state);
  // Selects a yes or no rather than the list, so further codes don't redraw the screen through
  // this selector.
  const hasCodes = useAppSelector(
    ({ currentMerchantQRDetails }) => currentMerchantQRDetails.qrCode.length > 0,
  );
  const openGPS = useAppSelector(({ modal }) => modal.openGPS);
  const openAddNotification = useAppSelector(({ modal }) => modal.openAddNotification);
  // Covers requests made elsewhere too. The bar leaves them out while the receiver dialog is open,
  // so that adding a receiver doesn't make it look as if the stickers were being submitted.
  const isRequestRunning = useIsRequestRunning();
  // `isActive` is read at the press, not at drawing, so a stage that moved meanwhile counts.
  const goBack = () => leaveAddQr(life, props, provider.isActive);
  const proceed = () => submitAddedQR(life, props, provider.isActive);
  useOnOpen(provider.open);
  useOnTopBackHandler(goBack);

  // With the kill switch on, the bar waits for a first code. With it off, the current card comes
  // under the list, and the closing buttons replace it when the cards are used up; these can
  // proceed only if there is a code.
  const renderCodes = ({ killSwitchEnabled, qrTypes, bottomNudge }: Nudging) => {
    // Undefined past the end, which is how the cards finish: with two types, places 0 and 1 have a
    // card and place 2 has none.
    const card = qrTypes[state.activeIndex]?.card;
    return (
      <>
        <ScrollView keyboardShouldPersistTaps="handled">
          {killSwitchEnabled || hasCodes ? null : <NoQrAdded />}
          <QRCodeDetails
            {...provider.ids}
            killSwitchEnabled={killSwitchEnabled}
            addNewQR={provider.onAddNewQr}
          />
          {!killSwitchEnabled && card ? <AddQrType card={card} provider={provider} /> : null}
        </ScrollView>
        {killSwitchEnabled ? (
          <ProceedBar
            buttonDisabled={!hasCodes}
            loading={(isRequestRunning && !openAddNotification) || state.isSendOTPLoading}
            submit={proceed}
          >
            {props.isAssistedReview ? AppConstants.BUTTON_REVIEW : AppConstants.BUTTON_PROCEED}
          </ProceedBar>
        ) : null}
        {killSwitchEnabled || card ? null : (
          <QrActions provider={provider} onProceed={hasCodes ? proceed : undefined} />
        )}
        {state.isSheetVisible ? <SkipWarning card={bottomNudge} provider={provider} /> : null}
      </>
    );
  };

  // The waits, the location error and the scanner are laid over the page by their own flags, so
  // none of them unmounts the list. The passcode dialog stays mounted and is given `life`; closing
  // it without a passcode leaves the whole screen, because the refused sticker can't be assigned
  // without one.
  return (
    <Page>
      <RootAppBar
        title={QrNudgeConstants.ADD_QR_HEADER}
        onBackPress={goBack}
        onClosePress={() => closeAddQr(life, props, provider.isActive)}
      />
      {state.nudging ? renderCodes(state.nudging) : <Loader size={36} />}
      {state.isLocating ? <WaitingModal header={AppConstants.UPDATING_LOCATION} /> : null}
      {state.isAssigning ? <WaitingModal header={QrNudgeConstants.ASSIGNING_QR} /> : null}
      {openGPS ? <GPSError /> : null}
      {state.isScannerOpen ? (
        <Scan
          title={AppConstants.SCAN_QR_TEXT}
          onResult={provider.onScanResult}
          onClose={provider.closeScanner}
        />
      ) : null}
      <OTPVerification
        life={life}
        profileType={AppConstants.SERVICER}
        onSuccess={provider.onOtpVerifySuccess}
        onCloseOTPModal={() => wayOut(life)}
      />
    </Page>
  );
};
