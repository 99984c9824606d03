import { agentStore } from '../../utils/agentStore';

/** Notes values; what it returns makes them current again. */
type Hold = () => () => void;

/** Only of what a flow has made so far: a push or link loads no flow and makes no store for this. */
const holds = agentStore(() => new Map<unknown, Hold>());

/** For a process-wide value of the flows that stands in no `FlowStore`. A later hold of the same name takes its place. */
export const holdWithFlowStores = (name: unknown, hold: Hold): void => void holds().set(name, hold);

export const holdFieldsOf =
  (record: object): Hold =>
  () => {
    const then = { ...record };
    return () => Object.assign(record, then);
  };

/** A first page writes into the stores as it opens; the flow that it has covered gets its own values back. */
export const holdFlowStores: Hold = () => {
  const restorers = [...holds().values()].map((hold) => hold());
  return () => {
    for (const restore of restorers) restore();
  };
};

/** The values that the screens of a flow hand each other. A value is replaced, never changed in place. */
export class FlowStore<Flow extends object> {
  constructor(protected readonly flow: Flow) {
    holdWithFlowStores(this.constructor, holdFieldsOf(flow));
  }

  protected getter<K extends keyof Flow>(field: K) {
    return (): Flow[K] => this.flow[field];
  }

  protected setter<K extends keyof Flow>(field: K) {
    return (value: Flow[K]): void => {
      this.flow[field] = value;
    };
  }
}
