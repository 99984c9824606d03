/*
 * Runs the screens that a push or the bell leads to: a web page, the messages, the SOS and a
 * survey. `open` waits for the dashboard before it pushes a screen by its key, so that closing the
 * screen or going back has the dashboard to return to. What a web page shows is reached through
 * its iframe, while the phone's own buttons are pressed on the phone.
 */
import { openPhone, type Phone } from './phone';

const HOME = 'ZUB Dashboard';
const SOS = 'POST apis/merchant-onboarding/v1/fos-app/helpdesk/sos';
const ANSWERS = 'POST apis/holvern/v2/feedbackAndAudit';

const open = async (key: string, params?: object): Promise<Phone> => {
  const phone = await openPhone();
  await phone.see(HOME);
  await phone.remote.push({ key, params });
  return phone;
};

const inPage = ({ page }: Phone) => page.frameLocator('iframe');

/**
 * The button has to stay down until the heading with the outcome appears, so the mouse is released
 * only after that, whether the SOS was sent or failed.
 */
const holdSosButton = async ({ page }: Phone) => {
  const button = page.getByLabel(/^SOS +5 sec$/);
  await button.hover();
  await page.mouse.down();
  await page.getByRole('heading', { name: /^SOS (Sent!|failed)$/ }).waitFor();
  await page.mouse.up();
};

describe('common screens', () => {
  it('opens the web page that a push names; back goes through the page first', async () => {
    const phone = await open('pwweb', { url: 'https://www.zorvane.example/zub/training', title: 'Training' });
    await inPage(phone).getByText('Read more').click();
    await inPage(phone).getByRole('heading', { name: 'More' }).waitFor();
    // The first back step only undoes the link followed inside the page; the second one, with no
    // page left to return to, closes the screen.
    await phone.remote.pressBack();
    await inPage(phone).getByRole('heading', { name: 'Training' }).waitFor();
    await phone.remote.pressBack();
    await phone.see(HOME);
  });

  it('leads from the bell to the messages, and deletes one', async () => {
    const phone = await openPhone();
    await phone.press(/^Notifications, 2 unread$/);
    await phone.see('2 New');
    await phone.press('Delete New task near you');
    await phone.press(/^DELETE$/);
    await phone.dontSee('New task near you');
    await phone.press('Back');
    // The exact name shows that nothing is unread any more: otherwise the label would go on, as in
    // "Notifications, 2 unread".
    await phone.page.getByLabel('Notifications', { exact: true }).waitFor();
  });

  it('sends an SOS while the button is held', async () => {
    const phone = await open('Sos');
    await holdSosButton(phone);
    await phone.see('SOS Sent!');
    expect(await phone.remote.requests(SOS)).toHaveLength(1);
    await phone.press('Close');
    await phone.see(HOME);
  });

  it('says so when an SOS could not be sent', async () => {
    const phone = await open('Sos');
    // The failure is set up before the button is held, since the request goes out during the hold.
    await phone.remote.failEmpty(SOS);
    await holdSosButton(phone);
    await phone.see('SOS failed');
  });

  it('hands in a survey, and says so when one is refused', async () => {
    const phone = await openPhone();
    const fillIn = async () => {
      await phone.see(HOME);
      await phone.remote.push({
        key: 'TurnmossSurvey',
        params: {
          uri: 'https://forms.zorvane.example/store-audit',
          formId: 'STORE_AUDIT',
          context: { formType: 'STORE_AUDIT' },
        },
      });
      await phone.see('Audit Form');
      await inPage(phone).getByLabel('Did you meet the owner?').selectOption('Yes');
      await inPage(phone).getByText('Submit').click();
    };

    await fillIn();
    await inPage(phone).getByText('Thank you, your answers are saved.').waitFor();
    await inPage(phone).getByText('Close').click();

    // From here on the backend answers with an empty `createFeedbackStatus`, which counts as a
    // refusal although `success` is true.
    await phone.remote.answer(ANSWERS, { success: true, data: { createFeedbackStatus: {} } });
    await fillIn();
    await inPage(phone).getByText('Your answers were not accepted').waitFor();
    await phone.press('Close');
    await phone.see(HOME);
  });
});
