/*
 * Sets up the generic searchable list for managers, so that both manager fields of the form look
 * and search alike. It supplies the icon, the digits-only entry and the row layout; titles, items
 * and handlers come from the caller.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';
import { SearchSelectionList } from '../controls/SearchSelectionList';
import type { EligibleManager } from './detailsRecords';

const Row = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
`;

const AVATAR_SIZE = 40;

/**
 * Kept at module level, so the list gets the same function on each render.
 */
const renderUserProfile = ({ item }: { item: EligibleManager }) => (
  <Row>
    <SvgIcon svg={IconRegistry.UserDefaultAvatar} width={AVATAR_SIZE} height={AVATAR_SIZE} />
    <Flex1>
      <H14PrimaryBoldText>{item.name}</H14PrimaryBoldText>
      <H12GreyText>{item.agentType}</H12GreyText>
      <H12GreyText>{item.phoneNumber}</H12GreyText>
    </Flex1>
  </Row>
);

/**
 * The row layout is fixed and left out of the props. The other presets stand before the spread, so
 * a caller that passes one of them replaces it.
 */
type ManagerFieldProps = Omit<ComponentProps<typeof SearchSelectionList<EligibleManager>>, 'renderListItem'>;

/** A manager, chosen from a list or found by phone number. */
export const ManagerField = (props: ManagerFieldProps) => (
  <SearchSelectionList
    dropdownRightIcon={IconRegistry.Search}
    searchPlaceHolder={AgentOnboardingLeadGenTexts.SEARCH_PLACEHOLDER}
    searchKeyboardType="numeric"
    searchRegex={/\D/g}
    searchMaxLength={AppConstants.PHONE_NUMBER_MAX_LENGTH}
    renderListItem={renderUserProfile}
    {...props}
  />
);
