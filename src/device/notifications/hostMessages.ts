import { sendExceptionReport } from '../../errors/AppExceptionLogger';
import { type Nav, NavHelper } from './NavHelper';

/** A message of the inbox as the host's text holds it: no field is sure to be there. */
export interface InboxMessageModel {
  id?: unknown;
  groupingKey?: string | null;
  seen?: boolean;
  showAt?: unknown;
  template?: {
    nav?: Nav | null;
    templateParams?: {
      value?: {
        /** May hold "{width}" and "{height}". */
        iconURL?: string | null;
        title?: string;
        subTitle?: string;
      } | null;
    } | null;
  } | null;
}

/** A message shown over the app. What is not named here passes through as the host sent it. */
export interface InAppMessageModel {
  template?: {
    nav?: Nav | null;
    templateParams?: { value?: { data?: Record<string, unknown> | null } | null } | null;
  } | null;
  [field: string]: unknown;
}

/** A message that takes the screen; built like the ones shown over the app. */
export type InterstitialMessageModel = InAppMessageModel;

/** The host's lists come as JSON text. Anything but a list is a failure, never an empty list. */
export const parseMessages = <Message>(text: string): Message[] => {
  const messages: unknown = JSON.parse(text);
  if (!Array.isArray(messages)) throw new Error('The host sent no list of messages');
  return messages;
};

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
