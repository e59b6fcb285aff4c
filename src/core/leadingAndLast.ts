/** Runs the first call at once, and of those that follow within the time only the last, when it has passed. */
export function leadingAndLast<Values extends unknown[]>(run: (...values: Values) => unknown, time: number) {
  let last: Values | undefined;
  let isOpen = true;
  const start = (values: Values) => {
    isOpen = false;
    setTimeout(() => {
      const next = last;
      last = undefined;
      if (next) start(next);
      else isOpen = true;
    }, time);
    run(...values);
  };
  return (...values: Values) => {
    if (isOpen) start(values);
    else last = values;
  };
}
