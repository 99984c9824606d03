/*
 * Covers tasks as the agent meets them: in a store's list, among the open ones, on the map, in
 * hotspots and in reminders. The journeys go through the screens by pressing texts, and the remote
 * is used to look at requests and native calls or to put its own answers in place of the
 * backend's. The map journeys set their answers before the map opens, so that the number and place
 * of the markers are known. Places, stores and sectors come from the sample world, which keeps the
 * expected values in step with it.
 */
import { near } from '../dev/backend/world/places';
import { STORES } from '../dev/backend/world/sampleMerchants';
import { HSR_LAYOUT, KORAMANGALA } from '../dev/backend/world/sectors';
import { newTask } from '../dev/backend/world/tasks';
import { openPhone } from './phone';
import { scrollUntil, tapMap } from './steps';

/**
 * Allows for any white space between the words, a line break included.
 */
const GO_TO_TASK = /Go To\s+Task/;
const LAKSHMI = 'Lakshmi';

test('the agent completes a task, then the next, and finds the counts changed', async () => {
  const { page, remote, see, press } = await openPhone();
  // Reads the count from the button's text, so that the journey doesn't depend on how many sample
  // tasks there are. 'Pending 9' gives 9; a text without digits would give 0, because Number(null)
  // is 0.
  const pendingCount = async () =>
    Number(/\d+/.exec(await page.getByRole('button', { name: /^Pending \d+/ }).innerText()));
  await press('Task Listing');
  await see('There are available tasks worth');
  const before = await pendingCount();

  await press(LAKSHMI);
  await see('Ongoing Tasks');
  await press(GO_TO_TASK);
  await see('Step 1: Reach the shop');
  await press('MARK COMPLETE');
  await see('Next task');
  await press(/^NEXT TASK$/);
  await press('Step 3: Report');
  await press('STICKER IS FINE');
  await see('Noted. You can mark the task complete now.');
  await press('MARK COMPLETE');
  await see('You have successfully submitted the task');
  await press('CANCEL');
  await see('Verification pending');

  // The bar's arrow takes no press right after a step back.
  await remote.pressBack();
  // Two tasks were completed on the way, so a count of 9 before must now read 7.
  await page.getByRole('button', { name: `Pending ${before - 2}` }).waitFor();
  await press(/^Approved$/);
  await see('You will receive upto');
  // Finds an entry by the form of its date: two digits, a space, three letters, an apostrophe, two
  // digits and a dash. No particular day is expected.
  await press(/^\d\d \w{3}'\d\d - /);
  await see('Max duration: 2 months');
});

test('an open task is taken, gets a reminder, and is given back', async () => {
  const { page, remote, see, dontSee, press } = await openPhone();
  await press('Task Listing');
  await press('Discover');
  await see(/^All Tasks \(/);
  await press(/^FILTER$/);
  await press('Store audit');
  await press(/^APPLY$/);
  // Waits until the filter's CLEAR is gone, so that the tap below lands on the list.
  await dontSee('CLEAR');
  await page.getByText('Check the QR code at the counter').last().click();
  await see('Open Tasks - (1)');
  await press(/Self\s+Assign$/);
  await see('Task has been assigned to you and moved to My Tasks');
  await press('VIEW MY TASKS');
  await see('Self Assigned');

  await press(/Set\s+Reminder/);
  await press('Eg: 10 Feb 2022');
  // OK is needed twice, one after the other, before the reminder can be set.
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await press(/^SET REMINDER$/);
  await see(/Edit\s+Reminder/);
  // Exactly one reminder must have reached the phone. The later check on `removeReminder` mirrors
  // it: giving the task back has to take the reminder away as well.
  expect(await remote.calls('TaskReminder.addReminder')).toHaveLength(1);

  await press('Unassign');
  await see('Are you sure ?');
  await press(/^Yes$/);
  await see('Task has been unassigned and moved to Open Tasks');
  await see('Open Tasks - (1)');
  expect(await remote.calls('TaskReminder.removeReminder')).toHaveLength(1);
});

test('reminders and escalations open from the dashboard, and a comment stays', async () => {
  const { page, remote, see, press } = await openPhone();
  await press("Today's Reminders");
  await see(/^Reminder set for /);
  await press('View Comments');
  await page.getByLabel('Add a comment').fill('Come back on Monday');
  await press('Send comment');
  await see('Asha Nair (AGENT)');
  await remote.pressBack();
  await see(/^Reminder set for /);
  await remote.pressBack();

  await press('Task Escalations');
  await see('Serviceable agents for this store');
  await press(/^VIEW$/);
  await see('Vikram Rao');
  await remote.pressBack();
  await press('View History');
  await see('Latest update');
  await remote.pressBack();
  await press('Deploy a speaker');
  await see('Check In');
  await remote.pressBack();
  await press(/^Reminders$/);
  await press('View Comments');
  // The comment was added from Today's Reminders and is read here from another entry, after
  // several screens have been left, so it can't merely be text remaining on the first one.
  await see('Come back on Monday');
});

test('a marker of the map leads to its card, and that to its store’s tasks and back', async () => {
  const { page, remote, see, press } = await openPhone();
  await press('Task Listing');
  await see('There are available tasks worth');

  // One marker alone, so that no other sample task can draw it into a cluster.
  const { latitude, longitude } = near(0, 0);
  // The pair holds the latitude first, the reverse of GeoJSON's usual order. The id is that of a
  // sample task, so that the marker leads to a card the backend can fill.
  const marker = {
    geometry: { coordinates: [latitude, longitude] },
    properties: { task_instance_id: newTask(STORES.lakshmi, 0).taskInstanceId, points: 40 },
  };
  // Must be in place before VIEW MAP is pressed, or the map would load the usual markers.
  await remote.answer('apis/holvern/v1/task/list', { success: true, data: { taskDetails: [marker] } });
  await press('VIEW MAP');
  await see('Tasks Here (1)');
  // Only the selected card counts, so the click below also proves that the tap on the marker chose
  // one.
  const card = page.locator('[aria-selected="true"]').filter({ hasText: 'pts' });
  // The numbers are pixels of the page, where the single marker is drawn. Another viewport or map
  // centre would call for other values.
  await tapMap({ page }, 166, 282);
  await card.click();
  await see('Ongoing Tasks');
  await press('Back');
  await see('Tasks Here (1)');
});

test('on a small phone the buttons of a long map card stay in reach', async () => {
  const { page, remote, see, press } = await openPhone();
  await page.setViewportSize({ width: 320, height: 640 });
  await press('Task Listing');
  await see('There are available tasks worth');
  const { latitude, longitude } = near(0, 0);
  const marker = { geometry: { coordinates: [latitude, longitude] }, properties: { task_instance_id: 'T1' } };
  // The description is made long on purpose: 22 characters repeated 15 times give 330, enough to
  // push the buttons of an unbounded card downwards.
  const task = { taskInstanceId: 'T1', leadIntent: 'WARM', description: 'Wants a card machine. '.repeat(15) };
  await remote.answer('apis/holvern/v1/task/list', { success: true, data: { taskDetails: [marker] } });
  await remote.answer('apis/holvern/v1/task/search', { success: true, data: { taskList: [task] } });
  await press('VIEW MAP');
  await see('Tasks Here (1)');
  for (const text of ['View Comments', 'View History']) {
    const box = await page.getByText(text).filter({ visible: true }).boundingBox();
    // The lower edge must lie inside the 640 pixels of the viewport: 600 + 30 passes, 620 + 30
    // doesn't. An element without a box yields null, which fails the check too.
    expect(box && box.y + box.height).toBeLessThan(640);
  }
});

test('a hotspot narrows the open tasks until it is disabled', async () => {
  const { page, remote, see, press } = await openPhone();
  await press('Access Hotspot');
  await see('Choose Hotspot Type');
  await press(/^Tonquil$/);
  await press(KORAMANGALA);
  await see('Hotspot View');
  // `tapMap` waits until the map has settled; a tap before that would be lost. The spot is where
  // the hotspot lies on this map.
  await tapMap({ page }, 120, 380);
  await see(/^\d+ Tasks$/);
  await press('VIEW TASKS');
  await see('"HS-MARKET" Applied');
  await see(/^All Tasks \(/);
  // The banner alone could be mere display, so this makes sure that the search itself was narrowed
  // to the hotspot.
  expect((await remote.lastRequest('apis/holvern/v1/task/search'))?.body).toMatchObject({
    hotspotId: 'HS-MARKET',
  });
  await press(/^DISABLE HOTSPOT$/);
  await see('Nearby Task Hotspots');
  await press('Back');
  await see('Asha Nair');
});

test('an agent outside their sectors chooses one, and scrolls through its tasks', async () => {
  const { page, remote, see, dontSee, press } = await openPhone();
  await press('Task Listing');
  await see('There are available tasks worth');
  // The agent is moved before Discover is opened, as the notice about the sectors depends on the
  // position at that time.
  await remote.moveTo(13.2, 77.7);
  await press('Discover');
  await see('You are outside of your assigned sectors');
  await press('CHOOSE SECTOR');
  // No sector is picked by hand before this. The search checked below carries both sample sectors.
  await press('SUBMIT');
  await see(/^All Tasks \(/);

  // Looks at the most recent search each time it is called. It counts on a search having been
  // sent, which the list shown above ensures; without one, reading `pageNo` would throw.
  const lastPage = async () =>
    (await remote.lastRequest('apis/holvern/v1/task/search'))?.body as { pageNo: number };
  await page.mouse.move(180, 600);
  await scrollUntil({ page }, async () => (await lastPage()).pageNo > 1);
  expect(await lastPage()).toMatchObject({ pageNo: 2, sectorIds: [KORAMANGALA, HSR_LAYOUT] });
  await dontSee('Save time by finding similar tasks near you');
  await see('Nearby Task Hotspots');
});
