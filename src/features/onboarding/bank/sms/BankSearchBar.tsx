/*
 * Draws one bar in two forms, a title with a search button or an entry field with a close button.
 * Only the open or closed form is kept here; the search text belongs to the parent, which gets
 * each change through onChange.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { SearchEntry } from '../../../../components/inputs/SearchEntry';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';

const Bar = styled(FlexRowAlignCenter)`
  min-height: ${Spacing.S48}px;
  padding: 0 ${Spacing.S8}px 0 ${Spacing.S16}px;
  background-color: ${Color.Background.mediumLite};
`;

const Title = styled(Body.L().Bold)`
  flex: 1;
`;

/**
 * The parent must feed the text it receives back in as text, since the entry shows that value and
 * keeps no copy here.
 */
interface BankSearchBarProps {
  text: string;
  onChange: (text: string) => void;
}

/** The heading of the list of banks, which turns into its search field. */
export const BankSearchBar = ({ text, onChange }: BankSearchBarProps) => {
  const [isOpen, setOpen] = useState(false);
  const color = useThemeInComp().theme.color.icon.medium;
  // Clears the text as well as closing. Otherwise the parent would go on filtering its list by a
  // search that is no longer visible.
  const close = () => {
    onChange('');
    setOpen(false);
  };
  return isOpen ? (
    <Bar>
      <SearchEntry
        autoFocus
        accessibilityLabel="Bank name or code"
        maxLength={10}
        value={text}
        onChangeText={onChange}
      />
      <IconButton label="Close search" svg={IconRegistry.Close} color={color} onPress={close} />
    </Bar>
  ) : (
    <Bar>
      <Title>Choose from Bank</Title>
      <IconButton label="Search" svg={IconRegistry.Search} color={color} onPress={() => setOpen(true)} />
    </Bar>
  );
};
