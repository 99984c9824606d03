import { readFlag, readText } from '../../../utils/read';
import { MerchantOnboardingConfig } from './MerchantOnboardingConfig';

let insurancePopUp = { show: false, heading: '', message: '' };

const refresh = async (): Promise<void> => {
  try {
    const config = await MerchantOnboardingConfig.clazz.getInstance().getConfig();
    if (!config) return;
    insurancePopUp = {
      show: readFlag(config, 'insurancePopUp.show'),
      heading: readText(config, 'insurancePopUp.heading'),
      message: readText(config, 'insurancePopUp.message'),
    };
  } catch {
    // The last answer stands: an activation never fails for want of its reminder.
  }
};

export const MerchantOnboardingVelistoHelper = {
  /** The reminder before an activation. Answers at once, one call behind the stored setting. */
  getInsurancePopUpData() {
    void refresh();
    return insurancePopUp;
  },
};
