/*
 * Shows the benefits of the speaker as a heading, a description and a two-column grid of tiles,
 * and sends the agent on to the store scan. It holds no deployment and makes no request: moves is
 * all it builds, and the deployment begins when the store scan's provider is constructed.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { Page } from '../../../../components/layout/Page';
import { StringFormatter } from '../../../../components/layout/StringFormatter';
import { StepAction } from '../../../../components/steps/StepAction';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { GridView } from '../../../../uikit/layout/GridView';
import { H14GreyText, H20PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { FlowMoves } from '../../../shared/FlowMoves';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import {
  CONTINUE_BTN,
  SB_BENEFITS,
  SB_BENEFITS_DESCRIPTION,
  SB_BENEFITS_HEADER,
  SB_BENEFITS_LIST,
} from '../../shared/constants/SbFlowTexts';

/**
 * Gap and padding go to the content container, because a ScrollView lays out its children there
 * and not in its outer frame.
 */
const Benefits = styled.ScrollView.attrs({ contentContainerStyle: { gap: 12, padding: 24 } })``;

/**
 * flex: 1 lets tiles in a row share its width evenly, and the minimum height still lets a longer
 * text stretch the tile.
 */
const Tile = styled.View`
  flex: 1;
  min-height: 86px;
  gap: 8px;
  padding: 12px;
  border-width: 1px;
  border-radius: 12px;
  border-color: ${Color.Separator.medium};
`;

const TileText = styled(StringFormatter)`
  font-size: 12px;
  color: ${Color.Text.dark};
`;

/**
 * Defined outside the component, so GridView gets the same function at each render. The icon in a
 * list entry must be a key of IconRegistry.
 */
const renderTile = ({ text, icon }: (typeof SB_BENEFITS_LIST)[number]) => (
  <Tile>
    <SvgIcon svg={IconRegistry[icon]} />
    <TileText text={text} />
  </Tile>
);

/** What the agent tells the merchant before a deployment begins. */
export const SbBenefits = () => {
  // The deployment steps get their moves from SbDeploymentProvider; here FlowMoves is made
  // directly for the mapping flow, as there is no deployment to read yet.
  const moves = useDataProvider((life) => new FlowMoves(life, TQ_WORK_FLOWS.MAPPING));
  // The grid's totalMargin has to follow the padding of Benefits: 24 on the left and 24 on the
  // right make 48.
  return (
    <Page>
      <RootAppBar
        title={SB_BENEFITS}
        hideClose
        onBackPress={() => moves.backTo(undefined, 'HeaderonBackPress')}
      />
      <Benefits>
        <H20PrimaryBoldText role="heading">{SB_BENEFITS_HEADER}</H20PrimaryBoldText>
        <H14GreyText>{SB_BENEFITS_DESCRIPTION}</H14GreyText>
        <GridView
          items={SB_BENEFITS_LIST}
          renderItem={renderTile}
          mainAxisItems={2}
          totalMargin={48}
          rowGap={12}
          columnGap={12}
        />
      </Benefits>
      <StepAction text={CONTINUE_BTN} onPress={() => moves.push(ROUTERS.SbScanStoreQR, 'onContinue')} />
    </Page>
  );
};
