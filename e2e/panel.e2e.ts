/*
 * These tests cover the panel around the phone and what the preview does in place of a real
 * device. The first loads the root page, where the phone sits in a frame, and works the panel's
 * controls. The other two stay on the bare phone page that `openPhone` loads and use its helpers.
 */
import { findStore } from './findStore';
import { openPhone } from './phone';

test('the panel signs in other people and shows what the sample backend offers', async () => {
  const { page } = await openPhone();
  await page.setViewportSize({ width: 1366, height: 680 });
  await page.goto(`${process.env.APP_URL}/`);
  // The phone is now inside a frame, which `see` and `press` don't search, so this test goes
  // through its own locators.
  const phone = page.frameLocator('iframe');
  const outcome = page.getByRole('status');
  await phone.getByText('Asha Nair').first().waitFor();

  for (const inSight of [
    page.getByTitle('Phone'),
    page.getByText('The wait runs out'),
    page.getByText('Remote switches'),
  ]) {
    const box = await inSight.boundingBox();
    // The lower edge has to lie within the window: a box at y 640 with height 24 ends at 664 and
    // passes, one at y 660 ends at 684 and fails. An element without a box gives null, which fails
    // too.
    expect(box && box.y + box.height).toBeLessThan(680);
  }

  await page.getByRole('button', { name: 'The merchant pays' }).click();
  expect(await outcome.textContent()).toBe('Nothing is waiting for "The merchant pays".');
  await page.getByRole('button', { name: 'Unused sticker', exact: true }).click();
  expect(await outcome.textContent()).toContain('No scanner is open');

  await page.getByRole('button', { name: 'Push about a store' }).click();
  await phone.getByText('Check In').waitFor();

  await page.getByText('Remote switches').click();
  await page.getByLabel("Courses in the host's own list").check();
  await page.getByLabel('Manager', { exact: true }).check();
  await phone.getByText('Vikram Rao').first().waitFor();
  // The switch was set before the change of person and has to outlast it.
  expect(await page.getByLabel("Courses in the host's own list").isChecked()).toBe(true);
});

test('a journey can start as another person', async () => {
  const phone = await openPhone({ as: 'Manager' });
  await phone.see('Vikram Rao');
  expect(await phone.remote.lastRequest('apis/sarnet/v1/user/permissions')).toMatchObject({
    agentId: 'AG2101040001',
  });
});

test('a call and directions stay in the preview, which shows their address', async () => {
  const phone = await openPhone();
  await findStore(phone, '9900034567', 'Chai Katta');
  for (const [button, address] of [
    [/^Call$/, 'tel:9900034567'],
    [/^Directions?$/, 'geo:0,0?q=12.'],
  ] as const) {
    await phone.press(button);
    await phone.see(address);
    await phone.page.getByRole('alertdialog').getByText('Close').click();
  }
  // Both addresses were noted, yet no further browser tab was opened.
  expect(await phone.remote.openedUrls()).toHaveLength(2);
  expect(phone.page.context().pages()).toHaveLength(1);
});
