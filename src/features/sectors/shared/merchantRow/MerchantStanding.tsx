import styled from 'styled-components/native';
import type { IconName } from '../../../../constants/IconRegistry';
import { findIcon } from '../../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12WhiteText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { ownEntry } from '../../../../utils/object';
import type { MerchantItem } from './merchantItem';

const TIER_ICONS: Readonly<Record<string, IconName>> = {
  GOLD: 'GoldStar',
  SILVER: 'SilverStar',
  BRONZE: 'BronzeStar',
};

export const getTagIcon = (tag: string): SvgDrawing | undefined => findIcon(ownEntry(TIER_ICONS, tag));

/** The change from the base count to this week's; a fall keeps its sign even where it rounds to nothing. */
export const getTrend = (base?: number, thisWeek?: number): { text: string; isRise: boolean } | undefined => {
  if (base === undefined || thisWeek === undefined || base === thisWeek) return undefined;
  const isRise = thisWeek > base;
  const percent = base === 0 ? 100 : Math.round((Math.abs(thisWeek - base) * 100) / base);
  return { text: `${isRise ? '+' : '-'}${percent}%`, isRise };
};

const Pill = styled.View<{ $isRise: boolean }>`
  min-width: 48px;
  min-height: 20px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S6}px;
  border-radius: 20px;
  background-color: ${({ $isRise, theme }) => ($isRise ? theme.color.tag.success : theme.color.tag.error)};
`;

const TierBox = styled.View`
  width: 20px;
  height: 20px;
  margin-right: ${Spacing.S8}px;
`;

export const GetTrend = ({
  lastWeekTrns,
  thisWeekTrans,
}: {
  lastWeekTrns?: number;
  thisWeekTrans?: number;
}) => {
  const trend = getTrend(lastWeekTrns, thisWeekTrans);
  return trend ? (
    <Pill $isRise={trend.isRise}>
      <H12WhiteText>{trend.text}</H12WhiteText>
    </Pill>
  ) : null;
};

/** A store's tier star and its weekly trend. */
export const MerchantStanding = ({ merchant }: { merchant: MerchantItem }) => (
  <FlexRowAlignCenter>
    {merchant.tag ? (
      <TierBox>
        <SvgIcon svg={getTagIcon(merchant.tag)} width={20} height={20} />
      </TierBox>
    ) : null}
    <GetTrend
      lastWeekTrns={merchant.lastTwoWeeksTransaction}
      thisWeekTrans={merchant.lastSevenDaysTransaction}
    />
  </FlexRowAlignCenter>
);
