/*
 * Builds the HTML of a sample form and the script that links it to the app. The script first
 * listens, then reports turnmoss_ui_ready, so a prefill sent in reply finds a listener. Submitting
 * sends the answers to the app, and a later message with a boolean success either hides the form
 * or leaves it open for another try.
 */
import { ownEntry } from '../../../src/utils/object';
import { page } from './page';

type Questions = [yesOrNo: string, inWords: string];

const ABOUT_A_VISIT: Questions = ['Did you meet the owner?', 'What did they say?'];

/** The forms that are about the agent, by the last part of their address. */
const ABOUT_THE_AGENT: Record<string, Questions> = {
  noc: ['Are you free to work for the company?', 'Who else do you work for?'],
  wow: ['May we share your story?', 'What happened?'],
};

/** A form of the forms service; earlier answers come from the app, new ones go through it to the server. */
export const formPage = (title: string, name: string): string => {
  // A name such as "noc" gets the questions about the agent; a name that is not in the table gets
  // those about a visit. The fields are called met and remark either way, so prefilling and
  // sending work the same for all forms.
  const [yesOrNo, inWords] = ownEntry(ABOUT_THE_AGENT, name) ?? ABOUT_A_VISIT;
  return page(
    title,
    `<form id="form">
<label>${yesOrNo}<select name="met"><option value="">Choose</option><option>Yes</option><option>No</option></select></label>
<label>${inWords}<textarea name="remark" rows="4"></textarea></label>
<button class="main" id="submit">Submit</button></form><p id="result" role="status"></p><button id="close">Close</button>`,
    `const form = byId('form');
onTold((text) => {
  const message = JSON.parse(text);
  if (message.type === 'turnmoss_prefill_data') {
    const answers = JSON.parse(message.data.formData.userResponse);
    for (const [name, value] of Object.entries(answers || {})) {
      if (form.elements[name]) form.elements[name].value = value;
    }
  } else if (typeof message.success === 'boolean') {
    byId('result').textContent = message.success ? 'Thank you, your answers are saved.' : 'Your answers were not accepted. Please try again.';
    form.hidden = message.success;
  }
});
form.onsubmit = (event) => {
  event.preventDefault();
  const response = Object.fromEntries(new FormData(form));
  if (!response.met) {
    byId('result').textContent = 'Please answer the first question.';
    return;
  }
  byId('result').textContent = '';
  tell(JSON.stringify({ type: 'turnmoss', data: { campaignId: 'sample-campaign', response, partialResponse: false } }));
};
byId('close').onclick = () => tell('closeWebview');
tell(JSON.stringify({ type: 'turnmoss_ui_ready' }));`,
  );
};
