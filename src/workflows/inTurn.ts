const underWay = new Map<string, Promise<unknown>>();

/**
 * Sends the changes of one thing one after another. Side by side the older one could arrive last, and a switch that
 * was turned there and back would end the other way round.
 */
export function inTurn<Result>(thing: string, send: () => Promise<Result>): Promise<Result> {
  const next = () => send();
  const sending = underWay.get(thing)?.then(next, next) ?? send();
  underWay.set(thing, sending);
  const forget = () => {
    if (underWay.get(thing) === sending) underWay.delete(thing);
  };
  sending.then(forget, forget);
  return sending;
}
