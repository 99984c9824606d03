/*
 * Takes a task from the list and marks it complete.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The store's name is anchored to match a whole text, and \s+ lets the button's words be parted by
// a line break. The exception concerns a read, not the commit.
describeBadDays('a task is taken from the list and completed', {
  steps: [
    taps('Task Listing'),
    taps(/^Lakshmi Provision Store$/),
    taps(/Go To\s+Task/),
    commit(/command/, taps('MARK COMPLETE')),
  ],
  success: /You have successfully submitted the task/,
  exceptions: [
    {
      request: /task\/stats$/,
      allows: ['keeps a spinner'],
      reason: 'Without its first counts the list has no status to ask for. A toast says so, and back works.',
    },
  ],
});
