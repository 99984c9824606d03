import styled from 'styled-components/native';
import { glyph } from '../../../../constants/icons/artwork';
import { createDrawing } from '../../../../constants/icons/createDrawing';
import { mdiFileDocumentOutline } from '../../../../constants/icons/paths';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H12PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { getMinutesINMMSSFormat } from '../../../../utils/date';
import { readFlag, readNumber, readText } from '../../../../utils/read';
import type { FlowMoves } from '../../../shared/FlowMoves';
import { InsertSimStep } from '../../../shared/steps/powerOnSteps';
import { useBackgroundTimer } from '../../../shared/useBackgroundTimer';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';

const DocumentIcon = createDrawing(glyph(mdiFileDocumentOutline));

const GuideRow = styled(FlexRowAlignCenter)`
  gap: 8px;
  padding: 0 16px;
  background-color: ${Color.Background.secondaryTint};
`;

const GuideLink = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  min-height: 48px;
`;

const EmployeeGuideCard = ({ cardDetails, moves }: { cardDetails: unknown; moves: FlowMoves }) => {
  const { main } = useThemeInComp().theme.color;
  const title = readText(cardDetails, 'title');
  const onViewGuideClick = () =>
    moves.life.isOnTop &&
    moves.push(ROUTERS.WebView, 'onViewGuideClick', { uri: readText(cardDetails, 'link'), title });
  return readFlag(cardDetails, 'show') ? (
    <GuideRow>
      <Flex1>
        <H12PrimaryText>{title}</H12PrimaryText>
      </Flex1>
      <GuideLink onPress={onViewGuideClick}>
        <SvgIcon svg={DocumentIcon} width={16} height={16} fill={main.secondary} />
        <H12AccentBoldText>{readText(cardDetails, 'actionText')}</H12AccentBoldText>
      </GuideLink>
    </GuideRow>
  ) : null;
};

/** Holds the agent back until the device has had the time to start with its SIM card. */
export const InsertSimContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, StepProvider);
  const { timeRemaining } = useBackgroundTimer(readNumber(screen.params, 'buttonActivationTimer.time'));
  const isWaiting = timeRemaining > 0;
  const time = isWaiting ? getMinutesINMMSSFormat(Math.ceil(timeRemaining / 1000)) : '';
  return (
    <InsertSimStep
      {...provider.frame('title')}
      headerComponent={
        <EmployeeGuideCard cardDetails={screen.params.actionGuideWidget} moves={provider.moves} />
      }
      picture={provider.text('imageSource')}
      notice={`${provider.text('buttonActivationTimer.title')} ${time}`}
      isDisabled={isWaiting}
      onPress={provider.onComplete}
    />
  );
};
