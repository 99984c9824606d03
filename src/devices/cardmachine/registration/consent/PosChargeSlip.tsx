import { useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../../components/hooks/useOneAtATime';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { StringFormatter } from '../../../../components/layout/StringFormatter';
import { IconRegistry } from '../../../../constants/IconRegistry';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText, H12PrimaryBoldText, H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../../utils/read';
import { PlanForm } from '../../../shared/plan/deviceFields';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import type { PosChargeSlipParams } from './PosChargeSlipDataProvider';
import { PosChargeSlipDataProvider, StoreTitleDisplay } from './PosChargeSlipDataProvider';

const { CBS_NAME, DISPLAY_NAME } = StoreTitleDisplay;

const Card = styled.View`
  border-width: 1px;
  border-radius: 8px;
  border-color: ${Color.Separator.medium};
`;

const Option = styled(OpacityTouchable)<{ $hasRule: boolean }>`
  gap: 12px;
  padding: 16px;
  border-top-width: ${({ $hasRule }) => ($hasRule ? 1 : 0)}px;
  border-top-color: ${Color.Separator.medium};
`;

const Note = styled(H12GreyText)`
  padding: 12px;
  border-radius: 8px;
  background-color: ${Color.Tag.bgProgress};
`;

/** Step 3: which of the merchant's two names the machine prints. */
export const PosChargeSlip = ({ route, ...params }: PosChargeSlipParams & ScreenProps) => {
  const { main } = useThemeInComp().theme.color;
  const provider = useDataProvider((life) => new PosChargeSlipDataProvider(life));
  const [isBusy, run] = useOneAtATime();
  const [chosen, choose] = useState<string>();
  useScreenTransition(provider.screenFields(route.params));

  const merchant = provider.store.getPosMerchantDetails();
  const options = [
    { type: CBS_NAME, label: 'CBS Merchant Name', name: readText(merchant, 'cbsName') },
    { type: DISPLAY_NAME, label: 'Display Name', name: readText(merchant, 'merchantName') },
  ].filter(({ name }) => name);
  const selected = chosen ?? options[0]?.type ?? DISPLAY_NAME;

  return (
    <DeviceStep
      texts={PosFlowConstants.POS_STEPS.POSChargeSlip}
      onPress={() => run(() => provider.onContinue(params, selected))}
      isBusy={isBusy}
    >
      <PlanForm>
        <Card>
          {options.map(({ type, label, name }, place) => (
            <Option
              key={type}
              $hasRule={place > 0}
              accessibilityRole="radio"
              aria-checked={type === selected}
              disabled={isBusy}
              onPress={() => choose(type)}
            >
              <FlexRowAlignCenter>
                <Flex1>
                  <H12GreyText>{label}</H12GreyText>
                  <H16PrimaryBoldText>{name}</H16PrimaryBoldText>
                </Flex1>
                {type === selected ? (
                  <SvgIcon svg={IconRegistry.CheckCircleFilled} fill={main.primary} />
                ) : (
                  <SvgIcon svg={IconRegistry.Radio} fill={main.medium} />
                )}
              </FlexRowAlignCenter>
              {type === DISPLAY_NAME ? (
                <Note>
                  <H12PrimaryBoldText>{PosFlowConstants.NOTE}</H12PrimaryBoldText>
                  <StringFormatter text={PosFlowConstants.CHANGE_DISPLAY_TEXT_NOTE} />
                </Note>
              ) : null}
            </Option>
          ))}
        </Card>
      </PlanForm>
    </DeviceStep>
  );
};
