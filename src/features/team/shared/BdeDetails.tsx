/*
 * Draws one agent's card from an untyped record, with name, last activity, work counts and
 * buttons. The fields needed for calling, for the daily activity and for the details are gathered
 * in one object that those actions share. The counts are kept apart, because a missing count is
 * treated differently from a zero. Opening the details first puts the agent's id into the store
 * and then swaps the screen.
 */
import styled from 'styled-components/native';
import { OutlinedCard, SeperatorLine, SpreadRow } from '../../../components/layout/cardStyles';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { makePhoneCall } from '../../../device/openOutside';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { useAppDispatch } from '../../../store/storeHooks';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { Flex1, FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readShown, readText } from '../../../utils/read';
import { readOptionalCount } from '../../sectors/shared/merchantRow/merchantItem';
import { loadSelectedAgentId } from '../agentDetails/fseDetailsActions';
import { CountRow, DailyActivityButton, LastActive, NoteChip, WorkCount } from '../agentParts';
import { ScorecardTexts } from '../scorecard/ScorecardTexts';

/**
 * There is no padding on the right, so the call button and the details link reach the card's inner
 * edge.
 */
const Card = styled(OutlinedCard)`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S8}px 0 ${Spacing.S4}px ${Spacing.S12}px;
`;

/**
 * Aligning to the start keeps the activity button at its own width instead of stretching it across
 * the column.
 */
const Person = styled(Flex1)`
  align-items: flex-start;
  gap: ${Spacing.S4}px;
  padding-bottom: ${Spacing.S4}px;
`;

/** One of a sector's agents, with the ways to call them, to their day and to their details. */
export const BdeDetails = ({ details }: { details: unknown }) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  const agent = {
    phoneNumber: readShown(details, 'phoneNumber'),
    userId: readText(details, 'userId'),
    name: `${readText(details, 'firstName')} ${readText(details, 'lastName')}`,
    role: readText(details, 'role'),
  };
  // Tested for truth below, so a verified count of 0 is hidden just like a missing one, while a 0
  // for the other two is passed on to be drawn.
  const verified = readOptionalCount(details, 'kycAndImpsVerifiedMerchant');
  const onboarded = readOptionalCount(details, 'onboardingMerchantCount');
  // The lower part, including the details link, is left out only if this and the onboarded count
  // are both undefined. With onboarded 0 and no serviced count it is still drawn; a verified count
  // alone does not bring it up.
  const serviced = readOptionalCount(details, 'servicedMerchantCount');

  // The route gets no parameters, so the id travels through the store and has to be dispatched
  // before the screen changes.
  const openDetails = () => {
    dispatch(loadSelectedAgentId(agent.userId));
    // The change is scheduled through the screen's life and does not run inside the press itself.
    // As a replace, it takes the current screen off the stack, so going back does not lead here.
    life.after(1, () => NavigationHelper.replace(ROUTERS.FseDetails));
  };

  return (
    <Card>
      <FlexRow>
        <Person>
          <CountRow>
            <H14PrimaryBoldText>{agent.name}</H14PrimaryBoldText>
            <NoteChip note={readText(details, 'shortNote')} />
          </CountRow>
          <LastActive agent={details} />
          {checkUserPermission(AppConstants.USER_PERMISSIONS.AGENT_ACTIVITY) ? (
            <DailyActivityButton agent={agent} open={NavigationHelper.navigate} />
          ) : null}
        </Person>
        <IconButton
          label={`Call ${agent.name}`}
          svg={IconRegistry.PhoneBlue}
          color={theme.color.icon.secondary}
          onPress={() => makePhoneCall(agent.phoneNumber)}
        />
      </FlexRow>
      {onboarded === undefined && serviced === undefined ? null : (
        <>
          <SeperatorLine />
          <SpreadRow>
            <CountRow>
              {verified ? (
                <WorkCount
                  label="KYC verified"
                  url={ScorecardTexts.IMAGE_URL.KYC_MO_RATIO}
                  count={verified}
                />
              ) : null}
              <WorkCount
                label={AppConstants.ONBOARDED}
                url={ScorecardTexts.IMAGE_URL.MERCHANT_ONBOARDING}
                count={onboarded}
              />
              <WorkCount
                label={AppConstants.SERVICED}
                icon={IconRegistry.MerchantServicing}
                count={serviced}
              />
            </CountRow>
            <Button type={ButtonTypes.link} text={AppConstants.DETAILS} onPress={openDetails} />
          </SpreadRow>
        </>
      )}
    </Card>
  );
};
