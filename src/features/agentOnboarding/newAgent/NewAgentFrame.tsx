import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { Loader } from '../../../uikit/status/Loader';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';

const Form = styled.View`
  gap: ${Spacing.S20}px;
  padding: ${Spacing.S16}px;
`;

const Intro = styled.View`
  gap: ${Spacing.S4}px;
`;

const Busy = styled.View`
  height: ${Spacing.S48}px;
`;

const SQUARE = { borderRadius: 0 };

interface NewAgentFrameProps {
  title: string;
  heading: string;
  subText: string;
  /** For the arrow and the back key. */
  onBack: () => void;
  buttonText: string;
  isDisabled: boolean;
  isBusy?: boolean;
  onProceed: () => void;
  children: ReactNode;
}

/** The page of the three forms that make a new agent's profile. */
export const NewAgentFrame = ({
  title,
  heading,
  subText,
  onBack,
  buttonText,
  isDisabled,
  isBusy = false,
  onProceed,
  children,
}: NewAgentFrameProps) => {
  useOnTopBackHandler(() => {
    onBack();
  });
  return (
    <Page>
      <RootAppBar title={title} hideClose onBackPress={onBack} />
      <KefScrollView>
        <Form>
          <Intro>
            <H20PrimaryBoldText role="heading">{heading}</H20PrimaryBoldText>
            <H14GreyText>{subText}</H14GreyText>
          </Intro>
          {children}
        </Form>
      </KefScrollView>
      {isBusy ? (
        <Busy>
          <Loader zeroPadding />
        </Busy>
      ) : (
        <Button
          type={ButtonTypes.primary}
          text={buttonText}
          disabled={isDisabled}
          onPress={onProceed}
          style={SQUARE}
        />
      )}
    </Page>
  );
};
