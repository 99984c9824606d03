/*
 * Tests the tokens against the real theme in two ways: through the style of a drawn text, and by
 * calling each token in Color directly to list those that yield undefined.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { Body } from '../text/textStyles';
import { AppTheme } from '../theme/AppTheme';
import { Color } from './Color';
import { Spacing } from './Spacing';

/**
 * Main.brand is used because the theme has no value for it.
 */
const Label = styled(Body.M().Regular)`
  color: ${Color.Text.secondary};
  background-color: ${Color.Main.brand};
  padding: ${Spacing.S16}px;
`;

test('tokens take their value from the theme; one without a value leaves the property unset', () => {
  renderWithTheme(<Label>Open</Label>);

  // The one padding rule arrives as four sides, backgroundColor is absent, and Text.secondary has
  // replaced the base text's own colour.
  expect(StyleSheet.flatten(screen.getByText('Open').props.style)).toEqual({
    fontFamily: 'Roboto-Regular',
    fontSize: AppTheme.n14,
    color: '#0073D8',
    paddingTop: AppTheme.n16,
    paddingRight: AppTheme.n16,
    paddingBottom: AppTheme.n16,
    paddingLeft: AppTheme.n16,
  });
});

test('exactly these tokens have no value in the theme', () => {
  const empty = Object.entries(Color).flatMap(([group, tokens]) =>
    Object.entries(tokens)
      .filter(([, token]) => token({ theme: AppTheme }) === undefined)
      .map(([member]) => `${group}.${member}`),
  );
  // Groups and members appear in the order in which Color lists them. A token that gains or loses
  // its theme value has to be changed here as well.
  expect(empty).toEqual([
    'Main.brand',
    'Tag.highlight',
    'Text.error',
    'Status.disabled',
    'Separator.fail',
    'Separator.success',
    'Background.separatorLite',
    'Background.subtleActive',
  ]);
});
