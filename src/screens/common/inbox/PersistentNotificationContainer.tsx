/*
 * Joins the inbox provider to the screen: the provider's state flows down as sections, unread
 * count and failure flag, and opening, deleting and refreshing go back to the provider. What shows
 * depends first on whether a list has ever been read, and only then on whether the last read
 * failed.
 */
import { useCallback } from 'react';
import styled from 'styled-components/native';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import type { LegacyNav } from '../../../device/notifications/NavHelper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { PersistentNotificationList } from './PersistentNotificationList';
import { PersistentNotificationProviderImpl } from './PersistentNotificationProviderImpl';

const Page = styled.View`
  flex: 1;
  background-color: ${Color.Background.mediumLite};
`;

const Chip = styled.View`
  padding: ${Spacing.S2}px ${Spacing.S12}px;
  border-radius: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const ChipText = styled(Body.S().Bold)`
  color: ${Color.Text.primary};
`;

/** The agent's messages. Leaving the screen marks all of them as seen, if they could be read. */
export const PersistentNotificationContainer = () => {
  const provider = useDataProvider((life) => new PersistentNotificationProviderImpl(life));
  // `sections` outranks `hasFailed`: after one successful read, a later failure leaves the old
  // rows in place instead of the error.
  const { sections, unreadCount, hasFailed } = useObservable(provider.state);
  useBackHandler();
  // Keeps its identity while the provider stays the same; the list's `openPN` is built on it, and
  // the memoised rows would all render again if it changed.
  const navigate = useCallback(
    (nav: LegacyNav, id: unknown, groupingKey: string) => provider.navigate(nav, id, groupingKey),
    [provider],
  );
  // True asks for a sync as well as a read. The retry button and the pull to refresh share this.
  const readAgain = () => provider.getData(true);
  const withoutList = hasFailed ? (
    <ErrorComponent
      errorText={AppConstants.SOMETHING_WENT_WRONG}
      buttonText={AppConstants.RETRY}
      onRetry={readAgain}
    />
  ) : (
    <Loader />
  );

  return (
    <Page>
      <RootAppBar
        title="Notifications"
        hideClose
        rightComponent={
          unreadCount > 0 ? (
            <Chip>
              <ChipText>{`${unreadCount} New`}</ChipText>
            </Chip>
          ) : null
        }
      />
      {sections === undefined ? (
        withoutList
      ) : (
        <PersistentNotificationList
          sectionListData={sections}
          navigate={navigate}
          deletePN={({ id, groupingKey }) => void provider.deletePNInbox(id, groupingKey)}
          refreshPage={readAgain}
        />
      )}
    </Page>
  );
};
