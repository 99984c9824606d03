/** For requests that can overtake each other: only the one begun last counts. */
export class Newest {
  private readonly turns = new Map<string, object>();

  /**
   * Call it before the request, and what it returns after each wait: false once another request of the same topic
   * has begun. Called without a request, it just drops those that are out.
   */
  begin(topic = ''): () => boolean {
    const turn = {};
    this.turns.set(topic, turn);
    return () => this.turns.get(topic) === turn;
  }
}
