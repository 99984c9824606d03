import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { SlidingModal } from '../../../components/modals/SlidingModal';
import { AppConstants } from '../../../constants/AppConstants';
import { AppInfo } from '../../../host/AppInfo';
import { InAppConfigBridge } from '../../../host/InAppConfigBridge';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Body } from '../../../uikit/Body';
import { Color } from '../../../uikit/Color';
import { Spacing } from '../../../uikit/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { DrawerMenuItem } from './DrawerMenuItem';
import { RenderProfile } from './DrawerProfile';
import { PostManageTeamEvents } from './PostManageTeamEvents';

const Panel = styled.View`
  width: 85%;
  height: 100%;
  overflow: hidden;
  border-top-right-radius: ${Spacing.S16}px;
  border-bottom-right-radius: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const Rows = styled.ScrollView`
  flex: 1;
`;

const Version = styled(Body.S().Regular)`
  padding: ${Spacing.S16}px;
  color: ${Color.Text.medium};
  text-align: center;
`;

const isShown = (item: UnknownRecord): boolean => {
  const permission = readText(item, 'permission');
  return readFlag(item, 'show') && (!permission || checkUserPermission(permission));
};

interface DrawerMenuProps {
  isVisible: boolean;
  onClose: () => void;
  /** Rows of the remote settings: any field may be missing. */
  menuItems?: readonly UnknownRecord[];
  showReferralCode: boolean;
  referralCodeShareText?: string;
}

export const DrawerMenu = ({
  isVisible,
  onClose,
  menuItems = [],
  showReferralCode,
  referralCodeShareText = '',
}: DrawerMenuProps) => {
  const [bundleVersion, setBundleVersion] = useState('');

  useEffect(() => {
    InAppConfigBridge.getBundleConfigVersion(AppInfo.BUNDLE_CONFIG_NAME)
      .then(setBundleVersion)
      .catch(() => {});
  }, []);

  const openItem = (item: UnknownRecord) => {
    onClose();
    const event = readText(item, 'event');
    if (event) {
      PostManageTeamEvents(event, {});
    }
    requestAnimationFrame(() => NavigationHelper.push(readText(item, 'route')));
  };

  const version = `App version ${AppConstants.APP_VERSION}`;
  return (
    <SlidingModal
      isVisible={isVisible}
      from="left"
      onBackKey={onClose}
      onBackdropPress={onClose}
      onSwipeOut={onClose}
    >
      <Panel>
        <RenderProfile showReferralCode={showReferralCode} referralCodeShareText={referralCodeShareText} />
        <Rows>
          {menuItems.filter(isShown).map((item) => {
            const title = readText(item, 'title');
            return (
              <DrawerMenuItem
                key={title}
                title={title}
                subTitle={readText(item, 'subTitle')}
                iconSource={readText(item, 'iconSource')}
                onPressItem={() => openItem(item)}
              />
            );
          })}
        </Rows>
        <Version>{bundleVersion ? `${version} | b${bundleVersion}` : version}</Version>
      </Panel>
    </SlidingModal>
  );
};
