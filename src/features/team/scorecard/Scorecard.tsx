import { useEffect, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { GreyPage, OutlinedCard, SpreadRow } from '../../../components/layout/cardStyles';
import { GenericList } from '../../../components/lists/GenericList';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ImageComponent } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H14GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { ScorecardCategory } from './ScoreCardDataProvider';

const Card = styled(OutlinedCard)`
  margin: ${Spacing.S12}px ${Spacing.S12}px 0;
  padding: 0 ${Spacing.S12}px;
`;

const Header = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S48}px;
`;

const Name = styled(H14PrimaryBoldText)`
  flex: 1;
`;

const Row = styled(SpreadRow)<{ $isFirst: boolean }>`
  padding: ${Spacing.S12}px 0;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${Color.Separator.lite};
`;

const Label = styled(H14GreyText)`
  flex: 1;
`;

const NoData = styled(H14GreyText)`
  padding: ${Spacing.S40}px ${Spacing.S16}px;
  text-align: center;
`;

interface CategoryCardProps extends ScorecardCategory {
  isExpanded: boolean;
  onToggle: () => void;
}

const CategoryCard = ({
  categoryName,
  categoryIcon,
  categoryValues,
  isExpanded,
  onToggle,
}: CategoryCardProps) => (
  <Card>
    <Header aria-expanded={isExpanded} onPress={onToggle}>
      {categoryIcon ? <ImageComponent url={categoryIcon} width={24} height={24} /> : null}
      <Name>{categoryName}</Name>
      <View style={{ transform: [{ rotate: isExpanded ? '0deg' : '270deg' }] }}>
        <SvgIcon svg={IconRegistry.ArrowDown} />
      </View>
    </Header>
    {isExpanded
      ? categoryValues.map(({ key, displayText, value }, index) => (
          <Row key={`${key}-${displayText}`} $isFirst={index === 0}>
            <Label>{displayText}</Label>
            <H14PrimaryBoldText>{value}</H14PrimaryBoldText>
          </Row>
        ))
      : null}
  </Card>
);

interface ScorecardProps {
  /** Absent while it loads: the other tab's figures may come long before. */
  scoreCard?: readonly ScorecardCategory[];
  /** The tab's label. */
  scorecardType: string;
}

/** One tab of figures. Its first category is open until the agent chooses otherwise. */
export const Scorecard = ({ scoreCard, scorecardType }: ScorecardProps) => {
  const [chosen, setChosen] = useState<string[]>();
  const expanded = chosen ?? (scoreCard ?? []).slice(0, 1).map(({ categoryName }) => categoryName);

  useEffect(() => postBulkEvent(AnalyticsEvents.SCORECARD_TYPE_OPENED, { scorecardType }), [scorecardType]);

  const toggle = (name: string) =>
    setChosen(expanded.includes(name) ? expanded.filter((other) => other !== name) : [...expanded, name]);

  return (
    <GreyPage>
      <GenericList
        data={scoreCard}
        showLoader={!scoreCard}
        extraData={expanded}
        contentContainerStyle={{ paddingBottom: 12 }}
        ListEmptyComponent={<NoData>{AppConstants.NO_DATA_TEXT}</NoData>}
        renderItem={({ item }) =>
          item.categoryValues.length === 0 ? null : (
            <CategoryCard
              {...item}
              isExpanded={expanded.includes(item.categoryName)}
              onToggle={() => toggle(item.categoryName)}
            />
          )
        }
      />
    </GreyPage>
  );
};
