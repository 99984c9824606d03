import type { ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { SeperatorLine } from '../../../components/layout/cardStyles';
import { GenericList } from '../../../components/lists/GenericList';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetBackdrop } from '../../../components/sheets/SheetBackdrop';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H16PrimaryBoldText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';

/** Its lower edge keeps room for the button, which is fixed there. */
const Panel = styled(SheetPanel)`
  max-height: 60%;
  padding-bottom: 56px;
`;

const Header = styled(FlexRowAlignCenter)`
  min-height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S4}px;
`;

const Option = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  min-height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S16}px;
`;

const Label = styled(H16PrimaryText)`
  flex: 1;
`;

export interface FilterChoice {
  key: string;
  displayText: string;
}

interface OptionsPanelProps {
  filterTitle: string;
  buttonText: string;
  buttonDisabled?: boolean;
  onClose: () => void;
  onSubmit: () => void;
  children: ReactNode;
}

/** The sheet around a list of choices. Only its cross and its button end it, not the back key. */
export const OptionsPanel = ({
  filterTitle,
  buttonText,
  buttonDisabled,
  onClose,
  onSubmit,
  children,
}: OptionsPanelProps) => {
  const { theme } = useThemeInComp();
  return (
    <ScreenModal transparent animationType="fade" onRequestClose={() => {}}>
      <SheetBackdrop>
        <Panel>
          <Header>
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              color={theme.color.icon.dark}
              onPress={onClose}
            />
            <H16PrimaryBoldText role="heading">{filterTitle}</H16PrimaryBoldText>
          </Header>
          <SeperatorLine />
          {children}
          <Button submit={onSubmit} buttonDisabled={buttonDisabled}>
            {buttonText}
          </Button>
        </Panel>
      </SheetBackdrop>
    </ScreenModal>
  );
};

interface RadioFilterProps extends Pick<OptionsPanelProps, 'filterTitle' | 'buttonText' | 'onClose'> {
  filterOptions: readonly FilterChoice[];
  /** Chosen at first. */
  selected?: string;
  onSubmit: (key: string) => void;
}

/** One choice of several, which counts only once the button is pressed. */
export const RadioFilter = ({ filterOptions, selected = '', onSubmit, ...panel }: RadioFilterProps) => {
  const { theme } = useThemeInComp();
  const [chosen, setChosen] = useState(selected);
  return (
    <OptionsPanel {...panel} onSubmit={() => onSubmit(chosen)}>
      <GenericList
        data={filterOptions}
        extraData={chosen}
        renderItem={({ item: { key, displayText } }) => (
          <Option accessibilityRole="radio" aria-checked={key === chosen} onPress={() => setChosen(key)}>
            <Label>{displayText}</Label>
            <SvgIcon
              svg={key === chosen ? IconRegistry.RadioChecked : IconRegistry.Radio}
              fill={theme.color.icon.secondary}
            />
          </Option>
        )}
      />
    </OptionsPanel>
  );
};
