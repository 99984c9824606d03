/*
 * Runs real actions through `AppQuenboUI` on a rendered screen, with the server's answers set by
 * `remote`. Each test mounts its actions, executes them or lets the mount do it, then compares the
 * requests, the open routes or the state maps. The cases cover paging, refused requests, guarded
 * updates, navigation and the unmount trigger.
 */
import { act } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { HttpRequestType } from '../../../net/enumerations';
import { AppQuenboUI } from './AppQuenboUI';
import { ActionTriggers, API_PAGINATION_TYPE, OperationTypes } from './frameworkEnums';
import { getAction } from './inventoryUrls';
import { Operation, updateOperation } from './Operation';
import type { QuenboAction } from './QuenboAction';
import { UpdateStateAction } from './UpdateStateAction';

const ROWS = 'apis/sample/rows';

async function mount(...actions: QuenboAction[]) {
  const ui = new AppQuenboUI<{ owner: string }>().init();
  for (const action of actions) ui.addAction(action);
  const view = await renderScreen({
    route: 'Sample',
    // The property and the route's param share a name on purpose: requests that carry
    // `owner=param` show that the param wins.
    screen: () => ui.render({ owner: 'property' }),
    params: { owner: 'param' },
  });
  // `state` is a function because updates replace the state's value; one read at mount would go
  // stale.
  return { view, state: () => ui.operationHandler?.state.value, handler: ui.operationHandler };
}

test.each([
  [API_PAGINATION_TYPE.OFF_SET, ['0', '2']],
  [API_PAGINATION_TYPE.PAGE_NO, ['1', '2']],
])('pages by %s for the route’s param, and stores the rows as they came', async (paginationType, places) => {
  remote.answer(ROWS, { data: ['{{props.owner}}', 'b'] });
  // The address already has `at=9`, so the test also shows that paging overwrites this value in
  // its place and appends `size` at the end.
  const action = getAction(`${ROWS}?at=9&owner={{props.owner}}`, 'rows')
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .paginated({
      statePath: 'listItems.rows',
      resDataPath: 'data.data',
      paginationType,
      pageSize: { val: 2, keyInQueryParam: 'size' },
      offSet: { val: 0, keyInQueryParam: 'at' },
    });
  const { state } = await mount(action);
  // This is the second page, as the mount trigger has already fetched the first. By now 2 rows are
  // stored: offset 0 + 2 = 2, or page 2 / 2 + 1 = 2.
  await act(() => action.execute());

  expect(remote.requests(ROWS).map(({ record }) => record.subUrl)).toEqual(
    places.map((at) => `${ROWS}?at=${at}&owner=param&size=2`),
  );
  // The row that looks like a template stays literal, since answers are stored without filling.
  expect(state()?.listItems.rows).toEqual(['{{props.owner}}', 'b', '{{props.owner}}', 'b']);
});

test.each([200, 500])(
  'a refusal with status %d ends as the error entry, then the closing operations run',
  async (status) => {
    // `success: false` makes the answer with status 200 a refusal too. The message contains
    // template text to show that a filled value isn't filled a second time.
    const body = { success: false, message: 'No {{props.owner}}' };
    remote.answer(ROWS, body, status);
    const action = getAction(ROWS, 'rows')
      .method(HttpRequestType.POST)
      .payload({ sent: '{{props.owner}}' })
      .beforeCall([updateOperation('loading.rows', true)])
      .onSuccess({ operations: [updateOperation('data.rows', 'wrong')] })
      .onError({ operations: [updateOperation('error.rows', '{{args.data.message}}')] })
      .postCall([updateOperation('loading.rows', false)]);
    const { state } = await mount(action);
    await act(() => action.execute());

    expect(remote.lastRequest(ROWS)?.body).toEqual({ sent: '{{props.owner}}' });
    // Still empty, so the success operations did not run.
    expect(state()?.data).toEqual({});
    expect(state()).toMatchObject({
      loading: { rows: false },
      error: { rows: body.message },
      apiMetaData: { rows: { isLoading: false, status: 'error', error: body } },
    });
  },
);

test('a rule keeps a value out, and takes its message back when one passes', async () => {
  const action = new UpdateStateAction().statePath('inputValue.a.b').addRule({
    ruleString: '{{args}}',
    errorStateKey: 'name',
    errorMessage: 'Too short',
    // 'x' has length 1 and fails; 'xy' has length 2 and passes.
    eval: (value) => String(value).length > 1,
  });
  const { state } = await mount(action);

  // No await is needed: a state update is complete when `execute` returns.
  act(() => action.execute('x'));
  expect([state()?.inputValue, state()?.error]).toEqual([{}, { name: 'Too short' }]);
  act(() => action.execute('xy'));
  // The key "a.b" is one flat entry, and the message becomes false instead of disappearing.
  expect([state()?.inputValue, state()?.error]).toEqual([{ 'a.b': 'xy' }, { name: false }]);
});

test('a navigation needs its params, which are filled', async () => {
  const { handler } = await mount();
  const move = (data: object) =>
    new Operation()
      .type(OperationTypes.NAVIGATION)
      .data({ _navKey: 'Sos', routerActionName: 'push', ...data });

  // The first move lacks `_navParams` and is dropped. In the second, `{{args.id}}` yields the
  // number 4, not a string.
  await act(async () => handler?.execute([move({}), move({ _navParams: { id: '{{args.id}}' } })], { id: 4 }));
  // Leaves out the route that the test started on.
  expect(openRoutes().slice(1)).toEqual([{ name: 'Sos', params: { id: 4 } }]);
});

test('an action for the unmount waits for it', async () => {
  remote.answer(ROWS, {});
  const { view } = await mount(getAction(ROWS, 'rows').addTrigger(ActionTriggers.ON_UN_MOUNTED));
  expect(remote.requests(ROWS)).toHaveLength(0);
  view.unmount();
  // Gives the request started by the unmount time to go out.
  await act(async () => {});
  expect(remote.requests(ROWS)).toHaveLength(1);
});
