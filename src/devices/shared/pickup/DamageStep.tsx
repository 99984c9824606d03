import { useState } from 'react';
import styled from 'styled-components/native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H12PrimaryText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { isRecord } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { DAMAGE_DEGREE_CONFIRMATION, DAMAGE_DEGREE_CONFIRMATION_MESSAGE } from '../constants/deviceFlowTexts';
import type { StepFrameProps } from '../steps/DeviceStep';
import { DeviceStep } from '../steps/DeviceStep';
import type { ListSource } from '../useStepList';
import { ListPending, useStepList } from '../useStepList';

/* Fields of the service's own travel along in both records, and go back to it with the choice. */

interface DamageOption {
  title: string;
  isSelected?: unknown;
}

export interface DamageParam {
  title: string;
  options: DamageOption[];
}

const titled = (list: unknown[]) =>
  list.filter(isRecord).map((entry) => ({ ...entry, title: readText(entry, 'title') }));

const readDamageParams = (data: unknown): DamageParam[] =>
  titled(readList(data, 'params')).map((param) => ({
    ...param,
    options: titled(readList(param, 'options')),
  }));

const Rows = styled.ScrollView.attrs({ contentContainerStyle: { paddingHorizontal: 16 } })``;

const Row = styled(FlexRowAlignCenter)<{ $hasRule: boolean }>`
  gap: 12px;
  padding: 16px 0;
  border-top-width: ${({ $hasRule }) => ($hasRule ? 1 : 0)}px;
  border-top-color: ${Color.Separator.medium};
`;

const Chips = styled(FlexRowAlignCenter)`
  max-width: 66%;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 8px;
`;

const Chip = styled(OpacityTouchable)<{ $isChosen: boolean }>`
  min-height: 40px;
  min-width: 56px;
  align-items: center;
  justify-content: center;
  padding: 4px 12px;
  border-width: 1px;
  border-radius: 20px;
  border-color: ${({ $isChosen, theme }) => ($isChosen ? theme.color.tag.error : theme.color.main.medium)};
  background-color: ${({ $isChosen, theme }) => ($isChosen ? theme.color.tag.bgFailed : theme.color.background.lite)};
`;

export interface DamageStepProps extends StepFrameProps {
  /** The answer holds `data.params`. */
  damages: ListSource;
  /** Gets each parameter with its chosen option alone, once the agent has confirmed. The button spins until it has ended. */
  onContinue: (payload: { params: DamageParam[] }) => unknown;
}

/** The agent grades each kind of damage of a device that is taken back. */
export const DamageStep = ({ damages, onContinue, ...frame }: DamageStepProps) => {
  const life = useScreenLife();
  const list = useStepList(damages, 'params', readDamageParams);
  const [tapped, setTapped] = useState<Readonly<Record<number, DamageOption>>>({});
  const [isBusy, run] = useOneAtATime();

  const params = list.items ?? [];
  const choices = params.map(
    ({ options }, row) => tapped[row] ?? options.find(({ isSelected }) => isSelected === true),
  );

  const send = () =>
    onContinue({
      params: params.map((param, row) => ({
        ...param,
        options: [{ title: '', ...choices[row], isSelected: true }],
      })),
    });
  const confirm = () =>
    askAgent({
      heading: DAMAGE_DEGREE_CONFIRMATION,
      primaryMsg: DAMAGE_DEGREE_CONFIRMATION_MESSAGE,
      primaryBtnTxt: AppConstants.BUTTON_CANCEL,
      secondaryBtnTxt: 'CONTINUE',
      onSecondaryBtnClick: () => life.isOpen && void run(send),
    });

  return (
    <DeviceStep
      {...frame}
      onPress={confirm}
      isBusy={isBusy}
      isDisabled={!list.items || choices.includes(undefined)}
    >
      {list.items ? (
        <Rows>
          {params.map(({ title, options }, row) => (
            <Row key={title} $hasRule={row > 0}>
              <Flex1>
                <H12GreyText>{`Step ${row + 1}`}</H12GreyText>
                <H14PrimaryText>{title}</H14PrimaryText>
              </Flex1>
              <Chips>
                {options.map((option) => (
                  <Chip
                    key={option.title}
                    $isChosen={option === choices[row]}
                    accessibilityRole="radio"
                    aria-label={`${title}: ${option.title}`}
                    aria-checked={option === choices[row]}
                    onPress={() => setTapped((before) => ({ ...before, [row]: option }))}
                  >
                    <H12PrimaryText>{option.title.split(' ')[0]}</H12PrimaryText>
                  </Chip>
                ))}
              </Chips>
            </Row>
          ))}
        </Rows>
      ) : (
        <ListPending {...list} />
      )}
    </DeviceStep>
  );
};
