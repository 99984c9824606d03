import { memo } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

export interface DetailRow {
  label: string;
  value?: string;
  showIcon?: boolean;
  statusAdded?: boolean;
}

export const ReviewCard = styled.View`
  margin-top: ${Spacing.S12}px;
  padding: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const Title = styled(Body.L().Bold)`
  flex: 1;
`;

const Tag = styled(Body.S().Bold)<{ $isReviewed: boolean }>`
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  color: ${({ $isReviewed }) => ($isReviewed ? Color.Tag.success : Color.Tag.alert)};
  background-color: ${({ $isReviewed }) => ($isReviewed ? Color.Tag.bgSuccess : Color.Tag.bgPending)};
`;

const Link = styled(Body.M().Bold)`
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  color: ${Color.Text.secondary};
`;

const Row = styled(FlexRow)`
  margin-top: ${Spacing.S8}px;
`;

const Plain = Body.M().Regular;

const Label = styled(Plain)`
  width: 40%;
  color: ${Color.Text.medium};
`;

const Value = styled(Plain)`
  flex: 1;
`;

const StatusIcon = ({ isAdded }: { isAdded?: boolean }) => {
  const { status } = useThemeInComp().theme.color;
  return (
    <View accessible aria-label={isAdded ? 'Added' : 'Missing'}>
      <SvgIcon
        svg={isAdded ? IconRegistry.GreenCheckedCircle : IconRegistry.Error}
        fill={isAdded ? status.success : status.error}
        width={16}
        height={16}
      />
    </View>
  );
};

interface DetailSectionProps {
  title: string;
  isReviewed?: boolean;
  /** Stands in the tag's place until the section is reviewed. */
  ctaTitle?: string;
  ctaAction?: () => void;
  details: readonly DetailRow[];
}

/** One section of what has been captured, and whether it has been reviewed with the merchant. */
export const DetailSection = memo(
  ({ title, isReviewed = false, ctaTitle, ctaAction, details }: DetailSectionProps) => (
    <ReviewCard>
      <FlexRowAlignCenter>
        <Title role="heading">{title}</Title>
        {ctaTitle && !isReviewed ? (
          <DebouncedTouchable onPress={ctaAction}>
            <Link>{ctaTitle}</Link>
          </DebouncedTouchable>
        ) : (
          <Tag $isReviewed={isReviewed}>{isReviewed ? 'Reviewed' : 'Review Pending'}</Tag>
        )}
      </FlexRowAlignCenter>
      {details.map(({ label, value = '', showIcon, statusAdded }) => (
        <Row key={label}>
          <Label>{label}</Label>
          <Plain>{' : '}</Plain>
          {showIcon ? <StatusIcon isAdded={statusAdded} /> : null}
          <Value>{` ${value}`}</Value>
        </Row>
      ))}
    </ReviewCard>
  ),
);
DetailSection.displayName = 'DetailSection';
