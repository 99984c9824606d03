/*
 * Walks a new agent through confirming the e-mail, agreeing to two documents shown as web pages,
 * and finishing the journey, with the e-mail update and the acknowledgement of the terms as
 * commits.
 */
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { happens, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';
import { webPage } from '../../../test/webPage';

/**
 * Gives back a step that has not run yet. The page must have loaded and reported its end before
 * the agreement is tapped.
 */
const agreesWith = (name: string) => async () => {
  await webPage.load();
  await webPage.say('scrollToEnd');
  await taps(`I agree with the ${name}`, 'ACCEPT AND PROCEED')();
};

// Both exceptions are tied to answers with null data, so they allow nothing for other failures of
// the same requests.
describeBadDays('a new agent confirms the e-mail, the terms and the documents', {
  as: 'New agent',
  steps: [
    types('Enter your email address', 'ravi@mail.in'),
    commit(/email\/update/, taps('VERIFY')),
    happens('The new agent opens the link in the e-mail'),
    taps('CHECK STATUS'),
    agreesWith('Agent Agreement'),
    agreesWith('Code of Conduct'),
    commit(/TnC\/ack/, taps('ACCEPT AND PROCEED')),
    taps('PROCEED'),
    () => settle(remote.finishJourney),
  ],
  success: /Your profile details have been created/,
  exceptions: [
    {
      request: /email\/status|TnC\/ack/,
      failures: ['`data` null'],
      allows: ['keeps a spinner', 'holds the agent'],
      reason:
        'These confirm without data. The server then names the terms, whose page loads and which cannot be left unread.',
    },
    {
      request: /journey\/ONBOARDING/,
      failures: ['`data` null'],
      allows: ['keeps a spinner'],
      reason: 'While the server names no step, the waiting screen keeps asking for one.',
    },
  ],
});
