/*
 * Lays out the open drawer: the profile head, the rows this agent may see, and the version line at
 * the foot. Rows come from remote settings as loose records, so their fields go through readText
 * and readFlag. A pressed row closes the drawer, posts its event if it has one, and then opens its
 * route on the next frame.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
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

/**
 * Needs the show flag and, where a permission is named, that permission too. With show true and
 * permission 'team', an agent lacking 'team' gets true && (false || false), so the row is left
 * out; without a permission the flag alone decides.
 */
const isShown = (item: UnknownRecord): boolean => {
  const permission = readText(item, 'permission');
  return readFlag(item, 'show') && (!permission || checkUserPermission(permission));
};

interface DrawerPanelProps {
  onClose: () => void;
  menuItems: readonly UnknownRecord[];
  showReferralCode: boolean;
  referralCodeShareText: string;
  bundleVersion: string;
}

/** What the open drawer shows. */
export const DrawerPanel = ({
  onClose,
  menuItems,
  showReferralCode,
  referralCodeShareText,
  bundleVersion,
}: DrawerPanelProps) => {
  const openItem = (item: UnknownRecord) => {
    onClose();
    const event = readText(item, 'event');
    if (event) {
      PostManageTeamEvents(event, {});
    }
    // The push waits for the next animation frame, so the press handler with its onClose has
    // finished before the new screen opens.
    requestAnimationFrame(() => NavigationHelper.push(readText(item, 'route')));
  };

  const version = `App version ${AppConstants.APP_VERSION}`;
  return (
    <Panel>
      <RenderProfile showReferralCode={showReferralCode} referralCodeShareText={referralCodeShareText} />
      <Rows>
        {menuItems.filter(isShown).map((item) => {
          // Also the React key, so the shown rows need distinct titles.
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
  );
};
