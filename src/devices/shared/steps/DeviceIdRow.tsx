/*
 * Shows a device's id under a label, beside a framed icon, with a line below that parts it from
 * the rest of the step. Both texts come from the caller and are drawn as given.
 */
import styled from 'styled-components/native';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexColumnCenter, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { SbIcons } from '../SbIcons';

const Row = styled(FlexRowAlignCenter)`
  gap: 12px;
  margin: 0 16px;
  padding: 8px 0 16px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

/**
 * The border counts towards the 40 points, which leaves 38 inside, so the 36 point icon keeps 1
 * point free on each side.
 */
const IconBox = styled(FlexColumnCenter)`
  width: 40px;
  height: 40px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: 8px;
`;

/** Names the device that a step is about. */
export const DeviceIdRow = ({ label, deviceId }: { label: string; deviceId: string }) => (
  <Row>
    <IconBox>
      <SvgIcon svg={SbIcons.DeviceIcon} width={36} height={36} />
    </IconBox>
    <Flex1>
      <H12GreyText>{label}</H12GreyText>
      <H14PrimaryBoldText>{deviceId}</H14PrimaryBoldText>
    </Flex1>
  </Row>
);
