import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { TestPropsInjector } from '../../../components/TestPropsInjector';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { BellAnimation } from './BellAnimation';
import { NotificationWidgetProviderImpl } from './NotificationWidgetProviderImpl';
import { PnCounter } from './PnCounter';

const openInbox = () => NavigationHelper.navigate(ROUTERS.PersistentNotification);

/** The bell that leads to the notification inbox, with the number of unread messages. */
export const NotificationWidget = () => {
  const [pnCount, pnUnreadCount] = useState(0);
  const [isShown, pnEnabled] = useState(true);

  useEffect(() => {
    const provider = new NotificationWidgetProviderImpl({ pnUnreadCount, pnEnabled });
    return () => provider.finish();
  }, []);

  return isShown ? (
    <OpacityTouchable
      {...TestPropsInjector.getInstance('Routes').injectTestProps('ZubBtn')}
      hitSlop={12}
      onPress={openInbox}
    >
      <View aria-label={pnCount > 0 ? `Notifications, ${pnCount} unread` : 'Notifications'}>
        <BellAnimation count={pnCount} />
        <PnCounter pnCount={pnCount} />
      </View>
    </OpacityTouchable>
  ) : null;
};
