import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Content } from '../../../components/steps/outcomeStyles';
import type { SuccessScreenProps } from '../../../components/steps/SuccessScreen';
import { SuccessScreen } from '../../../components/steps/SuccessScreen';
import { openScreens, placeOf, whenBackOn } from '../../../navigation/openScreens';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { WayOutOptions } from '../../../routing/wayOut';
import { wayOut } from '../../../routing/wayOut';
import { KefImage } from '../../../uikit/images/KefImage';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H20PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { IMAGE_URL } from '../constants/deviceFlowImages';
import { CONGRATULATIONS_MSG, DAZEZADI_LINK_SUCCESS } from '../constants/deviceFlowTexts';

const SHOWN_MS = 2000;

interface MerchantCodeSuccessProps extends Pick<SuccessScreenProps, 'params' | 'redirectMessage'> {
  redirectRoute: string;
}

/**
 * Tells that the merchant's code was right, and moves on by itself. The code is used up, so it also does after one step
 * back; but not once the code's own step has closed, since the next step cannot be left.
 */
export const MerchantCodeSuccess = ({ redirectRoute, params, redirectMessage }: MerchantCodeSuccessProps) => {
  const life = useScreenLife();
  useOnOpen(() => {
    const codeStep = openScreens()[placeOf(life) - 1];
    setTimeout(() => {
      const shown = life.isOpen ? life : codeStep;
      if (shown) whenBackOn(shown, () => NavigationHelper.navigate(redirectRoute, params));
    }, SHOWN_MS);
  });
  return (
    <SuccessScreen
      successText="Service Activation code verified successfully"
      redirectMessage={redirectMessage}
    />
  );
};

/** For the page of a finished job: there is nothing to go back to, and nothing that the agent could give up. */
export const blockBack = () => true;

/** A success whose button is the only way on. */
export const StepSuccess = (props: SuccessScreenProps) => {
  useOnTopBackHandler(blockBack);
  return <SuccessScreen autoRedirect={false} {...props} />;
};

interface TimedSuccessProps extends SuccessScreenProps, Pick<WayOutOptions, 'flow'> {
  target: string;
}

/** A success that ends its flow by itself: after `delay` the agent is back on `target`, which gets `params`. */
export const TimedSuccess = ({ target, flow, params, delay = SHOWN_MS, ...success }: TimedSuccessProps) => {
  const life = useScreenLife();
  useOnTopBackHandler(blockBack);
  useOnOpen(() => life.after(delay, () => wayOut(life, target, { flow, params })));
  return <SuccessScreen {...success} />;
};

const Ground = styled.View`
  flex: 1;
  background-color: ${Color.Separator.lite};
`;

const Celebration = KefImage`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: 404px;
`;

const Device = KefImage`
  margin-top: 143px;
`;

const Words = styled(H20PrimaryText)`
  text-align: center;
`;

/** The last page of a speaker's setup; `children` is its button. */
export const DeviceReadyPage = ({
  picture,
  children,
}: {
  picture: string | undefined;
  children: ReactNode;
}) => {
  useOnTopBackHandler(blockBack);
  return (
    <Ground>
      <Content>
        <Celebration source={{ uri: IMAGE_URL.CELEBRATION_IMG }} />
        <Device source={{ uri: picture }} width={242} height={278} />
        <Words role="heading">{CONGRATULATIONS_MSG}</Words>
        <Words>{DAZEZADI_LINK_SUCCESS}</Words>
        <Flex1 />
      </Content>
      {children}
    </Ground>
  );
};
