/** Runs after a pause in the calls, with the arguments of the last one. */
export function trailing<Args extends unknown[]>(pause: number, run: (...args: Args) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), pause);
  };
}
