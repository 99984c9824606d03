/*
 * Draws a list of found stores as touchable rows and, where there are none, a centred picture over
 * a text. The caller hands in the raw records, the path of the name for the avatar and a function
 * for the lines beneath the store's name. A touch gives the record back through onOpen. The empty
 * view and its text style are exported, so that other lists can look the same.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Illustration } from '../../../components/images/Illustration';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../utils/read';
import { MerchantAvatar } from '../shared/MerchantAvatar';

const Empty = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S24}px;
  background-color: ${Color.Background.lite};
`;

const Picture = styled(Illustration)`
  width: 250px;
  height: 191.2px;
`;

export const EmptyListText = styled(Body.L().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

/** What a list of merchants shows without any: a picture over the words. */
export const NoMerchants = ({ picture, children }: { picture: string; children: ReactNode }) => (
  <Empty>
    <Picture url={picture} drawing={IconRegistry.ShopPlaceHolder} />
    {children}
  </Empty>
);

const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

/**
 * Takes the width that the avatar leaves over, so long texts stay inside the row.
 */
const Lines = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: ${Spacing.S4}px;
`;

/**
 * The column aligns its children to the start, so a name is as wide as its text. The cap keeps a
 * long one inside the column, where numberOfLines cuts it.
 */
const StoreName = styled(Body.L().Bold)`
  max-width: 100%;
`;

interface SearchResultsProps {
  /** As the service sent them. */
  stores: readonly unknown[];
  /** The path of the name whose first letters fill the avatar. */
  avatarName: string;
  /** The lines under a store's name. */
  renderLines: (store: unknown) => ReactNode;
  emptyText: string;
  /**
   * Receives the record as it stands in stores, not the texts read from it here.
   */
  onOpen: (store: unknown) => void;
}

export const SearchResults = ({ stores, avatarName, renderLines, emptyText, onOpen }: SearchResultsProps) => (
  <GenericList
    data={stores}
    renderItem={({ item, index }) => {
      // A store whose name reads as empty gets no name line, but keeps its avatar and the caller's
      // lines.
      const storeName = readText(item, 'storeName');
      return (
        // It may hold a button of its own, which a screen reader must reach.
        <Row accessible={false} accessibilityRole="none" onPress={() => onOpen(item)}>
          <MerchantAvatar name={readText(item, avatarName)} index={index} />
          <Lines>
            {storeName ? <StoreName numberOfLines={1}>{storeName}</StoreName> : null}
            {renderLines(item)}
          </Lines>
        </Row>
      );
    }}
    ListEmptyComponent={
      <NoMerchants picture={AppConstants.IMAGE_URL.NO_MERCHANT}>
        <EmptyListText>{emptyText}</EmptyListText>
      </NoMerchants>
    }
  />
);
