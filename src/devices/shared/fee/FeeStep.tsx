import type { ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { MaskedLoader } from '../../../components/layout/MaskedLoader';
import { Page } from '../../../components/layout/Page';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import type { FeeCardTexts } from './FeeCard';
import { FeeCard } from './FeeCard';
import type { FeePlan } from './FeePlan';

const Title = styled(H20PrimaryBoldText)`
  padding: 16px;
`;

const StepNumber = styled(H20PrimaryBoldText)`
  color: ${Color.Main.primary};
`;

const Cards = styled.ScrollView.attrs({ contentContainerStyle: { gap: 16, padding: 16, paddingTop: 0 } })``;

const Footer = styled(FlexRowAlignCenter)`
  gap: 8px;
  padding: 12px 16px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const HALF = { height: 40, style: { flex: 1 }, textStyle: { fontSize: 16 } };

export interface FeeStepProps {
  headerTitle: string;
  stepTitle: string;
  step?: number;
  /** For the arrow; the back key is the screen's own matter. */
  onBack?: () => void;
  /** The first is chosen until the agent presses another. Without plans only the titles show. */
  plans: readonly FeePlan[];
  /** A plan without texts is not drawn, and so never chosen. */
  textsOf: (plan: FeePlan, index: number) => FeeCardTexts | undefined;
  /** Covers the whole screen. */
  isLoading: boolean;
  keepText: string;
  onKeep: () => void;
  confirmText: string;
  onConfirm: (plan: FeePlan) => void;
  /** Between the cards and the buttons. */
  footerContent?: (plan: FeePlan) => ReactNode;
  /** In the place of the cards while there are none. */
  children?: ReactNode;
}

/** Shows what the merchant will be charged: the agent goes on with it, or the merchant keeps the device. */
export const FeeStep = ({ plans, textsOf, step, ...page }: FeeStepProps) => {
  const [pressed, setPressed] = useState<FeePlan>();
  const selected = plans.find((plan) => plan === pressed) ?? plans.find(textsOf);
  const hasChoice = plans.length > 1;

  const renderCard = (plan: FeePlan, index: number) => {
    const texts = textsOf(plan, index);
    return (
      texts && (
        <FeeCard
          key={plan.vandrelReferenceId}
          plan={plan}
          texts={texts}
          isSelected={hasChoice && plan === selected}
          onPress={hasChoice ? () => setPressed(plan) : undefined}
        />
      )
    );
  };

  return (
    <Page>
      <RootAppBar title={page.headerTitle} onBackPress={page.onBack} hideClose />
      <Title role="heading">
        {step ? <StepNumber>{`Step ${step}: `}</StepNumber> : null}
        {page.stepTitle}
      </Title>
      {selected ? (
        <>
          <Cards>{plans.map(renderCard)}</Cards>
          {page.footerContent?.(selected)}
          <Footer>
            <Button {...HALF} type={ButtonTypes.link} text={page.keepText} onPress={page.onKeep} />
            <Button
              {...HALF}
              type={ButtonTypes.primary}
              text={page.confirmText}
              onPress={() => page.onConfirm(selected)}
            />
          </Footer>
        </>
      ) : (
        page.children
      )}
      {page.isLoading ? <MaskedLoader /> : null}
    </Page>
  );
};
