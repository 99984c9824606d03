/** The values that the screens of a flow hand each other, each behind a getter and a setter. */
export class FlowStore<Flow> {
  constructor(private readonly flow: Flow) {}

  protected getter<K extends keyof Flow>(field: K) {
    return (): Flow[K] => this.flow[field];
  }

  protected setter<K extends keyof Flow>(field: K) {
    return (value: Flow[K]): void => {
      this.flow[field] = value;
    };
  }
}
