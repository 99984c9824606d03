import { fireEvent, screen } from '@testing-library/react-native';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS, opensHubAt } from '../../../test/badDays/merchantMoves';
import { taps } from '../../../test/badDays/moves';
import { commit, type Move } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

const photographs =
  (row: number): Move =>
  () => {
    const button = screen.getAllByText('Upload')[row];
    return settle(() => button && fireEvent.press(button));
  };

describeBadDays('a new merchant’s shop is photographed', {
  leadIn: [opensHubAt('CREATED')],
  steps: [
    taps('PROCEED TO SHOP IMAGES'),
    photographs(0),
    photographs(1),
    commit(/workflowStep\/complete/, taps('PROCEED')),
    photographs(0),
    commit(/workflowStep\/complete/, taps('PROCEED')),
  ],
  success: 'Store Photo',
  reads: MERCHANT_READS,
});
