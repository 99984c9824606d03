/*
 * Shows the picture and message of a finished replacement for a fixed time, then goes back to the
 * flow's first screen. It has no button and blocks the back action, so the timer is what moves the
 * agent on. The shared step hook supplies the provider and posts the enter and exit events.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { KefImage } from '../../../../uikit/images/KefImage';
import { H20PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { blockBack } from '../../../shared/steps/successSteps';
import { REPLACEMENT_SUCCESS_MSG } from '../../shared/constants/SbFlowTexts';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

/**
 * In milliseconds: 4000 keeps the page up for four seconds.
 */
const SHOWN_MS = 4000;

const Page = styled.View`
  flex: 1;
  justify-content: center;
  gap: 34px;
  background-color: ${Color.Background.lite};
`;

const Picture = KefImage`
  width: 100%;
  height: 340px;
`;

const Words = styled(H20PrimaryText)`
  padding: 0 16px;
  text-align: center;
`;

/** The replacement's last page, which gives way to its first by itself. */
export const SbReplacementActivationSuccess = () => {
  const { life, moves } = useReplacementStep(SbReplacementProvider);
  useOnTopBackHandler(blockBack);
  // The timer is set through the screen's life and started on opening, not during rendering, where
  // each new render would start another.
  useOnOpen(() =>
    life.after(SHOWN_MS, () => moves.backTo(ROUTERS.SbReplacement, 'activationSuccess=>timeout')),
  );
  return (
    <Page>
      <Picture source={{ uri: IMAGE_URL.REPLACE_SUCCESS }} />
      <Words role="heading">{REPLACEMENT_SUCCESS_MSG}</Words>
    </Page>
  );
};
