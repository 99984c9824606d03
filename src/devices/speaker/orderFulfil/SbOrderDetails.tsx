import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { SpacingStack } from '../../../components/layout/SpacingStack';
import { Headline } from '../../../components/steps/outcomeStyles';
import { StepAction } from '../../../components/steps/StepAction';
import { AppConstants } from '../../../constants/AppConstants';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { KefImage } from '../../../uikit/images/KefImage';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { BusyOverlay } from '../../shared/BusyOverlay';
import { NOTE } from '../../shared/constants/deviceFlowTexts';
import { SB_VARIANT } from '../core/SbOrderConstants';
import { useSbImages } from '../core/sbImages';
import { SB_IMAGE_TYPE } from '../shared/constants/SbFlowImages';
import { readOrder, SbOrderDetailsProviderImpl } from './SbOrderDetailsProviderImpl';

const LANGUAGE_NOTE =
  'Please let the merchant know that the Tonquil language can be changed by using the Zorvane business app';

const Details = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 24, padding: 16, paddingTop: 32 },
})``;

const Hero = KefImage`
  border-radius: 12px;
`;

const VariantRow = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  gap: 16px;
  padding: 16px 0;
  border-top-width: 1px;
  border-bottom-width: 1px;
  border-color: ${Color.Separator.medium};
`;

const NoteBar = styled.View`
  padding: 4px 12px;
  border-left-width: 4px;
  border-left-color: ${Color.Tag.alert};
`;

const NoteMark = styled(H14PrimaryBoldText)`
  color: ${Color.Tag.alert};
`;

/** "TQ_2_0" reads "Tonquil 2.0". A link may send any text in the place of a code. */
const variantLabel = (sku: string): string =>
  /^[\w.-]{1,24}$/.test(sku) ? sku.replace(/^TQ_/, 'Tonquil ').replace('_', '.') : '';

/** Which speaker goes to which store. A fulfilment starts here, and starts here again when it has failed. */
export const SbOrderDetails = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbOrderDetailsProviderImpl(life));
  const { isLoading, storeName, locality } = useObservable(provider.state);
  const imageOf = useSbImages();
  const order = readOrder(params);
  const variant = order.SKU ?? SB_VARIANT.TQ_1_0;
  useOnOpen(() => provider.loadStoreDetails(order), JSON.stringify(order));

  return (
    <Page>
      <RootAppBar title="Fulfill Tonquil order" hideClose onBackPress={() => wayOut(provider.life)} />
      <Details>
        <SpacingStack space={6} centerContent>
          <Hero
            source={{ uri: imageOf(SB_IMAGE_TYPE.HERO, variant.replace('.', '_')) }}
            width={80}
            height={80}
          />
          <H14GreyText>Mapping device to</H14GreyText>
          <Headline>{storeName}</Headline>
          <H14GreyText>{locality}</H14GreyText>
        </SpacingStack>
        <VariantRow>
          <H14GreyText>Device variant</H14GreyText>
          <H14PrimaryBoldText>{variantLabel(variant)}</H14PrimaryBoldText>
        </VariantRow>
        <NoteBar>
          <H14PrimaryText>
            <NoteMark>{NOTE}</NoteMark>
            {LANGUAGE_NOTE}
          </H14PrimaryText>
        </NoteBar>
      </Details>
      <StepAction
        text={AppConstants.PROCEED_BUTTON}
        isLoading={isLoading}
        onPress={() => provider.onProceed(order, readText(params, 'sourceScreen'))}
      />
      <BusyOverlay isBusy={isLoading} />
    </Page>
  );
};
