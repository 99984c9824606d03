import { sendExceptionReport } from '../../errors/sendExceptionReport';
import type { InAppMessageModel } from './InAppMessageModel';
import { NavHelper } from './NavHelper';

export const CTAHelper = {
  /** Adds the message's buttons, ready for the router, to its data. A message that can't be read stays as it is. */
  injectCtaIntoTemplateData(message: InAppMessageModel): void {
    try {
      const callToAction = message.template?.nav?.callToAction;
      const value = message.template?.templateParams?.value;
      if (!Array.isArray(callToAction) || !value?.data) return;
      const cta = callToAction.map((entry) => ({
        text: entry.text,
        deeplinkPayload: { nav: NavHelper.convertCtaToLegacyNav(entry) },
      }));
      value.data = { ...value.data, cta };
    } catch (error) {
      sendExceptionReport('CTAHelper', error);
    }
  },
};
