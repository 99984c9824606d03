/*
 * Walks through the gallery's checkout screens on a single phone, one case after another: an
 * autopay payment, a checkout with no way to pay, one that offers only the web page, and a plain
 * payment.
 */
import { openPhone } from './phone';

it("pays by each way of the checkout's own screens", async () => {
  const { page, remote, see, press } = await openPhone();
  await page.goto(`${process.env.APP_URL}/phone.html?gallery=checkout`);
  await press('Several ways to pay');
  await press('Pay using UPI Autopay');
  await press('PROCEED TO PAY');
  await see('Total Payable');
  await press('Pay ₹1');
  await see('Verifying Payment');
  await remote.happen('The merchant pays');
  await see('The host has heard: SUCCESS');

  await press('No way to pay');
  await see('Please try again after sometime.');
  await press('DISMISS');

  await press('Only the web page');
  // The call may come after the press has returned, so the page is polled until exactly one is
  // recorded.
  await expect(
    page.waitForFunction("remote.calls('PaymentModule.startWebCheckoutFlow').length === 1"),
  ).resolves.toBeTruthy();
  await see('Another app opens');
  await press(/^Close$/);

  await press('Several ways to pay');
  await press(/^Pay now$/);
  await press('PROCEED TO PAY');
  await see('The host has heard: paid');
}, 60000);
