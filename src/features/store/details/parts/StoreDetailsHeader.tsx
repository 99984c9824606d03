/*
 * Draws the top of the store page: name and description beside the survey buttons, with coloured
 * tags below. The survey buttons share one set of props, so both concern the same merchant and
 * store; the audit button appears only with its permission. StoreTags filters the tags before
 * drawing, and the tag row vanishes when none remain.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { awaitAgentFix } from '../../../../device/locationActions';
import { TurnmossButton } from '../../../../forms/TurnmossButton';
import { checkUserPermission } from '../../../../routing/checkUserPermission';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import type { StoreIds } from '../../shared/StoreDetailsNetworkHelper';
import type { StoreTag } from '../storeRecords';

const StoreHeaderContainer = styled.View`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const StoreHeaderContent = styled.View`
  flex: 1;
  gap: ${Spacing.S4}px;
  margin-right: ${Spacing.S8}px;
`;

const StoreHeaderTitle = Heading.H4().Bold;

const StoreHeaderDescription = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const Surveys = styled.View`
  gap: ${Spacing.S8}px;
`;

const SurveyPill = styled(TurnmossButton)`
  min-height: ${Spacing.S32}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S12}px;
  border: 1px solid ${Color.Main.secondary};
  border-radius: ${Spacing.S16}px;
`;

const TagRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${Spacing.S8}px;
`;

const TagElement = styled.View`
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
`;

const TagText = Heading.H6().Bold;

const StoreTags = ({ tags }: { tags: readonly StoreTag[] }) => {
  // Drops tags without a value and keeps one per value, since value is also the React key. A Map
  // keeps the place of the first entry but the data of the last: A (red), B, A (blue) come out as
  // A (blue), B.
  const byValue = new Map(tags.filter(({ value }) => value).map((tag) => [tag.value, tag]));
  return byValue.size === 0 ? null : (
    <TagRow>
      {[...byValue.values()].map(({ value, bgColorCode, textColorCode }) => (
        <TagElement key={value} style={{ backgroundColor: bgColorCode }}>
          <TagText style={{ color: textColorCode }}>{value}</TagText>
        </TagElement>
      ))}
    </TagRow>
  );
};

/**
 * The ids that come in through StoreIds go to the survey forms; the header does not display them.
 */
interface StoreDetailsHeaderProps extends StoreIds {
  displayName: string;
  description: string;
  mainPageTags: readonly StoreTag[];
}

export const StoreDetailsHeader = ({
  displayName,
  description,
  merchantId,
  storeId,
  mainPageTags,
}: StoreDetailsHeaderProps) => {
  const { SURVEY_FORM_ID, STORE_SURVEY, STORE_AUDIT, USER_PERMISSIONS } = AppConstants;
  // awaitAgentFix is handed over as a function, not called, so drawing the header does not itself
  // ask for a location. When it runs is up to TurnmossButton.
  const form = { merchant: { merchantId, storeId }, agentLocation: awaitAgentFix };
  return (
    <StoreHeaderContainer>
      <FlexRow>
        <StoreHeaderContent>
          <StoreHeaderTitle role="heading">{displayName}</StoreHeaderTitle>
          <StoreHeaderDescription numberOfLines={1}>{description}</StoreHeaderDescription>
        </StoreHeaderContent>
        <Surveys>
          <SurveyPill {...form} buttonText={STORE_SURVEY} formType={SURVEY_FORM_ID.STORE_SURVEY} />
          {checkUserPermission(USER_PERMISSIONS.STORE_AUDIT) ? (
            <SurveyPill {...form} buttonText={STORE_AUDIT} formType={SURVEY_FORM_ID.STORE_AUDIT} />
          ) : null}
        </Surveys>
      </FlexRow>
      <StoreTags tags={mainPageTags} />
    </StoreHeaderContainer>
  );
};
