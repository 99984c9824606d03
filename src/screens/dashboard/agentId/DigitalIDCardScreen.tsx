/*
 * Loads one agent's ID card and draws it with photo, role, name and validity, plus organization
 * and conditions where the employment type calls for them. A data provider fetches the card on
 * mount and reports through the state setters handed to it; the render then reads the untyped
 * answer field by field. Texts found in the settings under the employment type take precedence
 * over the answer's role and the app's own title. The back arrow and the provider share one
 * handler, which returns to the parent screen with a refresh signal.
 */
import { useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { ROUTERS } from '../../../constants/ROUTERS';
import { SECURITY } from '../../../host/Security';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { Color } from '../../../uikit/tokens/Color';
import type { UnknownRecord } from '../../../utils/object';
import { readRecord, readText } from '../../../utils/read';
import { AgentIdTexts } from '../shared/agentId/AgentIdTexts';
import { DigitalIDCardDataProvider } from './DigitalIDCardDataProvider';
import {
  AdminDetails,
  Card,
  Condition,
  ConditionBar,
  ConditionText,
  ConditionTitle,
  ProfileDetails,
  RoleChip,
  RoleText,
  VadlityView,
  ValidityText,
} from './digitalIDCardStyles';
import { FramedPhoto } from './FramedPhoto';
import { HeaderLogo } from './HeaderLogo';
import { useParentReturn } from './useParentReturn';

/**
 * Route params. Without them the agent id is an empty string and the way back leads to
 * ZubDashboard.
 */
interface DigitalIDCardScreenProps {
  agentId?: string;
  parentScreen?: string;
}

/**
 * Stands outside the component so that it is the same function on each render: useParentReturn
 * lists it as a dependency, and an inline function would give a new back handler every time. Each
 * call makes a new object, so a second return hands the parent a new reference.
 */
const newRefresh = () => ({ isRefresh: true });

/** Proves to a merchant who the agent is. */
export const DigitalIDCardScreen = ({
  agentId = '',
  parentScreen = ROUTERS.ZubDashboard,
}: DigitalIDCardScreenProps) => {
  // The sizes below follow the window. At a width of 400 the band is 240 high, the photo is 176
  // square, and its negative top margin lifts it 80 over the band's lower edge.
  const { width } = useWindowDimensions();
  // Stays unknown because its shape is the server's; the read helpers pick out single fields
  // during render.
  const [details, setCardDetails] = useState<unknown>({});
  // Starts as true so that the first render shows the loader and not a card without content.
  const [isLoading, updateLoading] = useState(true);
  // Keyed by employment type; an entry may hold a roleText and an idCardScreenTitle.
  const [employmentTypeMeta, setEmploymentTypeMeta] = useState<UnknownRecord>({});
  const goBackHandler = useParentReturn(parentScreen, newRefresh);
  const provider = useDataProvider(
    () =>
      new DigitalIDCardDataProvider({ setCardDetails, updateLoading, goBackHandler, setEmploymentTypeMeta }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: one card for each opening
  useEffect(() => void provider.getAgentDigitIDDetails(agentId), []);
  // The returned function lifts the block when the agent leaves the card. Without it, screenshots
  // would stay blocked on the screens that follow.
  useFocusedEffectWrapper(() => {
    SECURITY.preventScreenshot(true);
    return () => SECURITY.preventScreenshot(false);
  });

  const employmentType = readText(details, 'employmentType');
  const meta = readRecord(employmentTypeMeta, employmentType);
  // With a roleText of "Freelance Partner" and a server role of "FSE" the chip reads "Freelance
  // Partner"; without a roleText it reads "FSE". When both are empty no chip is drawn.
  const role = readText(meta, 'roleText') || readText(details, 'role');
  return (
    <Page>
      <RootAppBar
        title={readText(meta, 'idCardScreenTitle') || AgentIdTexts.titles.digital_id_card}
        onBackPress={goBackHandler}
        hideClose
      />
      <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center' }}>
        <HeaderLogo color={Color.Main.primary} height={width * 0.6} />
        {isLoading ? (
          <Loader />
        ) : (
          <Card>
            <FramedPhoto
              uri={readText(details, 'imagePublicUrl')}
              fallbackUri={AgentIdTexts.placeholderProfileImg}
              width={width * 0.44}
              overlap={width * 0.2}
            />
            {role ? (
              <RoleChip>
                <RoleText>{role}</RoleText>
              </RoleChip>
            ) : null}
            <ProfileDetails role="heading">{readText(details, 'agentName')}</ProfileDetails>
            {provider.showOrganization(employmentType) ? (
              <AdminDetails>{AgentIdTexts.Organization + readText(details, 'organization')}</AdminDetails>
            ) : null}
            <VadlityView>
              <ValidityText>
                {`${AgentIdTexts.valid_for_the_date} ${readText(details, 'validTill')}`}
              </ValidityText>
            </VadlityView>
            {provider.showTnC(employmentType) ? (
              <>
                <Flex1 />
                <Condition>
                  <ConditionBar />
                  <ConditionText>
                    <ConditionTitle>{AgentIdTexts.conditions}</ConditionTitle>
                    {AgentIdTexts.cardConditions}
                  </ConditionText>
                </Condition>
              </>
            ) : null}
          </Card>
        )}
      </ScrollView>
    </Page>
  );
};
