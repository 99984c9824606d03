/*
 * Shows the mandatory course pop-up and keeps asking whether it is still needed. The provider
 * hands over the config, which sets the notes and the permission to close, and counts the courses
 * at the opening and on each return to the app. A fresh count of 0 makes the provider navigate
 * back. The start button opens the course module, with a progress display while that is under way.
 */
import { useCallback, useEffect, useState } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useAppStateListener } from '../../../components/hooks/useAppStateListener';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ProgressHud } from '../../../components/modals/ProgressHud';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { readFlag, readTexts } from '../../../utils/read';
import { PendingCoursesUI } from './PendingCoursesUI';
import { TrelvinBridgeHelper } from './TrelvinBridgeHelper';
import { TrelvinDataProviderImpl } from './TrelvinDataProviderImpl';

interface TrelvinCourseModalProps {
  isMandatory?: boolean;
  /**
   * Both counts are only reported in events; whether the pop-up closes itself depends on a new
   * count.
   */
  mandatoryCourseCount?: number;
  totalCourseCount?: number;
}

/** Holds the agent until their mandatory courses are done, unless the settings let it be closed. */
export const TrelvinCourseModal = ({
  isMandatory = true,
  mandatoryCourseCount,
  totalCourseCount,
}: TrelvinCourseModalProps) => {
  // Undefined until the provider delivers a config. Until then the modal stays empty, so no notes
  // or cross appear that the config might overrule.
  const [config, setTrelvinConfig] = useState<unknown>();
  const [isLoading, setLoading] = useState(false);
  const provider = useDataProvider((life) => new TrelvinDataProviderImpl({ setTrelvinConfig }, life));
  const closeWhenDone = useCallback(() => void provider.checkAndCloseMandateModal(), [provider]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, with the counts of the opening
  useEffect(() => {
    postBulkEvent(AnalyticsEvents.TRELVIN_MANDATE_POPUP_SHOWN, { mandatoryCourseCount, totalCourseCount });
    closeWhenDone();
  }, []);
  useAppStateListener({ onForeground: closeWhenDone });

  // With isMandatory true and the flag false this is false, and both the cross and the back key
  // are without effect.
  const allowBack = !isMandatory || readFlag(config, 'trelvinMandatePopup.allowMandatoryPopupDismiss');
  const close = () => {
    // The back key arrives here even when no cross is drawn, so the permission is checked again.
    if (allowBack) provider.hideModalForCurrentAppSession(mandatoryCourseCount);
  };
  const openTrelvin = () => {
    postBulkEvent(AnalyticsEvents.TRELVIN_OPEN_TRELVIN_CLICK, { screenName: ROUTERS.TrelvinCourseModal });
    // The helper calls setLoading with true before signing on and with false at the end, also
    // after a failure.
    void TrelvinBridgeHelper.openTrelvinApp(setLoading);
  };
  return (
    <ScreenModal transparent animationType="slide" onRequestClose={close}>
      {config === undefined ? null : (
        <PendingCoursesUI
          isMandatory={isMandatory}
          allowBack={allowBack}
          notes={readTexts(config, 'trelvinMandatePopup.notes')}
          onClose={close}
          openTrelvin={openTrelvin}
        />
      )}
      {isLoading ? <ProgressHud /> : null}
    </ScreenModal>
  );
};
