/*
 * Lists image categories as rows that show the store's review status and open on a press.
 * `CategoryList` receives the entries and the store's attributes and passes the attributes on to
 * each row, which finds its own status by its title.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { formatIfDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { categorySettingsOf } from '../data/storeImageRecords';
import { ImageCategoryStatus } from '../widgets/ImageCategoryStatus';
import { Separator } from '../widgets/statusParts';

interface CategoryRowProps {
  /**
   * An entry of unchecked shape, which is why its fields are read through helpers.
   */
  entry: unknown;
  /** The store's review statuses, each under its category's title in lower case. */
  attributes: UnknownRecord;
  onOpen: (entry: unknown) => void;
}

const CategoryRow = ({ entry, attributes, onOpen }: CategoryRowProps) => {
  const title = readText(entry, 'category');
  // The title is the lookup key: 'QC' finds its status under 'qc' and its review time under
  // 'qcReviewedAt'. Changing a title therefore cuts the row off from its status.
  const key = title.toLowerCase();
  const status = ownEntry(attributes, key);
  // Worked out for every row, but shown only when the status is exactly 'Approved'.
  const reviewedAt = formatIfDate(ownEntry(attributes, `${key}ReviewedAt`), 'MMMM D, YYYY h:mm A');
  return (
    <>
      <ImageCategoryStatus
        title={title}
        subtitle={readText(categorySettingsOf(readText(entry, 'categoryENUM')), 'desc')}
        status={typeof status === 'string' ? status : ''}
        notes={status === 'Approved' ? `Approved:  ${reviewedAt}` : ''}
        ctaAction="navigate"
        onCTAPress={() => onOpen(entry)}
      />
      <Separator height={1} />
    </>
  );
};

/**
 * Apart from the entry, the row's props are taken over here and spread unchanged into each row.
 */
interface CategoryListProps extends Omit<CategoryRowProps, 'entry'> {
  categories: readonly unknown[];
  header?: ReactNode;
}

/** The image categories of a menu entry, each with the store's review status. */
export const CategoryList = ({ categories, header, ...row }: CategoryListProps) => (
  <ScrollView>
    {header}
    {[...categories.entries()].map(([place, entry]) => (
      <CategoryRow key={place} entry={entry} {...row} />
    ))}
  </ScrollView>
);
