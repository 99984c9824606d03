import type { ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { SearchEntry } from '../../../components/inputs/SearchEntry';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12AccentBoldText,
  H12GreyText,
  H12PrimaryText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H14WhiteText,
} from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { PosTerminal } from './POSSetupProviderImpl';
import { PosSetupTexts } from './PosSetupTexts';

const { POS_DEMO_STEPS, POS_DEMO_STEPS_DESCRIPTION, DEMO_STEP_2 } = PosSetupTexts;

const Block = styled.View`
  gap: 6px;
  padding: 0 16px 16px;
`;

const EntryRow = styled(FlexRowAlignCenter)<{ $isError: boolean }>`
  min-height: 52px;
  padding: 0 8px;
  border-width: 1px;
  border-radius: 8px;
  border-color: ${({ $isError, theme }) => ($isError ? theme.color.tag.error : theme.color.main.medium)};
`;

const Pill = styled(OpacityTouchable)`
  padding: 8px 16px;
  border-radius: 100px;
  background-color: ${Color.Main.secondary};
`;

const Refusal = styled(H12PrimaryText)`
  color: ${Color.Tag.error};
`;

const Step = ({ name, children }: { name: keyof typeof POS_DEMO_STEPS; children?: ReactNode }) => (
  <Block>
    <H14PrimaryBoldText role="heading">{POS_DEMO_STEPS[name]}</H14PrimaryBoldText>
    <H14GreyText>{POS_DEMO_STEPS_DESCRIPTION[name]}</H14GreyText>
    {children}
  </Block>
);

interface InputWithButtonProps {
  textValue: string;
  error: boolean;
  /** Without it there is no button. */
  onBtnPress?: (text: string) => unknown;
}

const InputWithButton = ({ textValue, error, onBtnPress }: InputWithButtonProps) => {
  const [text, setText] = useState(textValue);
  const [isBusy, run] = useOneAtATime();
  return (
    <EntryRow $isError={error}>
      <SearchEntry
        aria-label={PosSetupTexts.ENTER_TRANSACT_ID}
        placeholder="Enter here"
        keyboardType="number-pad"
        returnKeyType="done"
        value={text}
        onChangeText={setText}
      />
      {onBtnPress ? (
        <Pill disabled={isBusy} aria-busy={isBusy} onPress={() => run(() => onBtnPress(text))}>
          <H14WhiteText>{PosSetupTexts.VERIFY}</H14WhiteText>
        </Pill>
      ) : null}
    </EntryRow>
  );
};

const Outcome = ({ transactionVerified, transactionErr }: PosTerminal) => {
  useAnnouncement(transactionVerified ? PosSetupTexts.TRANSACTION_VERIFIED : transactionErr);
  if (transactionVerified) return <H12AccentBoldText>{PosSetupTexts.TRANSACTION_VERIFIED}</H12AccentBoldText>;
  return transactionErr ? (
    <Refusal>{transactionErr}</Refusal>
  ) : (
    <H12GreyText>{PosSetupTexts.ENTER_TRANSACT_ID}</H12GreyText>
  );
};

interface StepContentProps {
  posData: PosTerminal;
  merchantId: string;
  storeId: string;
  verifyTransaction: (terminalId: string, last4Digit: string) => unknown;
}

/** The three steps of one terminal. */
export const StepContent = ({ posData, merchantId, storeId, verifyTransaction }: StepContentProps) => {
  const { zqTerminalId, providerId, transactId, transactionVerified, transactionErr } = posData;
  const details = [
    [DEMO_STEP_2.ZQ_SID, storeId],
    [DEMO_STEP_2.ZQ_MID, merchantId],
    [DEMO_STEP_2.ZQ_TID, zqTerminalId],
    [DEMO_STEP_2.ProviderID, providerId],
  ];
  return (
    <>
      <Step name="STEP_1" />
      <Step name="STEP_2">
        {details.map(([label, value]) => (
          <H14PrimaryText key={label}>
            {`• ${label}`}
            <H14PrimaryBoldText>{value}</H14PrimaryBoldText>
          </H14PrimaryText>
        ))}
      </Step>
      <Step name="STEP_3">
        <InputWithButton
          textValue={transactId}
          error={Boolean(transactionErr)}
          onBtnPress={transactionVerified ? undefined : (text) => verifyTransaction(zqTerminalId, text)}
        />
        <Outcome {...posData} />
      </Step>
    </>
  );
};
