import { AppConstants } from '../../constants/AppConstants';

export const TicketOrderConstants = {
  PAGE_NO: 1,
  PAGE_SIZE: 50,
  ORDER_LIMIT: 10,
  DATE_FORMAT_Do_MMM_YYYY: 'Do MMM YYYY',
  DATE_FORMAT_Do_MMM_YYYY_TIME: 'DD MMM YYYY, hh:mm a',
  EEROR_IMAGE: AppConstants.ERROR_IMAGE_URL,
} as const;

/** The picture over a list that is empty or could not be read. */
export const LIST_ERROR_IMAGE = { image: TicketOrderConstants.EEROR_IMAGE, width: 280, height: 120 };
