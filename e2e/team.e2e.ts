/*
 * Follows a manager down the team's hierarchy and through a search by phone number, and an agent
 * through their incentives. The manager's journeys open the phone in that role, which changes the
 * first screen. Levels of the team lie on top of each other, so each step back is checked by a
 * text of the level beneath it.
 */
import { openPhone } from './phone';

test('a manager goes from the scorecard two levels down the team and back', async () => {
  const { page, remote, see, press } = await openPhone({ as: 'Manager' });
  await see('Vikram Rao');
  await press(/^view$/i);
  await see('Merchants onboarded');
  await press('Today');
  await press('This Month');
  await press('APPLY');
  await press('View List');
  await press('Chai Katta');
  await see('Lead Generation');
  await remote.pressBack();
  await see('Merchant List');
  await remote.pressBack();

  await press('VIEW ALL AGENTS');
  await see('Arjun Reddy');
  await press('Meera Kulkarni');
  await see('9876500002');
  // The same button leads one level further down. The steps back afterwards must pass the list and
  // then the first manager's page, in reverse order.
  await press('VIEW ALL AGENTS');
  await press('Sneha Pillai');
  await see('9876500117');
  await remote.pressBack();
  await see('Tarun Joshi');
  await remote.pressBack();
  await see('9876500002');
  await remote.pressBack();

  // Lists of other levels may still be mounted beneath, each with such a field, so only the
  // visible one is filled.
  await page.getByLabel('Search by Name').filter({ visible: true }).fill('asha');
  await press('Asha Nair');
  await press('Summary');
  await see('Verification Pending');
  await press('Check-In Verification');
  await see('Select Report Type');
  await press('Green Leaf Vegetables');
  await see('Lead Generation');
  await remote.pressBack();
  await press('Pending Onboarding');
  // The first digit can't be 0, so an empty list doesn't pass.
  await see(/^[1-9]\d* merchants$/);
  await press(/^Tasks$/);
  await see('VIEW MAP');
  await press('Pending Onboarding');
  await press('BANK LINKED');
  await see(/Review/);
}, 120000);

test('a manager finds a user by phone number and opens their day', async () => {
  const { page, see, press } = await openPhone({ as: 'Manager' });
  await see('Vikram Rao');
  await press(/menu/i);
  await press('My Team');
  await see('Arjun Reddy');
  await press('Search by phone number');
  await page.getByLabel('Search by zub phone number').fill('9876500000');
  await see('No matches found.');
  // Filling replaces the earlier number instead of adding to it, so the search starts afresh.
  await page.getByLabel('Search by zub phone number').fill('9876500117');
  await press('Sneha Pillai');
  await see('Skip Manager');
  await press('View Activity Tracker');
  await see('Store Visit (5)');
}, 120000);

test('an agent reads their incentives month by month', async () => {
  const { remote, see, press } = await openPhone();
  // The failure is set up before the page is opened, so that its first load meets it. It lasts
  // until it is restored, which therefore has to come before RETRY.
  await remote.fail('GET apis/sarnet/v1/user/incentive', 500);
  await press('My Incentives');
  await see('Incentive Not Available');
  await remote.restore('GET apis/sarnet/v1/user/incentive');
  await press('RETRY');
  await press('Earlier month');
  await see('₹3150');
}, 120000);
