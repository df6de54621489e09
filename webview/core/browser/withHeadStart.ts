/**
 * The same loader, which can also begin before the screen that needs the answer is there:
 * whoever first loads with the arguments of `ahead` takes its answer. What `ahead` returns gives it up.
 */
export function withHeadStart<Args extends unknown[], Value>(load: (...args: Args) => Promise<Value>) {
  let begun: { args: string; answer: Promise<Value> } | undefined;

  const loadOrTake = (...args: Args): Promise<Value> => {
    const taken = begun;
    begun = undefined;
    return taken?.args === JSON.stringify(args) ? taken.answer : load(...args);
  };

  const ahead = (...args: Args): (() => void) => {
    const own = { args: JSON.stringify(args), answer: load(...args) };
    // Whoever takes the answer tells of a failure.
    own.answer.catch(() => {});
    begun = own;
    return () => {
      if (begun === own) begun = undefined;
    };
  };

  return Object.assign(loadOrTake, { ahead });
}
