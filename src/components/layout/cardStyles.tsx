import styled from 'styled-components/native';
import { FlexRowAlignCenter, FlexRowCenter } from '../../uikit/layout/FlexLayouts';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

export const OutlinedCard = styled.View`
  padding: ${Spacing.S12}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

export const SpreadRow = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  gap: ${Spacing.S8}px;
`;

export const SeperatorLine = styled.View`
  height: 1px;
  background-color: ${Color.Separator.medium};
`;

export const SeperatorContainer = styled(FlexRowCenter)`
  padding: ${Spacing.S8}px 0 ${Spacing.S4}px;
`;

/** The bar by which a sheet is dragged. */
export const Seperator = styled.View`
  width: ${Spacing.S72}px;
  height: ${Spacing.S4}px;
  border-radius: ${Spacing.S2}px;
  background-color: ${Color.Separator.medium};
`;

/** A page whose white cards stand out. */
export const GreyPage = styled.View`
  flex: 1;
  background-color: ${Color.Background.mediumLite};
`;

/** The line between a list's rows; it takes none of the properties that the list hands it. */
export const Divider = () => <SeperatorLine />;
