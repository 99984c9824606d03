/*
 * Checks which entry point is derived from a first screen's params, absent params included.
 */
import { entryPointOf } from './getEntryPoint';

/**
 * Both ids are present and differ, so a row fails if the wrong one is taken.
 */
const ids = { taskInstanceId: 'T3', workFlowId: 'W7' };

it.each([
  [
    { ...ids, isTroubleshoot: true, sourceScreen: 'TaskSteps' },
    { type: 'TROUBLESHOOT_TASK', workFlowId: 'W7' },
  ],
  [{ ...ids, isTroubleshoot: true, sourceScreen: 'DazezadiDetails' }, { type: 'TROUBLESHOOT' }],
  [
    { ...ids, sourceScreen: 'TaskSteps' },
    { type: 'TASK', taskId: 'T3' },
  ],
  [ids, { type: 'GLOBAL' }],
  [undefined, { type: 'GLOBAL' }],
])('names the entry of %j', (params, entryPoint) => {
  expect(entryPointOf(params)).toEqual(entryPoint);
});
