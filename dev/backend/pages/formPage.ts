import { page } from './page';

/** A form of the forms service; earlier answers come from the app, new ones go through it to the server. */
export const formPage = (name: string): string =>
  page(
    name,
    `<form id="form">
<label>Did you meet the owner?<select name="met"><option value="">Choose</option><option>Yes</option><option>No</option></select></label>
<label>What did they say?<textarea name="remark" rows="4"></textarea></label>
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
