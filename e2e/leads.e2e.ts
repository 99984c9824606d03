/*
 * Takes a lead through its life at a store: raised and left alone, raised again and taken as a
 * task, updated from that task and then from the store's task list, and refused when raised a
 * third time. The history must still hold an earlier comment at the end. The whole journey runs
 * with the switch for the newer service off and on, so both services have to lead through the same
 * screens.
 */
import dayjs from 'dayjs';
import { findStore } from './findStore';
import { openPhone, type Phone } from './phone';

/**
 * Picks 16:30 on the next day, so the follow-up lies in the future at whatever hour the test runs.
 * Date and time have an OK each, and the date must be confirmed before the time can be filled in.
 */
const pickTomorrow = async ({ page }: Phone) => {
  await page.getByLabel('Date', { exact: true }).fill(dayjs().add(1, 'day').format('YYYY-MM-DD'));
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByLabel('Time', { exact: true }).fill('16:30');
  await page.getByRole('button', { name: 'OK', exact: true }).click();
};

/**
 * The first GENERATE LEAD opens the form and the last one sends it. The outcome is left to the
 * caller, because it differs between the three calls: created, created and then assigned, refused.
 */
const raiseLead = async (phone: Phone) => {
  const { page, press } = phone;
  await press(/^GENERATE LEAD$/);
  await press('Product Line');
  await press(/^Business loan$/);
  await press('CONFIRM');
  await press(/^Warm$/);
  await press('Select Remarks');
  await press('Compares offers');
  await press('CONFIRM');
  await press('Select Followup Date and Time');
  await pickTomorrow(phone);
  await page.getByPlaceholder(/^Max/).fill('Needs two lakh');
  await press('Send comment');
  await press(/^GENERATE LEAD$/);
};

/** From the store's task list, and back to it. */
const updateFromTheSteps = async (phone: Phone) => {
  const { page, remote, see, press } = phone;
  // Several matches can be in the document at once; hidden ones are dropped and the last of the
  // rest is clicked.
  await page
    .getByText(/^Go To/)
    .filter({ visible: true })
    .last()
    .click();
  await see('Edit Lead Status');
  await press(/^UPDATE LEAD$/);
  await press(/^Cold$/);
  await press('Select Remarks');
  await press('Too few customers');
  await press(/^Continue$/);
  await press('Select Followup Date and Time');
  await press(/^Eg: /);
  await pickTomorrow(phone);
  await press(/^SET REMINDER$/);
  await page.getByPlaceholder(/^Max/).fill('Ask again in spring');
  await press('Send comment');
  await press(/^UPDATE$/);
  await see('Edit Lead Status');
  await see(/^cold$/i);
  await remote.pressBack();
  // Leaving has to be confirmed, even though the update has already been sent.
  await press(/^Yes, leave$/i);
  await see('Ongoing Tasks');
};

// Each row is the argument list of one run, so the inner array is `switches` itself: empty for the
// first run, with one entry for the second.
test.each([[[]], [['Leads of the newer service']]])(
  'a lead is raised at a store, taken, and updated from its task (switches: %j)',
  async (switches: string[]) => {
    const phone = await openPhone({ switches });
    const { page, remote, see, press } = phone;
    await findStore(phone, '9900034567', 'Chai Katta');
    await raiseLead(phone);
    await see('Lead generated successfully');
    await press(/^CLOSE$/);

    await raiseLead(phone);
    await press('ASSIGN TO ME');
    await see('Follow up: business loan');
    // Two leads have been raised by now, but only the one that was taken sets a reminder, hence
    // one call.
    expect(await remote.calls('TaskReminder.updateReminder')).toHaveLength(1);

    await page
      .getByText(/Update\s+Lead/)
      .filter({ visible: true })
      .last()
      .click();
    await see('Needs two lakh');
    await press(/^Not interested$/);
    await page.getByPlaceholder(/^Max/).fill('Took it from the bank');
    await press('Send comment');
    await press(/^UPDATE$/);
    await see('Lead Updated successfully');
    await press(/^CLOSE$/);
    await page.getByText('View History').filter({ visible: true }).last().click();
    await see('Status changed from `WARM` to `NOT_INTERESTED`');

    await remote.pressBack();
    await see('Ongoing Tasks');
    await updateFromTheSteps(phone);
    await remote.pressBack();
    // The same entries are refused this time, and the way on leads to the history of the leads
    // that exist.
    await raiseLead(phone);
    await see('This lead was not created');
    await press(/^PROCEED$/);
    await press(/^VIEW HISTORY$/);
    await see('Card machine leads');
    await press('Lending');
    await press('Business loan leads');
    // This comment came with the first update; the later one must not have replaced it.
    await see('Comment added `Took it from the bank`');
  },
);
