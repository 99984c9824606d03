/*
 * Checks the exact labels with and without a suffix, and that production yields none.
 */
import { installHost } from '../../dev/host/installHost';
import { TestPropsInjector } from './TestPropsInjector';

const labels = () => {
  const injector = TestPropsInjector.getInstance('NoResult', 'row');
  return [
    TestPropsInjector.getInstance('Routes').injectTestPropsCTA('Back'),
    injector.injectTestProps('MsgText'),
    injector.injectTestPropsInput('Name'),
  ];
};

test('elements get test labels outside production only', () => {
  installHost({ facts: { env: 'stage' } });
  expect(labels()).toEqual([
    { accessibilityLabel: 'Routes_Back_cta' },
    { accessibilityLabel: 'NoResult_MsgText_row' },
    { accessibilityLabel: 'NoResult_Name_input_row' },
  ]);
  // The same calls run again after the switch, so the result has to follow the environment at the
  // time of the call, not at import.
  installHost({ facts: { env: 'production' } });
  expect(labels()).toEqual([undefined, undefined, undefined]);
});
