import { useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1, FlexColumnCenter } from '../../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H14GreyText,
  H16PrimaryBoldText,
  H24PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { getObjectValue } from '../../../../utils/object';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { CONTINUE_BTN } from '../../shared/constants/SbFlowTexts';
import {
  AMNT_DUE,
  DUES_BODY_TEXT,
  DUES_CONFIRMATION_OPTIONS,
  DUES_NAV_TITLE,
  NO_PAYMENT_BTN,
  PAYMENT_BTN,
} from '../../shared/constants/SbServiceTexts';
import type { DuesAnswer } from './SbDuesCollectionDataProvider';
import { getDuesAmountInRupee, SbDuesCollectionDataProvider } from './SbDuesCollectionDataProvider';

const Body = styled.ScrollView.attrs({ contentContainerStyle: { flexGrow: 1 } })``;

const Dues = styled(FlexColumnCenter)`
  min-height: 45%;
  gap: 8px;
  padding: 16px 32px;
  background-color: ${Color.Tag.bgPending};
`;

const Amount = styled(H24PrimaryBoldText)`
  color: ${Color.Tag.error};
`;

const Advice = styled(H14GreyText)`
  text-align: center;
`;

const Question = styled.View`
  gap: 16px;
  padding: 16px;
`;

const Card = styled(OpacityTouchable)<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px;
  border-width: 1px;
  border-radius: 8px;
  border-color: ${({ $isSelected, theme }) => ($isSelected ? theme.color.main.primary : theme.color.separator.lite)};
`;

interface OptionProps {
  option: (typeof DUES_CONFIRMATION_OPTIONS.OPTIONS)[number];
  isSelected: boolean;
  onPress: () => void;
}

const Option = ({ option: { ICON, TITLE, MESSAGE }, isSelected, onPress }: OptionProps) => {
  const { main, tag, separator } = useThemeInComp().theme.color;
  const [icon, color] = ICON === 'YES' ? [IconRegistry.Check, main.primary] : [IconRegistry.Close, tag.error];
  return (
    <Card $isSelected={isSelected} accessibilityRole="radio" aria-checked={isSelected} onPress={onPress}>
      <SvgIcon svg={icon} fill={isSelected ? color : separator.medium} />
      <Flex1>
        <H16PrimaryBoldText>{TITLE}</H16PrimaryBoldText>
        <H12GreyText>{MESSAGE}</H12GreyText>
      </Flex1>
      <SvgIcon
        svg={isSelected ? IconRegistry.RadioChecked : IconRegistry.Radio}
        fill={isSelected ? main.primary : undefined}
        width={20}
        height={20}
      />
    </Card>
  );
};

const BUTTON_TEXTS = { YES: PAYMENT_BTN, NO: NO_PAYMENT_BTN };

/** A task's question: has the merchant paid what they owe, or do their speakers go back? */
export const SbDuesCollection = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbDuesCollectionDataProvider(life));
  const [answer, setAnswer] = useState<DuesAnswer>();
  useOnOpen(() => {
    provider.setSourceParams(params);
    // A push may have brought the open screen another merchant.
    setAnswer(undefined);
  }, params);
  useScreenEvents(provider.screenFields(ROUTERS.SbDuesCollection, params));
  return (
    <DeviceStep
      texts={{ headerTitle: DUES_NAV_TITLE, buttonText: answer ? BUTTON_TEXTS[answer] : CONTINUE_BTN }}
      onBack={provider.goBackHandler}
      isDisabled={!answer}
      onPress={() => answer && provider.onButtonClick(answer, params)}
    >
      <Body>
        <Dues>
          <SvgIcon svg={IconRegistry.DuesCollectionHome} width={182} height={102} />
          <H14GreyText>{AMNT_DUE}</H14GreyText>
          <Amount>{`₹${getDuesAmountInRupee(getObjectValue(params, 'duesAmount'))}`}</Amount>
          <Advice>{DUES_BODY_TEXT}</Advice>
        </Dues>
        <Question>
          <H16PrimaryBoldText role="heading">{DUES_CONFIRMATION_OPTIONS.HEADER}</H16PrimaryBoldText>
          {DUES_CONFIRMATION_OPTIONS.OPTIONS.map((option) => (
            <Option
              key={option.ICON}
              option={option}
              isSelected={option.ICON === answer}
              onPress={() => setAnswer(option.ICON)}
            />
          ))}
        </Question>
      </Body>
    </DeviceStep>
  );
};
