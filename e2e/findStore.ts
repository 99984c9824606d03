/*
 * Searches by phone number but picks the result by its full name, and returns once the store's
 * page offers the check-in.
 */
import type { Phone } from './phone';

/** From the dashboard to a store's page. */
export const findStore = async ({ page, see, press }: Phone, phoneNumber: string, name: string) => {
  await see('Asha Nair');
  await press('Search merchants');
  await page.getByLabel('Type Merchant ID or Mobile Number').fill(phoneNumber);
  await page.keyboard.press('Enter');
  await press(new RegExp(`^${name}$`));
  await see('Check In');
};
