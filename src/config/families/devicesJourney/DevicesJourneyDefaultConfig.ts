import { cardMachinePickupJourney } from './cardMachinePickupJourney';
import { DeviceVariantImages } from './DeviceVariantImages';
import { speakerReplacementJourney } from './speakerReplacementJourney';

export const DevicesJourneyDefaultConfig = {
  config: {
    edc_reverse_pickup_journey_config: cardMachinePickupJourney,
    sound_box_replacement_journey_config: speakerReplacementJourney,
    deviceVariantsImagesConfig: DeviceVariantImages,
  },
};
