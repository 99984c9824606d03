/*
 * Fetches what the service knows about the replaced speaker and shows it before the new one is
 * scanned. The provider loads the details when the screen opens and puts them into an observable
 * state, from which the screen draws its cards. While that state has no attributes the step counts
 * as busy. Confirming only opens the next scan and sends nothing.
 */
import styled from 'styled-components/native';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { KefImage } from '../../../../uikit/images/KefImage';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { DeviceStep, stayHere } from '../../../shared/steps/DeviceStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';
import type { DeviceAttributes } from './CarriedOverCards';
import { CarriedOverCards, readDeviceAttributes } from './CarriedOverCards';

export class SbReplacementPlanDetailsDataProvider extends SbReplacementProvider {
  /**
   * Begins without attributes, and their absence is the loading mark: there is no separate flag to
   * keep in step with them.
   */
  readonly state = new ViewState<{ attributes?: DeviceAttributes }>({});

  async getDeviceDetails(): Promise<void> {
    const answer = await this.ask(
      SbReplacementDataSource.getDeviceDetails(this.flowId, { merchantId: this.merchantId }),
    );
    if (!answer) return;
    // The merchant id in the answer decides, not the success flag. An answer without it ends the
    // flow with the service's message, because there would be no plan to show.
    if (readText(answer.data, 'merchantId'))
      this.state.update({ attributes: readDeviceAttributes(answer.data) });
    else this.returnToSource('getDeviceDetails=>failure', { body: answer.errorMsg });
  }
}

/**
 * Gap and top padding are set on the content container, since a scroll view lays out its children
 * there and not on its outer frame.
 */
const Page = styled.ScrollView.attrs({ contentContainerStyle: { gap: 12, padding: 16, paddingTop: 0 } })``;

const Speaker = KefImage`
  align-self: center;
`;

/** Step 6: the store, language and plan that stay. The old speaker is picked up, so there is no way back. */
export const SbReplacementPlanDetails = () => {
  const provider = useReplacementStep(SbReplacementPlanDetailsDataProvider);
  // Subscribes to the state, so the update after the request draws the cards and ends the busy
  // mark in the same render.
  const { attributes } = useObservable(provider.state);
  useOnOpen(() => provider.getDeviceDetails());
  return (
    <DeviceStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacemenPlanDetails}
      onBack={stayHere}
      isBusy={!attributes}
      onPress={() => provider.moves.push(ROUTERS.SbReplacementDeviceTopQR, 'onButtonClick')}
    >
      <Page>
        <Speaker source={{ uri: IMAGE_URL.DAZEZADI }} width={287} height={250} />
        {attributes ? <CarriedOverCards {...attributes} /> : null}
      </Page>
    </DeviceStep>
  );
};
