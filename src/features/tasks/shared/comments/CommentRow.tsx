import styled from 'styled-components/native';
import { H12GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { formatWith } from '../../../../utils/date';
import { TaskConstants } from '../TaskConstants';
import type { TaskComment } from '../taskRecords';

const Row = styled.View<{ $hasBorder: boolean }>`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S12}px 0;
  border-bottom-width: ${({ $hasBorder }) => ($hasBorder ? 1 : 0)}px;
  border-bottom-color: ${Color.Separator.medium};
`;

interface CommentRowProps {
  comment: TaskComment;
  showBottomBorder?: boolean;
}

export const CommentRow = ({ comment, showBottomBorder = false }: CommentRowProps) => (
  <Row $hasBorder={showBottomBorder}>
    <H14PrimaryBoldText>{`${comment.commenterName} (${comment.commenterAgentType})`}</H14PrimaryBoldText>
    <H14PrimaryText>{comment.content}</H14PrimaryText>
    {comment.createdAt > 0 ? (
      <H12GreyText>{formatWith(comment.createdAt, TaskConstants.COMMENT_TIME_FORMAT)}</H12GreyText>
    ) : null}
  </Row>
);
