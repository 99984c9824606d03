/*
 * Lists the inbox in sections and puts a confirmation between a row's delete button and the real
 * deletion. Pressing a row goes straight to `navigate`, while its delete button only stores the
 * row here; the footer then either forgets it or passes it on to `deletePN`. The rows themselves
 * belong to the owner, so a deleted one leaves the list when new sections arrive.
 */
import { useCallback, useState } from 'react';
import { RefreshControl, SectionList } from 'react-native';
import styled from 'styled-components/native';
import { MaskedLoader } from '../../../components/layout/MaskedLoader';
import { TestPropsInjector } from '../../../components/TestPropsInjector';
import type { LegacyNav } from '../../../device/notifications/NavHelper';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { InboxRow, InboxSection } from './createList';
import { inboxConstants } from './inboxConstants';
import { NoResult } from './NoResult';
import { PersistentNotificationRow } from './PersistentNotificationRow';

/**
 * Applies to rows after the first render, whose number comes from the same constant as the
 * provider's read limit.
 */
const ROWS_PER_BATCH = 20;
/** Above the cover that dims the list. */
const ABOVE_COVER = 101;

const TopStrip = styled.View`
  height: ${Spacing.S8}px;
`;

const SectionTitle = styled(Body.M().Bold)`
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  color: ${Color.Text.medium};
`;

/**
 * `NoResult` renders its `Button` without props, so this component has to find the theme and the
 * action by itself.
 */
const GoBackButton = () => {
  const { theme } = useThemeInComp();
  return (
    <Button
      type={ButtonTypes.primary}
      text="GO BACK"
      height={theme.n32}
      style={{ marginTop: theme.n16 }}
      onPress={() => TrackedNavigationHelper.goNavBack()}
    />
  );
};

/**
 * Stands for an inbox that was read and holds nothing. A first read that fails does not lead here,
 * because the owner mounts the list only once it has sections.
 */
const EmptyInbox = () => {
  const { theme } = useThemeInComp();
  return (
    <NoResult
      imageUrl={inboxConstants.noNotificationImg}
      msg="No new notifications"
      extraMsg="All caught up"
      textSize={theme.n24}
      Button={GoBackButton}
    />
  );
};

interface PersistentNotificationListProps {
  sectionListData: InboxSection[];
  navigate: (nav: LegacyNav, id: unknown, groupingKey: string) => void;
  /**
   * Called after DELETE is pressed, not when the row's own button is.
   */
  deletePN: (row: InboxRow) => void;
  refreshPage: () => void;
}

export const PersistentNotificationList = ({
  sectionListData,
  navigate,
  deletePN,
  refreshPage,
}: PersistentNotificationListProps) => {
  // The row in question, or undefined while no confirmation is open. This one value brings up the
  // cover and the footer and hides the list from screen readers, so the three cannot get out of
  // step.
  const [pendingRow, setPendingRow] = useState<InboxRow>();
  // Must stay stable: it goes to every memoised row, and opening the confirmation renders this
  // list again.
  const openPN = useCallback(
    ({ nav, id, groupingKey }: InboxRow) => navigate(nav, id, groupingKey),
    [navigate],
  );
  const labels = TestPropsInjector.getInstance('PersistentNotificationList');

  return (
    <Flex1>
      {/* The cover keeps fingers from the list, but not a screen reader. */}
      <Flex1 aria-hidden={pendingRow !== undefined}>
        <SectionList
          {...labels.injectTestProps('list')}
          sections={sectionListData}
          keyExtractor={({ id }, index) => String(id ?? index)}
          renderItem={({ item }) => (
            <PersistentNotificationRow notificationData={item} openPN={openPN} deletePN={setPendingRow} />
          )}
          renderSectionHeader={({ section: { title, data } }) =>
            title && data.length > 0 ? <SectionTitle>{title}</SectionTitle> : null
          }
          stickySectionHeadersEnabled={false}
          ListHeaderComponent={TopStrip}
          ListEmptyComponent={EmptyInbox}
          contentContainerStyle={{ flexGrow: 1 }}
          initialNumToRender={inboxConstants.INITIAL_NOTIFICATION_LIST_SIZE}
          maxToRenderPerBatch={ROWS_PER_BATCH}
          refreshControl={
            <RefreshControl
              refreshing={false}
              onRefresh={refreshPage}
              {...labels.injectTestProps('refresh')}
            />
          }
        />
      </Flex1>
      {pendingRow ? (
        <>
          <MaskedLoader showLoader={false} />
          <FooterButton
            zIndex={ABOVE_COVER}
            leftButtonTitle="CANCEL"
            leftButtonPress={() => setPendingRow(undefined)}
            rightButtonTitle="DELETE"
            rightButtonPress={() => {
              // Starts the deletion and closes the confirmation at once, without waiting for the
              // host; until the list is read again the row is still there.
              deletePN(pendingRow);
              setPendingRow(undefined);
            }}
          />
        </>
      ) : null}
    </Flex1>
  );
};
