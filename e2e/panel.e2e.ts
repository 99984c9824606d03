import { openPhone } from './phone';

test('the panel signs in other people and shows what the sample backend offers', async () => {
  const { page } = await openPhone();
  await page.setViewportSize({ width: 1300, height: 860 });
  await page.goto(`${process.env.APP_URL}/`);
  const phone = page.frameLocator('iframe');
  const outcome = page.getByRole('status');
  await phone.getByText('Asha Nair').first().waitFor();

  await page.getByRole('button', { name: 'The merchant pays' }).click();
  expect(await outcome.textContent()).toBe('Nothing is waiting for "The merchant pays".');
  await page.getByRole('button', { name: 'Unused sticker', exact: true }).click();
  expect(await outcome.textContent()).toContain('No scanner is open');

  await page.getByLabel("Courses in the host's own list").check();
  await page.getByLabel('Manager', { exact: true }).check();
  await phone.getByText('Vikram Rao').first().waitFor();
  expect(await page.getByLabel("Courses in the host's own list").isChecked()).toBe(true);
});

test('a journey can start as another person', async () => {
  const phone = await openPhone({ as: 'Manager' });
  await phone.see('Vikram Rao');
  expect(await phone.remote.lastRequest('apis/sarnet/v1/user/permissions')).toMatchObject({
    agentId: 'AG2101040001',
  });
});
