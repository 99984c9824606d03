/*
 * Walks a manager through creating a field agent, from name and number by way of manager and
 * sector to the address, with profile/create as the one commit.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

/**
 * Typing alone does not submit the search, so the keyboard's submit is fired by hand. Its native
 * event carries the sector ID again, which has to match the one typed in the step before.
 */
const searchSector = () =>
  settle(() =>
    fireEvent(screen.getByPlaceholderText('Search with complete Sector ID'), 'submitEditing', {
      nativeEvent: { text: 'BLRKOR05' },
    }),
  );

describeBadDays('a manager creates an agent', {
  as: 'Manager',
  steps: [
    taps('User Onboarding'),
    taps('Field Agent', 'Graduate'),
    types('Enter Agent Name', 'Lata Rao'),
    types('Enter Mobile Number', '9000012345'),
    taps('Manager Name', 'Meera Kulkarni', 'PROCEED TO ADD SECTOR', 'Search Sector ID'),
    types('Search with complete Sector ID', 'BLRKOR05'),
    searchSector,
    taps('PROCEED TO ADDRESS CAPTURE'),
    types('Flat, Floor, House No, Apartment', '12'),
    types('Area, Street, Sector, Village', '5th Main'),
    types('Landmark', 'Water tank'),
    types('Pincode', '560034'),
    commit(/profile\/create/, taps('SUBMIT ADDRESS')),
  ],
  success: 'Agent Details Successfully Captured!',
});
