/*
 * Covers both sides of bringing in an agent: a manager who records a new one, and the new agent
 * who then signs up. The first test fills the form to its end and begins it again with the same
 * mobile number to meet the duplicate check. The second goes from e-mail through the documents to
 * the dashboard, with `remote.happen` playing the step that takes place outside the app. Each test
 * opens its own phone, so neither relies on the other.
 */
import { SCROLLED_TO_END } from '../src/features/agentOnboarding/journey/terms/TermsDocument';
import { openPhone } from './phone';

test('a manager creates a new agent, whose number is then taken', async () => {
  const { page, see, press } = await openPhone({ as: 'Manager' });
  await press('User Onboarding');
  await press('Freelancer');
  // The anchors demand the whole text, so a longer option that merely contains the word isn't
  // taken.
  await press(/^Graduate$/);
  await page.getByLabel('Enter Agent Name').fill('Lata Rao');
  await page.getByLabel('Enter Mobile Number').fill('9000012345');
  await press('Manager Name');
  await press('Meera Kulkarni');
  await press('Search by DBR Mobile number');
  await page.getByLabel('Search by phone number').fill('9876500001');
  await page.keyboard.press('Enter');
  await press('9876500001');
  await press('PROCEED TO ADD SECTOR');

  await press('Search Sector ID');
  await page.getByPlaceholder('Search with complete Sector ID').fill('blrkor05');
  await page.keyboard.press('Enter');
  await see('Assigned Sectors');
  await press('PROCEED TO ADDRESS CAPTURE');

  await page.getByLabel('Flat, Floor, House No, Apartment').fill('12');
  await page.getByLabel('Area, Street, Sector, Village').fill('5th Main');
  await page.getByLabel('Landmark').fill('Water tank');
  await page.getByLabel('Pincode').fill('560034');
  // The state appears in answer to the pincode; waiting for it keeps the form from being submitted
  // before the address is complete.
  await see('Karnataka');
  await press('SUBMIT ADDRESS');
  await see('Agent Details Successfully Captured!');
  await press('CLOSE');

  await press('User Onboarding');
  await press('Team Lead');
  // The form must come up empty, with nothing left over from the agent just created.
  expect(await page.getByLabel('Enter Agent Name').inputValue()).toBe('');
  // This has to be the number used above, since the check relies on that agent having been saved.
  await page.getByLabel('Enter Mobile Number').fill('9000012345');
  await see('An agent with this number exists already');
});

test('a new agent goes through e-mail, terms and verification, and reaches the dashboard for good', async () => {
  const { page, remote, see, press } = await openPhone({ as: 'New agent' });
  await page.getByLabel('Enter your email address').fill('ravi@mail.in');
  await press(/^VERIFY$/);
  await press('CHECK STATUS');
  await see('Email verification pending');
  // Nothing on the screen changes when a document tells the app that it was read to its end.
  await page.evaluate(`
    window.documentsRead = 0;
    addEventListener('message', ({ data }) => { if (data.text === '${SCROLLED_TO_END}') documentsRead += 1; });
  `);
  // Before this event a status check must still say pending; after it CHECK AGAIN lets the agent
  // go on.
  await remote.happen('The new agent opens the link in the e-mail');
  await press('CHECK AGAIN');

  // `place` is 0 and then 1, and the count isn't reset between documents: the first must raise it
  // above 0, the second above 1.
  for (const [place, name] of ['Agent Agreement', 'Code of Conduct'].entries()) {
    await see(`I agree with the ${name}`);
    await page.frameLocator('iframe').last().locator('label').scrollIntoViewIfNeeded();
    // The function runs inside the frame, so `scrollTo` moves the document there and not the app
    // around it.
    await page
      .frameLocator('iframe')
      .last()
      .locator('body')
      .evaluate((body) => scrollTo(0, body.scrollHeight));
    // The app gets the document's message through the same window, so the box is pressed once that
    // message has arrived.
    await page.waitForFunction(`documentsRead > ${place}`);
    await press(`I agree with the ${name}`);
    await press('ACCEPT AND PROCEED');
  }
  await see('Kindly verify and proceed to verification');
  await press(/^View$/);
  await press(/^Close$/);
  await press('ACCEPT AND PROCEED');

  await see('Agent Profile Details Successfully Captured');
  await press(/^PROCEED$/);
  await see('Your profile details have been created');
  await press('PROCEED TO ZUB HOMEPAGE');
  await see('Ravi Kumar');
  await see('Task Listing');
});
