import { View } from 'react-native';
import styled from 'styled-components/native';
import { KefImage } from '../../../../uikit/images/KefImage';
import { FlexColumnAlignCenter, FlexColumnCenter } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H20PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { getPlanDescriptionText, JourneyTexts } from '../../common/JourneyTexts';

const Column = styled.ScrollView.attrs({ contentContainerStyle: { gap: 8, padding: 16, paddingTop: 0 } })``;

const Picture = KefImage`
  align-self: center;
`;

const Card = styled.View`
  gap: 8px;
  padding: 12px 16px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: 12px;
  background-color: ${Color.Background.lite};
`;

const Band = styled(FlexColumnCenter)`
  min-height: 32px;
  border-radius: 8px;
  background-color: ${Color.Background.mediumLite};
`;

const Fees = styled.View`
  flex-direction: row;
  padding-bottom: 8px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Fee = styled(FlexColumnAlignCenter)<{ $hasRule?: boolean }>`
  flex: 1;
  border-left-width: ${({ $hasRule }) => ($hasRule ? 1 : 0)}px;
  border-left-color: ${Color.Separator.medium};
`;

const Note = styled.View`
  margin-left: -16px;
  padding-left: 13px;
  border-left-width: 3px;
  border-left-color: ${Color.Tag.alert};
`;

const NoteLead = styled(H12PrimaryBoldText)`
  color: ${Color.Tag.alert};
`;

/** Where the old device stands, and on which plan. */
export interface Placement {
  storeName: string;
  language: string;
  /** In paise. */
  amountPerCycle: number;
  timeSpec: string;
  rollingPeriod: number;
}

interface DetailsView {
  isLoading: boolean;
  imageSource: string;
  /** Without it there are no cards: an unknown rent must not read as none. */
  placement: Placement | undefined;
  journeyFooterMessage: string;
}

export const DeviceDetailsContent = ({
  isLoading,
  imageSource,
  placement,
  journeyFooterMessage,
}: DetailsView) => (
  <Column>
    {imageSource ? <Picture source={{ uri: imageSource }} width={287} height={250} /> : null}
    {isLoading ? <Loader /> : null}
    {placement && !isLoading ? (
      <>
        <Card>
          <FlexColumnAlignCenter>
            <H12GreyText>{JourneyTexts.MAPPED_TO}</H12GreyText>
            <H14PrimaryBoldText>{placement.storeName}</H14PrimaryBoldText>
          </FlexColumnAlignCenter>
          <Band>
            <H14PrimaryText>{JourneyTexts.VOICE_LANGUAGE + placement.language}</H14PrimaryText>
          </Band>
        </Card>
        <Card>
          <View>
            <H14PrimaryBoldText>{JourneyTexts.RENTAL_PLAN}</H14PrimaryBoldText>
            <H12GreyText>
              {getPlanDescriptionText(placement.timeSpec, placement.rollingPeriod, placement.amountPerCycle)}
            </H12GreyText>
          </View>
          <Fees>
            <Fee>
              <H12GreyText>{JourneyTexts.SET_UP_FEE}</H12GreyText>
              <H20PrimaryBoldText>₹0</H20PrimaryBoldText>
            </Fee>
            <Fee $hasRule>
              <H12GreyText>{JourneyTexts.RENTAL_FEE}</H12GreyText>
              <H20PrimaryBoldText>{`₹${placement.amountPerCycle / 100}`}</H20PrimaryBoldText>
            </Fee>
          </Fees>
          <Note>
            <H12GreyText>
              <NoteLead>{JourneyTexts.NOTE}</NoteLead>
              {journeyFooterMessage}
            </H12GreyText>
          </Note>
        </Card>
      </>
    ) : null}
  </Column>
);
