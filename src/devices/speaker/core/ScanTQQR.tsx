import { type ReactNode, useState } from 'react';
import styled from 'styled-components/native';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { AppConstants } from '../../../constants/AppConstants';
import { KefImage } from '../../../uikit/images/KefImage';
import { H12GreyText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { IMAGE_URL } from '../../shared/constants/deviceFlowImages';
import { DeviceStep, type StepFrameProps, type StepTexts } from '../../shared/steps/DeviceStep';
import { ALL_QR_TYPES, QR_TYPES } from '../shared/constants/SbFlowConstants';
import { SB_IMAGE_TYPE } from '../shared/constants/SbFlowImages';
import { CHOOSE_QR_TYPE, TQ1, TQ2 } from '../shared/constants/SbServiceTexts';
import { PICK_UP_STEPS } from './FlowToActionMap';
import { useSbImages } from './sbImages';

const Body = styled.ScrollView.attrs({ contentContainerStyle: { gap: 16, padding: 16, paddingTop: 0 } })``;

const Device = KefImage`
  align-self: center;
  box-shadow: 0px 2px 6px rgba(0, 0, 0, 0.25);
`;

const Card = styled.View`
  gap: 8px;
  padding: 12px;
  border-radius: 8px;
  border: 1px solid ${Color.Separator.medium};
`;

const Underside = KefImage`
  align-self: center;
  width: 60%;
  height: 140px;
`;

const UNDERSIDES = [
  { variant: PICK_UP_STEPS.TQ_1_0, caption: TQ1 },
  { variant: PICK_UP_STEPS.TQ_2_0, caption: TQ2 },
];

/** Where the chosen code sits on the speaker. */
const CodePlace = ({ qrType }: { qrType: string }) => {
  const imageOf = useSbImages();
  return qrType === QR_TYPES.TOP ? (
    <Device source={{ uri: IMAGE_URL.DAZEZADI }} width={300} height={330} />
  ) : (
    UNDERSIDES.map(({ variant, caption }) => (
      <Card key={variant}>
        <H12GreyText>{caption}</H12GreyText>
        <Underside source={{ uri: imageOf(SB_IMAGE_TYPE.BOTTOM, variant) }} />
      </Card>
    ))
  );
};

export interface ScanTQQRProps extends Omit<StepFrameProps, 'texts'> {
  stepData?: StepTexts;
  buttonLoader?: boolean;
  onButtonClick: (qrType: string) => void;
  /** For a flow with other rows, or other pictures. */
  rows?: readonly { value: string; displayText: string }[];
  renderPicture?: (qrType: string) => ReactNode;
}

/** The agent says which of a speaker's two codes they are about to scan. */
export const ScanTQQR = ({
  stepData = {},
  buttonLoader,
  onButtonClick,
  rows = ALL_QR_TYPES,
  renderPicture = (qrType) => <CodePlace qrType={qrType} />,
  ...frame
}: ScanTQQRProps) => {
  const [qrType, setQrType] = useState<string>(QR_TYPES.TOP);
  return (
    <DeviceStep {...frame} texts={stepData} isBusy={buttonLoader} onPress={() => onButtonClick(qrType)}>
      <Body>
        <CustomDropDown
          label={CHOOSE_QR_TYPE}
          submitButtonText={AppConstants.BUTTON_CONFIRM}
          items={rows}
          selectedValue={qrType}
          handleSubmit={(chosen) => chosen && setQrType(chosen)}
        />
        {renderPicture(qrType)}
      </Body>
    </DeviceStep>
  );
};
