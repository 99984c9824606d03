import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { Flex1 } from '../../uikit/layout/FlexLayouts';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { useBackHandler } from '../hooks/useBackHandler';
import { StepAction } from './StepAction';
import { StepFooter } from './StepFooter';

const PageBody = styled.View<{ $color: string | undefined }>`
  flex: 1;
  background-color: ${({ $color, theme }) => $color || theme.color.separator.lite};
`;

const Title = styled(Body.XL().Bold)`
  padding: 16px;
  font-size: 20px;
  color: ${Color.Text.dark};
`;

const StepNumber = styled(Body.XL().Bold)`
  font-size: 20px;
  color: ${Color.Main.primary};
`;

/** Beside a control the bar's own title would be cut; two lines of this one fill the bar's height. */
const NarrowTitle = styled(Body.L().Bold).attrs({ numberOfLines: 2, maxFontSizeMultiplier: 1.2 })`
  padding-left: 8px;
  line-height: 20px;
  color: ${Color.Text.lite};
`;

export interface StepLayoutWrapperProps {
  headerTitle?: string;
  rightComponent?: ReactNode;
  /**
   * The back arrow calls the current one. The back key calls the first, which answers whether it took the key.
   * Without one both go back one screen.
   */
  backHandler?: () => boolean;
  headerComponent?: ReactNode;
  hideStepTitle?: boolean;
  stepNumber?: number;
  stepTitle?: string;
  backgroundColor?: string;
  buttonText?: string;
  buttonOnClick?: () => void;
  showButtonLoader?: boolean;
  buttonDisabled?: boolean;
  /** With it, the action stands beside a progress bar. */
  stepperText?: string;
  stepperProgress?: number;
  children?: ReactNode;
  /** Screens hand over their own navigation, which is not needed here. */
  navigation?: unknown;
}

/** The frame of a numbered step: its owner keeps the data and decides where to go next. */
export const StepLayoutWrapper = ({
  headerTitle = '',
  rightComponent,
  backHandler,
  headerComponent,
  hideStepTitle = false,
  stepNumber,
  stepTitle,
  backgroundColor,
  buttonText = '',
  buttonOnClick,
  showButtonLoader,
  buttonDisabled,
  stepperText,
  stepperProgress,
  children,
}: StepLayoutWrapperProps) => {
  useBackHandler({ customHandler: backHandler });
  const action = {
    text: buttonText.toUpperCase(),
    onPress: buttonOnClick,
    isLoading: showButtonLoader,
    isDisabled: buttonDisabled,
  };
  return (
    <Flex1>
      <RootAppBar
        title={headerTitle}
        titleComponent={rightComponent ? <NarrowTitle role="heading">{headerTitle}</NarrowTitle> : undefined}
        onBackPress={backHandler}
        hideClose
        rightComponent={rightComponent}
      />
      <PageBody $color={backgroundColor}>
        {headerComponent}
        {hideStepTitle ? null : (
          <Title role="heading">
            {stepNumber === undefined ? null : <StepNumber>{`Step ${stepNumber}: `}</StepNumber>}
            {stepTitle}
          </Title>
        )}
        <Flex1>{children}</Flex1>
        {stepperText ? (
          <StepFooter stepperText={stepperText} stepperProgress={stepperProgress} action={action} />
        ) : (
          <StepAction {...action} />
        )}
      </PageBody>
    </Flex1>
  );
};
