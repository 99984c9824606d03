import { remote } from '../../dev/host/remoteControl';
import { renderScreen } from '../../test/renderScreen';
import { letTimePass, settle } from '../../test/steps';
import { useReloadAfterChange } from '../components/hooks/useReloadAfterChange';
import { pop, popToTop, push } from '../navigation/navigationActions';
import type { ScreenLife } from '../navigation/ScreenLife';
import { useScreenLife } from '../navigation/useScreenLife';
import { followUp } from './followUp';

const reload = jest.fn();
const nextStep = jest.fn();
let life: ScreenLife;

const List = () => {
  useReloadAfterChange(reload);
  return null;
};
const Form = () => {
  life = useScreenLife();
  return null;
};

const SEEN = { steps: 1, toasts: [], reloads: 0 };
const FOLLOWED = { steps: 0, toasts: ['It is done'], reloads: 1 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, (() => void)[], (() => void)[], object]>([
  ['is on the form', [], [], SEEN],
  ['comes back to the form', [() => push('Sos')], [pop], SEEN],
  ['has left the form', [pop], [], FOLLOWED],
  ['leaves the form from a screen above', [() => push('Sos')], [popToTop], FOLLOWED],
  ['is on a screen above the list', [pop, () => push('Sos')], [pop], FOLLOWED],
])('a success reaches the agent who %s', async (_where, before, after, expected) => {
  jest.clearAllMocks();
  await renderScreen({ route: 'Form', screen: Form, beneath: ['List'], others: { List } });
  for (const move of before) await settle(move);
  await settle(() => followUp(life, nextStep, 'It is done'));
  for (const move of after) await settle(move);
  await letTimePass(1000);
  expect({
    steps: nextStep.mock.calls.length,
    toasts: remote.toasts(),
    reloads: reload.mock.calls.length,
  }).toEqual(expected);
});
