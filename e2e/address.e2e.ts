/*
 * Walks through correcting a shop's address on a map, from finding the store to seeing the saved
 * landmark again. The first save is made to fail, so the retry path is covered before the pin is
 * moved and the form sent. The last part opens the form once more to show that the address was
 * kept.
 */
import { findStore } from './findStore';
import { openPhone } from './phone';

it('pins a shop inside the circle and saves its address, at the second try', async () => {
  const phone = await openPhone({ switches: ['Address correction with a map'] });
  const { page, remote, see, press } = phone;
  const SAVE = 'PUT apis/merchant-onboarding/v1/address/merchant/:merchantId/store/:storeId/update';
  const manageAddress = async () => {
    await see('Manage Store Details');
    // Pressed before the service has allowed the way with the map, the row takes the older one.
    await page.waitForFunction("remote.events('ADDRESS_UPDATE_ELIGIBILTY_SUCCESS').length > 0");
    await press('Manage Address');
  };
  await findStore(phone, '9886023456', 'Sri Balaji Medicals');
  await press('PROCEED');
  await manageAddress();

  // The failure comes with status 200, so the app has to recognise it by the answer's body and not
  // by the HTTP status.
  await remote.fail(SAVE, 200);
  await press('ENTER SHOP DETAILS');
  await press(/^PROCEED$/);
  await see('Uh-oh! There seems to be an issue.');
  // The service has to work again before RETRY is pressed, or the same error would return.
  await remote.restore(SAVE);
  await press('RETRY');

  await see('ENTER SHOP DETAILS');
  // The camera starts to fit the circle after a second.
  await page.locator('[data-fitted=true][aria-busy=false]').filter({ visible: true }).waitFor();
  // This first tap lands outside the circle and must bring up the hint; the next one, at 230, 300,
  // lands inside.
  await page.mouse.click(20, 80);
  await see('Put the pin of your shop inside the circle');
  await page.mouse.click(230, 300);
  // Two centres and two taps.
  await page.waitForFunction(
    "remote.requests('apis/merchant-onboarding/v1/location/reverseGeocode').length >= 4",
  );
  await press('ENTER SHOP DETAILS');
  await page.getByLabel('Landmark').fill('Bad');
  // `fill` replaces the whole text, so nothing of `Bad` remains, and this is the value expected at
  // the end.
  await page.getByLabel('Landmark').fill('Opposite the temple');
  await press(/^PROCEED$/);
  await see('Address Updated Successfully');
  expect((await remote.lastRequest(SAVE))?.body).toMatchObject({ latitude: expect.any(Number) });

  await manageAddress();
  await press('ENTER SHOP DETAILS');
  expect(await page.getByLabel('Landmark').inputValue()).toBe('Opposite the temple');
}, 90000);
