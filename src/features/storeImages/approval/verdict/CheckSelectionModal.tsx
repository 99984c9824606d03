/*
 * Shows a list of items in a sheet, keeps which of them are ticked, and hands the ticked ones to
 * the caller on submit. `useTicks` holds the ticks as `index` numbers, starting from
 * `defaultSelectIndex`; `TickList` draws the rows and reports each toggle, and the submit button
 * stays disabled while no listed item is ticked. The sheet has no visibility prop: it is open for
 * as long as it is rendered, so the caller opens and closes it by mounting and unmounting.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText, H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { StatusSubtitle } from '../../widgets/statusParts';
import { TickList, useTicks } from '../../widgets/TickList';

const Header = styled(FlexRowAlignCenter)`
  padding: ${Spacing.S16}px;
`;

const Footer = styled.View`
  padding: ${Spacing.S16}px;
`;

export interface CheckItem {
  /** Unique within its list. */
  index: number;
  label: string;
  desc: string;
}

/**
 * The default row. An item with an empty `desc` gets its label alone, without an empty subtitle
 * line below it.
 */
const renderTexts = ({ label, desc }: CheckItem) => (
  <>
    <H14PrimaryBoldText>{label}</H14PrimaryBoldText>
    {desc ? <StatusSubtitle>{desc}</StatusSubtitle> : null}
  </>
);

interface CheckSelectionModalProps<Item> {
  title: string;
  subtitle?: string;
  items?: readonly Item[];
  /**
   * Values of the items' own `index` field, which need not equal their places in the array.
   */
  defaultSelectIndex?: readonly number[];
  renderItem?: (item: Item) => ReactNode;
  /** Gets the ticked items in the order of the list. */
  handleSubmit: (ticked: Item[]) => void;
  submitButtonText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Called from the wrapper and from the close button, but not after a submit: `handleSubmit` has
   * to close the sheet itself.
   */
  onClose: () => void;
  hideCloseBtn?: boolean;
}

/** A checklist in a sheet, of which at least one item must be ticked. */
export const CheckSelectionModal = <Item extends CheckItem>({
  title,
  subtitle,
  items = [],
  defaultSelectIndex,
  renderItem = renderTexts,
  handleSubmit,
  submitButtonText = 'Submit',
  submitButtonStyle,
  onClose,
  hideCloseBtn = false,
}: CheckSelectionModalProps<Item>) => {
  const { theme } = useThemeInComp();
  const [ticked, toggle] = useTicks(defaultSelectIndex);
  // Filtering the items, not the ticks, gives the order of the list: ticks 2 then 0 yield items 0
  // and 2. A tick that matches no item drops out and does not enable the button.
  const chosen = items.filter(({ index }) => ticked.includes(index));
  return (
    <ModalWrapper isVisible onClose={onClose}>
      <SheetPanel>
        <Header>
          <Flex1>
            <H16PrimaryBoldText role="heading">{title}</H16PrimaryBoldText>
            {subtitle ? <StatusSubtitle>{subtitle}</StatusSubtitle> : null}
          </Flex1>
          {hideCloseBtn ? null : (
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              color={theme.color.icon.dark}
              onPress={onClose}
            />
          )}
        </Header>
        <TickList
          items={items}
          keyOf={({ index }) => index}
          ticked={ticked}
          onToggle={toggle}
          renderItem={renderItem}
        />
        <Footer>
          <Button
            type={ButtonTypes.primary}
            text={submitButtonText}
            width="100%"
            height={48}
            style={submitButtonStyle}
            disabled={chosen.length === 0}
            onPress={() => handleSubmit(chosen)}
          />
        </Footer>
      </SheetPanel>
    </ModalWrapper>
  );
};
