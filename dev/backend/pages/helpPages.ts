/*
 * Builds two pages, the help page and the support chat, whose scripts exchange JSON messages with
 * the app and tell them apart by eventName. RN_OPEN_CHATBOT goes both ways: the help page sends it
 * to ask for the chat, and both pages take it from the app with botData. The chat shows
 * "Connecting…" until then, having reported itself 300 milliseconds after loading. When
 * botData.src is "sb" it adds three buttons, and each sends the name of a screen for the app to
 * open.
 */
import { page } from './page';

/**
 * Each entry is a question and its answer, in that order. The question is more than a label: when
 * an entry is opened, its text is sent to the app as wp_cms_selected_option, so new wording also
 * changes that event. Closing an entry sends nothing.
 */
const questions = [
  [
    'The speaker does not announce payments',
    'Check the battery and the SIM signal, then press the repeat button.',
  ],
  [
    'A merchant did not get the passcode',
    'Wait for 30 seconds and send it again. The number must be in service.',
  ],
  ['My photo was rejected', 'Take a new one in daylight, without cap or sunglasses.'],
];

/** Questions and answers; "Chat with us" asks the app for the chat bot. */
export const helpPage = (): string =>
  page(
    'How can we help?',
    `${questions
      .map(
        ([question, answer]) =>
          `<details class="row"><summary>${question}</summary><p>${answer}</p></details>`,
      )
      .join('')}
<button class="main" id="chat">Chat with us</button><p class="note" id="app"></p>`,
    `const say = (message) => tell(JSON.stringify(message));
onTold((text) => {
  const message = JSON.parse(text);
  if (message.eventName === 'RN_FETCH_APP_INFO') byId('app').textContent = 'App version ' + message.appVersion;
  if (message.eventName === 'RN_OPEN_CHATBOT') byId('chat').textContent = 'Hello ' + message.botData.name + ', we will call you';
});
say({ eventName: 'RN_FETCH_APP_INFO' });
for (const entry of document.querySelectorAll('details')) {
  entry.ontoggle = () => entry.open && say({
    eventName: 'RN_ANALYTICS_EVENT_INGESTION',
    eventType: 'WP_CMS_EVENT_CLICK',
    eventData: { wp_cms_pageName: 'faq', wp_cms_selected_option: entry.firstElementChild.textContent },
  });
}
byId('chat').onclick = () => say({ eventName: 'RN_OPEN_CHATBOT', src: 'HELP_HOME' });`,
  );

/** The chat bot greets the agent once the app has told it who they are. About a speaker it offers the three remedies. */
export const chatBotPage = (): string =>
  page(
    'Support chat',
    `<div id="talk"><p class="row">Connecting…</p></div>
<label>Your message<input type="text" id="text"></label><button class="main" id="send">Send</button>`,
    `const add = (text) => {
  const line = document.createElement('p');
  line.className = 'row';
  line.textContent = text;
  byId('talk').append(line);
};
onTold((text) => {
  const { eventName, botData } = JSON.parse(text);
  if (eventName !== 'RN_OPEN_CHATBOT') return;
  byId('talk').replaceChildren();
  add('Hello ' + (botData.name || 'there') + ', what is it about?');
  if (botData.src !== 'sb') return;
  add('What should happen to speaker ' + botData.xtrnlTcktId + '?');
  const links = { SbReversePickup: 'Pick it up', SbSimReplacement: 'Replace its SIM', SbReplacement: 'Replace the speaker' };
  for (const [screenName, text] of Object.entries(links)) {
    const link = document.createElement('button');
    link.className = 'main';
    link.textContent = text;
    link.onclick = () => tell(JSON.stringify({ eventName: 'RN_FAQ_DEEPLINK', screenName }));
    byId('talk').append(link);
  }
});
byId('send').onclick = () => {
  if (!byId('text').value) return;
  add(byId('text').value);
  byId('text').value = '';
  add('Thank you. A colleague will answer within two hours.');
};
// The bot itself starts after its page has loaded.
addEventListener('load', () => setTimeout(() => tell(JSON.stringify({ eventName: 'RN_FRESHBOT_INITIALISED' })), 300));`,
  );
