/*
 * Slides the drawer panel in from the left and holds the bundle version shown at its foot. The
 * version is fetched once after mounting, not at each opening. Back key, backdrop and swipe lead
 * to the same onClose, and the caller owns isVisible.
 */
import { useEffect, useState } from 'react';
import { SlidingModal } from '../../../components/modals/SlidingModal';
import { AppInfo } from '../../../host/AppInfo';
import { InAppConfigBridge } from '../../../host/InAppConfigBridge';
import type { UnknownRecord } from '../../../utils/object';
import { DrawerPanel } from './DrawerPanel';

interface DrawerMenuProps {
  isVisible: boolean;
  onClose: () => void;
  /** Rows of the remote settings: any field may be missing. */
  menuItems?: readonly UnknownRecord[];
  showReferralCode: boolean;
  referralCodeShareText?: string;
}

/**
 * Being async, it turns a synchronous throw of the bridge into a rejection that the catch below
 * absorbs.
 */
const readBundleVersion = async (): Promise<string> =>
  InAppConfigBridge.getBundleConfigVersion(AppInfo.BUNDLE_CONFIG_NAME);

export const DrawerMenu = ({
  isVisible,
  onClose,
  menuItems = [],
  showReferralCode,
  referralCodeShareText = '',
}: DrawerMenuProps) => {
  // Stays empty while loading or after a failure; the panel then shows the app version alone.
  const [bundleVersion, setBundleVersion] = useState('');

  useEffect(() => {
    readBundleVersion()
      .then(setBundleVersion)
      .catch(() => {});
  }, []);

  return (
    <SlidingModal
      isVisible={isVisible}
      from="left"
      onBackKey={onClose}
      onBackdropPress={onClose}
      onSwipeOut={onClose}
    >
      {() => (
        <DrawerPanel
          onClose={onClose}
          menuItems={menuItems}
          showReferralCode={showReferralCode}
          referralCodeShareText={referralCodeShareText}
          bundleVersion={bundleVersion}
        />
      )}
    </SlidingModal>
  );
};
