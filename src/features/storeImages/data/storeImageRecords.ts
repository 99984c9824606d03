import { formatIfDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readList, readText } from '../../../utils/read';
import { StoreImageBaseConfig } from '../shared/StoreImageBaseConfig';

/** Further fields of the service's record pass through. */
export interface StoreImage extends UnknownRecord {
  id: string;
  /** The document type. */
  type: string;
  category: string;
  imageState: string;
  subtitle: string;
  notes: string;
}

/** One document type of a category, with its photos. Further fields of settings and service pass through. */
export interface DocumentTypeRow extends UnknownRecord {
  documentType: string;
  allowImageUpload: boolean;
  category: string;
  images: StoreImage[];
}

const DAY = 'MMMM D, YYYY';

export const storeImageTransfromer = (list: readonly unknown[]): StoreImage[] =>
  list.filter(isRecord).map((record) => ({
    ...record,
    id: readText(record, 'id'),
    type: readText(record, 'type'),
    category: readText(record, 'category'),
    imageState: readText(record, 'imageState'),
    subtitle: `${readText(record, 'createdBy.actorName')} | ${formatIfDate(record.createdAt, DAY)}`,
    notes: record.imageState === 'APPROVED' ? `Approved: ${formatIfDate(record.reviewedAt, DAY)}` : '',
  }));

/** The rows with a category's document types laid over them: known ones keep place and photos, new ones go last. */
export const withDocumentTypes = (
  rows: readonly DocumentTypeRow[],
  category: string,
  documentTypeMap: unknown,
  categoryTypes: readonly unknown[],
): DocumentTypeRow[] => {
  const byType = new Map(rows.map((row) => [row.documentType, row]));
  for (const entry of readList(documentTypeMap, 'documentTypeImageDetails').filter(isRecord)) {
    const documentType = readText(entry, 'documentType');
    byType.set(documentType, {
      ...categoryTypes.filter(isRecord).find(({ categoryTypeENUM }) => categoryTypeENUM === documentType),
      ...entry,
      documentType,
      allowImageUpload: readFlag(entry, 'allowImageUpload'),
      category,
      images: byType.get(documentType)?.images ?? [],
    });
  }
  return [...byType.values()];
};

/** The rows with a category's photos shared out by type; those of other categories stay as they are. */
export const withImages = (
  rows: readonly DocumentTypeRow[],
  category: string,
  images: readonly StoreImage[],
): DocumentTypeRow[] =>
  rows.map((row) =>
    row.category === category
      ? { ...row, images: images.filter(({ type }) => type === row.documentType) }
      : row,
  );

/** The configured texts and rules of a category or a document type. */
export const categorySettingsOf = (id: string): unknown =>
  ownEntry(StoreImageBaseConfig.getInstance().getConfig().storeImageCategory, id);
