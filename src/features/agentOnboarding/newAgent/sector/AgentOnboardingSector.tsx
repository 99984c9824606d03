/*
 * Shows the sectors picked for a new agent as removable chips and leads on to the address step.
 * The list lives in the provider's `state`: the component observes it and sends presses back to
 * the provider, so it keeps no state of its own. Sectors are added on a separate search screen,
 * whose result comes back into the same `state` and redraws the chips. While the list is empty,
 * the chips are left out and the proceed button is disabled.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRow, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../../utils/useObservable';
import { usePageSeen } from '../../usePageSeen';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';
import { Field, FieldBox, FieldText } from '../controls/fieldStyles';
import { NewAgentFrame } from '../NewAgentFrame';
import { AgentOnboardingSectorDataProvider } from './AgentOnboardingSectorDataProvider';

const Texts = AgentOnboardingLeadGenTexts;

/**
 * Looks like an input but holds just an icon and a placeholder. Nothing can be typed here; the
 * touchable around it opens the search.
 */
const SearchBar = styled(FieldBox)`
  border-radius: ${Spacing.S24}px;
`;

const Chips = styled(FlexRow)`
  flex-wrap: wrap;
  gap: ${Spacing.S8}px;
`;

const Chip = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  min-height: ${Spacing.S40}px;
  padding: 0 ${Spacing.S12}px;
  border-radius: ${Spacing.S20}px;
  background-color: ${Color.Background.primaryTint};
`;

/**
 * `onBack`, `onProceed` and `onSectorSearchClick` are arrow fields of the provider and can be
 * handed over bare, while `removeSector` is an ordinary method that reads `this` and so needs the
 * closure. The sector id is both the key and the text of a chip, which relies on the provider
 * keeping the list free of duplicates.
 */
export const AgentOnboardingSector = () => {
  const { theme } = useThemeInComp();
  const provider = useDataProvider((life) => new AgentOnboardingSectorDataProvider(life));
  const { sectorList } = useObservable(provider.state);
  usePageSeen(AnalyticsEvents.SECTOR_SELECT_PAGE_SEEN);
  return (
    <NewAgentFrame
      title={Texts.ASSIGN_SECTOR_HEADER}
      heading={Texts.ASSIGN_SECTOR_HEADING}
      subText={Texts.ASSIGN_SECTOR_SUBTEXT}
      onBack={provider.onBack}
      buttonText={Texts.PROCEED_ADDRESS}
      isDisabled={sectorList.length === 0}
      onProceed={provider.onProceed}
    >
      <OpacityTouchable onPress={provider.onSectorSearchClick}>
        <SearchBar>
          <SvgIcon svg={IconRegistry.Search} fill={theme.color.icon.medium} />
          <FieldText $isPlaceholder>{Texts.SEARCH_SECTOR_ID}</FieldText>
        </SearchBar>
      </OpacityTouchable>
      {sectorList.length > 0 ? (
        <Field>
          <H14PrimaryBoldText>{Texts.ASSIGNED_SECTOR}</H14PrimaryBoldText>
          <Chips>
            {sectorList.map((sectorId) => (
              <Chip key={sectorId}>
                <H14PrimaryText>{sectorId}</H14PrimaryText>
                <OpacityTouchable
                  aria-label={`Remove ${sectorId}`}
                  onPress={() => provider.removeSector(sectorId)}
                >
                  <SvgIcon
                    svg={IconRegistry.Close}
                    fill={theme.color.icon.dark}
                    width={theme.n16}
                    height={theme.n16}
                  />
                </OpacityTouchable>
              </Chip>
            ))}
          </Chips>
        </Field>
      ) : null}
    </NewAgentFrame>
  );
};
