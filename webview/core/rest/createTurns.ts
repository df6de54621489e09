/** An answer that never comes must not hold up every later write. */
const PATIENCE = 10_000;

/**
 * Lets writes that hand back what they have read wait for one another: two at once would undo each other. Each kind of
 * record has turns of its own.
 */
export function createTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Value>(write: () => Promise<Value>): Promise<Value> => {
    const turn = Promise.race([last, new Promise((resolve) => setTimeout(resolve, PATIENCE))]).then(write);
    last = turn.catch(() => undefined);
    return turn;
  };
}
