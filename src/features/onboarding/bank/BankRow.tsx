/*
 * Draws the rows in which banks and bank accounts are shown and picked. An account row reads the
 * account's `ifsc`, looks up the bank's name by it and puts both lines into the plain bank row,
 * which builds the logo's address from the same key. The choice wraps whatever row it is given in
 * a radio control and holds no state of its own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { RadioButton } from '../../../components/pickers/RadioButton';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { encodeValue } from '../../../net/apiPath';
import { useAppSelector } from '../../../store/storeHooks';
import { KefImage } from '../../../uikit/images/KefImage';
import { Flex1, Flex1RowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';

const Logo = KefImage`
  width: ${Spacing.S32}px;
  height: ${Spacing.S32}px;
  margin-right: ${Spacing.S12}px;
`;

const AccountNumber = Body.L().Bold;

const BankName = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

const Choice = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S56}px;
  padding-right: ${Spacing.S16}px;
`;

/** A bank's logo beside some lines. */
export const BankRow = ({ bankKey, children }: { bankKey: string; children: ReactNode }) => (
  <Flex1RowAlignCenter>
    <Logo
      source={{
        uri: `${String(getGeneralConfigValue(GeneralConfigKeys.BANK_IMAGE_URL))}${encodeValue(bankKey)}.png`,
      }}
    />
    <Flex1>{children}</Flex1>
  </Flex1RowAlignCenter>
);

/** The bank has a name only where the account's `ifsc` is a supported bank's prefix. */
export const BankAccountRow = ({ account }: { account: unknown }) => {
  // One text serves as the logo's key and as the key of the name map: for `KVRG` the image address
  // ends in `KVRG.png`.
  const ifsc = readText(account, 'ifsc');
  // Selects the one name and not the whole map, so a change to other banks' entries doesn't redraw
  // this row.
  const bankName = useAppSelector((state) => ownEntry(state.bankList.bankIfscMap, ifsc));
  return (
    <BankRow bankKey={ifsc}>
      <AccountNumber>{readText(account, 'accountNo')}</AccountNumber>
      {bankName ? <BankName>{bankName}</BankName> : null}
    </BankRow>
  );
};

interface BankChoiceProps {
  isChosen: boolean;
  onChoose: () => void;
  children: ReactNode;
}

/**
 * The row as a whole has the radio role and the checked state, while the drawn button is hidden
 * from screen readers, so that one choice isn't read out twice. The button gets `onChoose` as
 * well, because a press that lands on it may not reach the row.
 */
export const BankChoice = ({ isChosen, onChoose, children }: BankChoiceProps) => (
  <Choice accessibilityRole="radio" aria-checked={isChosen} onPress={onChoose}>
    <View aria-hidden>
      <RadioButton selected={isChosen} onSelection={onChoose} />
    </View>
    {children}
  </Choice>
);
