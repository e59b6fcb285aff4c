/** Runs the first task at once, and of those that follow within the time only the last, when it has passed. */
export function leadingAndLast(time: number) {
  let last: (() => void) | undefined;
  let isOpen = true;
  const reopen = () => {
    const task = last;
    last = undefined;
    isOpen = !task;
    if (!task) return;
    setTimeout(reopen, time);
    task();
  };
  return (task: () => void) => {
    if (!isOpen) {
      last = task;
      return;
    }
    isOpen = false;
    setTimeout(reopen, time);
    task();
  };
}
