/*
 * Shows the host's camera view in a full-screen modal with optional heading, actions and footer,
 * and passes on what it reads. Scans don't come through the view's props but as device events,
 * heard only while this screen is on top. Results and close requests go straight to the caller,
 * and nothing here closes the screen or stops it after a scan. Analytics mark its mount and
 * unmount.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { addDeviceListener } from '../../host/deviceEvents';
import { ScanView } from '../../host/ScanView';
import { useIsOnTop } from '../../navigation/useIsOnTop';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../uikit/buttons/Button';
import { FullWidthFooterButton } from '../../uikit/buttons/FullWidthFooterButton';
import { useLatest } from '../../uikit/hooks/useLatest';
import { Flex1 } from '../../uikit/layout/FlexLayouts';
import { Loader } from '../../uikit/status/Loader';
import { useOnTopBackHandler } from '../hooks/useBackHandler';
import { ScreenModal } from '../modals/ScreenModal';
import { ActionBlock, Backdrop, HeadingBlock, HeadingText, MessageText, SubHeadingText } from './scanStyles';

export interface ScanProps {
  /** Every raw scan as the host reports it; `scanResult` says what it is. */
  onResult: (scan: unknown) => void;
  /**
   * Called by the back arrow and the close cross, and by the back key unless `onBackKey` is given.
   */
  onClose: () => void;
  /** For a caller that tells the system's back key from the other ways to close. */
  onBackKey?: () => void;
  title?: string;
  headingText?: string;
  subHeadingText?: string;
  /**
   * Puts a loader in place of the camera view. The subscription doesn't depend on it, so an event
   * arriving meanwhile still reaches `onResult`.
   */
  loading?: boolean;
  /** Keep scanning after a result. */
  isContinuousScan?: boolean;
  primaryBtnText?: string;
  primaryBtnPress?: () => void;
  secondaryBtnText?: string;
  secondaryBtnPress?: () => void;
  /**
   * This or either button text brings up the action block; a press handler alone doesn't.
   */
  messageText?: string;
  /** "error" for the error colours. */
  messageType?: string;
  footerBtnTxt?: string;
  /**
   * The footer button depends on this handler, not on its text.
   */
  footerBtnClick?: () => void;
}

const SCAN_EVENT = 'ScanView';

/** The host's scanner over the whole screen. Its caller judges the scans and decides when to close it. */
export const Scan = ({
  onResult,
  onClose,
  onBackKey = onClose,
  title = AppConstants.SCAN_QR_TEXT,
  headingText,
  subHeadingText,
  loading = false,
  isContinuousScan,
  primaryBtnText,
  primaryBtnPress,
  secondaryBtnText,
  secondaryBtnPress,
  messageText,
  messageType,
  footerBtnTxt,
  footerBtnClick,
}: ScanProps) => {
  const isOnTop = useIsOnTop();
  // Lets a caller pass a new function at each render without the listener being removed and added
  // again, which could miss a scan in between.
  const latest = useLatest(onResult);

  // All scanners share one event: what a screen above reads is not meant for this one.
  useEffect(() => {
    // When another screen covers this one, the cleanup has already removed the listener; returning
    // to the top runs the effect again and subscribes afresh.
    if (!isOnTop) return;
    const listener = addDeviceListener(SCAN_EVENT, (scan) => latest.current(scan));
    return () => listener.remove();
  }, [isOnTop, latest]);

  // Bound to the mount rather than to `isOnTop`, so being covered and uncovered posts nothing.
  useEffect(() => {
    postBulkEvent(AnalyticsEvents.QR_SCAN_INIT);
    return () => postBulkEvent(AnalyticsEvents.QR_SCAN_END);
  }, []);

  // The modal's own close request gets the same callback, so the back key ends in `onBackKey` by
  // either path.
  useOnTopBackHandler(() => void onBackKey());

  return (
    <ScreenModal visible transparent animationType="fade" onRequestClose={onBackKey}>
      <Backdrop>
        <RootAppBar title={title} onBackPress={onClose} onClosePress={onClose} />
        {headingText || subHeadingText ? (
          <HeadingBlock>
            <HeadingText>{headingText}</HeadingText>
            <SubHeadingText>{subHeadingText}</SubHeadingText>
          </HeadingBlock>
        ) : null}
        <Flex1>
          {loading ? (
            <Loader />
          ) : (
            <ScanView
              style={StyleSheet.absoluteFill}
              on
              initScan={[
                { isFlashEnable: true, isVibrateEnable: true, vibrateDuration: '300', isContinuousScan },
              ]}
            />
          )}
        </Flex1>
        {primaryBtnText || secondaryBtnText || messageText ? (
          <ActionBlock>
            <Button text={primaryBtnText ?? ''} onPress={primaryBtnPress} />
            <Button type={ButtonTypes.link} text={secondaryBtnText ?? ''} onPress={secondaryBtnPress} />
            {messageText ? <MessageText $messageType={messageType}>{messageText}</MessageText> : null}
          </ActionBlock>
        ) : null}
        {footerBtnClick ? (
          <FullWidthFooterButton buttonTitle={footerBtnTxt} buttonPress={footerBtnClick} />
        ) : null}
      </Backdrop>
    </ScreenModal>
  );
};
