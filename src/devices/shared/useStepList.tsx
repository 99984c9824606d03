import { useState } from 'react';
import { useOnOpen } from '../../components/hooks/useOnOpen';
import { useScreenLife } from '../../navigation/useScreenLife';
import type { RestResult } from '../../net/types';
import { useLatest } from '../../uikit/hooks/useLatest';
import { ErrorComponent } from '../../uikit/status/ErrorComponent';
import { Loader } from '../../uikit/status/Loader';
import type { UnknownRecord } from '../../utils/object';
import { RETRY_TEXT } from './constants/deviceFlowTexts';
import type { DeviceAnswer } from './DeviceAnswer';
import { answerOf } from './DeviceAnswer';
import { FlowMoves } from './FlowMoves';

export interface ListSource {
  request: () => Promise<RestResult>;
  /** For an error sheet or a way out; the page shows the message with RETRY in any case. */
  onFailure?: (answer: DeviceAnswer, retry: () => void) => void;
}

export interface StepList<Item> {
  /** None until the list has arrived: a step must not go on with an empty one in its place. */
  items: Item[] | undefined;
  failure: string | undefined;
  reload: () => void;
}

/**
 * The list that a step asks for as it opens: the field `field` of the answer's `data`, read by `read`. A list that
 * `restore` finds saves the request.
 */
export const useStepList = <Item,>(
  source: ListSource,
  field: string,
  read: (data: UnknownRecord) => Item[],
  restore?: () => Promise<Item[] | undefined>,
): StepList<Item> => {
  const life = useScreenLife();
  const latest = useLatest(source);
  const [outcome, setOutcome] = useState<{ items?: Item[]; failure?: string }>({});

  const reload = async () => {
    const isNewest = life.newest(field);
    setOutcome({});
    const restored = restore && (await restore());
    if (!isNewest()) return;
    if (restored) return setOutcome({ items: restored });

    const answer = await answerOf(latest.current.request(), { isBare: true, needsList: field });
    if (!isNewest()) return;
    if (answer.success) return setOutcome({ items: read(answer.data) });
    setOutcome({ failure: answer.errorMsg });
    if (latest.current.onFailure) latest.current.onFailure(answer, reload);
    else if (answer.isSessionExpired)
      new FlowMoves(life).showError('useStepList=>sessionExpired', { body: answer.errorMsg });
  };
  useOnOpen(reload);

  return { items: outcome.items, failure: outcome.failure, reload };
};

/** Stands in the place of a list that has not arrived. */
export const ListPending = ({ failure, reload }: Omit<StepList<unknown>, 'items'>) =>
  failure ? <ErrorComponent extraMsg={failure} buttonText={RETRY_TEXT} onRetry={reload} /> : <Loader />;
