/*
 * Checks that going back waits while a form's request is unanswered. Each test opens `Form` above
 * `Home`, passes the form's `life` to `holdBack` with a promise it controls, and then tries to
 * leave by key, arrow or cross.
 */
import { screen } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../test/renderScreen';
import { letTimePass, pressBack, settle, tap } from '../../test/steps';
import { TitledPage } from '../components/layout/TitledPage';
import { holdBack } from './holdBack';
import { pop, push } from './navigationActions';
import type { ScreenLife } from './ScreenLife';
import { useScreenLife } from './useScreenLife';

let life: ScreenLife;
const Form = () => {
  // Kept outside the component, so that a test can start a hold for this very screen.
  life = useScreenLife();
  return <TitledPage title="Form" hasClose />;
};
const Page = () => <TitledPage title="Page" />;

beforeEach(async () => {
  jest.useFakeTimers();
  await renderScreen({ route: 'Form', screen: Form, beneath: ['Home'], others: { Page } });
});
afterEach(() => jest.useRealTimers());

const WAYS: [string, () => Promise<void>][] = [
  ['key', pressBack],
  ['arrow', () => tap(screen.getByLabelText('Back'))],
  ['cross', () => tap(screen.getByLabelText('Close'))],
];

test.each(WAYS)('the back %s says that it waits, until the answer is there', async (_name, goBack) => {
  let refuse = (_reason: Error) => {};
  const answer = new Promise((_resolve, reject) => {
    refuse = reject;
  });
  // The catch is attached at once, so the later refusal doesn't count as unhandled. It also shows
  // that `holdBack` passes a failure on to its caller.
  const outcome = holdBack(life, answer).catch(() => 'refused');
  await goBack();
  expect(openRouteNames()).toEqual(['Home', 'Form']);
  expect(remote.toasts()).toEqual(['Request is already in process']);
  refuse(new Error('no'));
  expect(await outcome).toBe('refused');
  await goBack();
  expect(openRouteNames()).toEqual(['Home']);
});

test.each(WAYS)('the back %s waits for ten seconds at most', async (_name, goBack) => {
  // This answer never comes, so only the time limit can free the way.
  void holdBack(life, new Promise(() => {}));
  await letTimePass(8000);
  await goBack();
  expect(openRouteNames()).toEqual(['Home', 'Form']);
  await letTimePass(1000);
  await goBack();
  expect(openRouteNames()).toEqual(['Home']);
});

test('a screen that lies above is left as ever', async () => {
  void holdBack(life, new Promise(() => {}));
  await settle(() => push('Page'));
  await pressBack();
  // The first press closes `Page`, because the held screen isn't on top; the next one finds `Form`
  // there and is refused.
  expect(openRouteNames()).toEqual(['Home', 'Form']);
  await pressBack();
  expect(openRouteNames()).toEqual(['Home', 'Form']);
  // `pop` doesn't ask whether back is held, so code can still close the form.
  await settle(pop);
  expect(openRouteNames()).toEqual(['Home']);
});
