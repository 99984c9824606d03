import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { IconButton } from '../../uikit/buttons/IconButton';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';
import { GenericList } from '../lists/GenericList';
import { ModalWrapper } from '../modals/ModalWrapper';

export interface DropDownProps {
  fieldName?: string;
  /** What the field shows: the choice, or a prompt. */
  currentItemValue?: string;
  currentValue?: string;
  dropdownItemList: readonly string[];
  routeName?: string;
  showSeparator?: boolean;
  handleChange: (item: string, fieldName: string | undefined, index: number) => void;
}

const FieldLabel = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const Field = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 44px;
`;

const FieldText = styled(Body.L().Regular)<{ $isChosen: boolean }>`
  flex: 1;
  color: ${({ $isChosen, theme }) => ($isChosen ? theme.color.text.dark : theme.color.text.disabled)};
`;

const Separator = styled.View`
  height: 0.5px;
  background-color: ${Color.Main.disabled};
`;

const Sheet = styled.View`
  flex-shrink: 1;
  background-color: ${Color.Background.lite};
`;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 60px;
  padding: 0 ${Spacing.S8}px;
`;

const Title = styled(Body.L().Bold)`
  flex: 1;
  color: ${Color.Text.dark};
`;

const Row = styled(OpacityTouchable)`
  min-height: 60px;
  justify-content: center;
  padding: ${Spacing.S8}px ${Spacing.S20}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const RowText = styled(Body.L().Regular)<{ $isCurrent: boolean }>`
  color: ${({ $isCurrent, theme }) => ($isCurrent ? theme.color.main.secondary : theme.color.text.dark)};
`;

/** A field that lets the agent choose one of several texts, at the first tap. */
export const DropDown = ({
  fieldName,
  currentItemValue,
  currentValue,
  dropdownItemList,
  routeName,
  showSeparator = true,
  handleChange,
}: DropDownProps) => {
  const { theme } = useThemeInComp();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <View>
      <OpacityTouchable onPress={() => setIsOpen(true)}>
        {fieldName ? <FieldLabel>{fieldName}</FieldLabel> : null}
        <Field>
          <FieldText $isChosen={Boolean(currentValue)}>{currentItemValue}</FieldText>
          <SvgIcon svg={IconRegistry.ArrowDown} fill={theme.color.main.disabled} />
        </Field>
      </OpacityTouchable>
      {showSeparator ? <Separator /> : null}
      {/* An empty list keeps the request: the sheet shows when its texts arrive. */}
      <ModalWrapper isVisible={isOpen && dropdownItemList.length > 0} onClose={close}>
        <Sheet>
          <Header>
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              size={theme.n18}
              color={theme.color.text.dark}
              onPress={close}
            />
            <Title role="heading">{routeName}</Title>
          </Header>
          <GenericList
            data={dropdownItemList}
            extraData={currentValue}
            renderItem={({ item, index }) => (
              <Row
                aria-selected={item === currentValue}
                onPress={() => {
                  close();
                  handleChange(item, fieldName, index);
                }}
              >
                <RowText $isCurrent={item === currentValue}>{item}</RowText>
              </Row>
            )}
          />
        </Sheet>
      </ModalWrapper>
    </View>
  );
};
