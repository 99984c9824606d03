import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { readText } from '../../utils/read';
import { CopyToClipboard } from './CopyToClipboard';
import { ECopyToClipboardProperty } from './ECopyToClipboardProperty';

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  max-width: 100%;
  align-items: center;
  margin-bottom: 8px;
`;

const Plain = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

const Strong = Body.M().Bold;

/** Everything before, in and after the first occurrence; all of it before when there is none. */
const splitAt = (text: string, part: string): [string, string, string] => {
  const start = text.indexOf(part);
  return start < 0 ? [text, '', ''] : [text.slice(0, start), part, text.slice(start + part.length)];
};

export interface MerchantIDCellProps {
  /** A row of a merchant list. */
  item: unknown;
  /** The digits that the agent searched for. */
  phoneNumber?: string;
}

/** Tells merchants of the same name apart. */
export const MerchantIDCell = ({ item, phoneNumber = '' }: MerchantIDCellProps) => {
  const merchantId = readText(item, 'merchantId');
  const itemNumber = readText(item, 'phoneNumber');
  const IdText = phoneNumber ? Strong : Plain;
  const id = (
    <CopyToClipboard
      showCopy
      value={merchantId}
      property={ECopyToClipboardProperty.merchantId}
      renderValue={<IdText>{merchantId}</IdText>}
    />
  );
  if (!phoneNumber) {
    return (
      <Row>
        <Plain>{`${itemNumber} `}</Plain>
        <Plain>{' | '}</Plain>
        {id}
      </Row>
    );
  }
  const [before, found, after] = splitAt(itemNumber, phoneNumber);
  return (
    <Row>
      {id}
      <Plain>{' | '}</Plain>
      <Plain>
        {before}
        <Strong>{found}</Strong>
        {after}
      </Plain>
    </Row>
  );
};
