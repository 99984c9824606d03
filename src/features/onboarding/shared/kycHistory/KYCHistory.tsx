import { useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { getFormattedDate } from '../../../../utils/date';
import { ownEntry } from '../../../../utils/object';
import { readList, readNumber, readText, readTexts } from '../../../../utils/read';
import type { DocumentImages } from './KYCDocImages';
import { KYCDocImages } from './KYCDocImages';

export interface KycDocument extends DocumentImages {
  kycState: string;
  rejectReason: string;
}

/** The documents of one attempt of the history; `title` is the document's type. */
export const kycDocumentsOf = (attempt: unknown): KycDocument[] =>
  readList(attempt, 'kycDocList').map((document) => ({
    title: readText(document, 'kycIdType'),
    kycState: readText(document, 'kycState'),
    rejectReason: readText(document, 'rejectReason'),
    images: readTexts(document, 'images'),
  }));

const STATE_COLORS = {
  [AppConstants.REJECTED]: Color.Tag.error,
  [AppConstants.PENDING]: Color.Tag.alert,
  [AppConstants.UPLOADED]: Color.StatusHeader.pending,
};

const Attempt = styled.View<{ $isLast: boolean }>`
  padding: ${Spacing.S12}px 0;
  border-bottom-width: ${({ $isLast }) => ($isLast ? 0 : 1)}px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Row = styled(FlexRow)`
  margin-top: ${Spacing.S8}px;
`;

const Left = styled.View`
  width: 70%;
`;

const Right = styled.View`
  width: 30%;
  align-items: flex-end;
`;

const Name = Body.M().Regular;

const Note = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const State = styled(Body.S().Bold)<{ $state: string }>`
  color: ${({ $state }) => ownEntry(STATE_COLORS, $state) ?? Color.Text.dark};
`;

const Link = styled(Body.XS().Bold)`
  padding: ${Spacing.S4}px 0;
  color: ${Color.Text.secondary};
  text-align: right;
`;

const DocumentRow = ({ document, onView }: { document: KycDocument; onView: () => void }) => (
  <Row>
    <Left>
      {document.title ? <Name>{document.title}</Name> : null}
      {document.rejectReason ? <Note>{document.rejectReason}</Note> : null}
    </Left>
    <Right>
      {document.kycState ? <State $state={document.kycState}>{document.kycState}</State> : null}
      {document.images.length > 0 ? (
        <OpacityTouchable onPress={onView}>
          <Link>{AppConstants.VIEW_DOCUMENTS}</Link>
        </OpacityTouchable>
      ) : null}
    </Right>
  </Row>
);

interface KYCHistoryProps {
  /** As the service sent it. */
  list: readonly unknown[];
  merchantId: string;
}

/** A merchant's KYC attempts by date, each with its documents. */
export const KYCHistory = ({ list, merchantId }: KYCHistoryProps) => {
  const [viewed, setViewed] = useState<DocumentImages>();
  return (
    <ScrollView>
      {[...list.entries()].map(([place, attempt]) => {
        const date = readNumber(attempt, 'date') || readText(attempt, 'date');
        return date ? (
          <Attempt key={place} $isLast={place === list.length - 1}>
            <Note>{getFormattedDate(date, 'MMMM D, YYYY')}</Note>
            {[...kycDocumentsOf(attempt).entries()].map(([row, document]) => (
              <DocumentRow key={row} document={document} onView={() => setViewed(document)} />
            ))}
          </Attempt>
        ) : null;
      })}
      {viewed ? (
        <KYCDocImages
          header="Images"
          images={[viewed]}
          merchantId={merchantId}
          onClose={() => setViewed(undefined)}
        />
      ) : null}
    </ScrollView>
  );
};
