/** Does a task, and again after each pause until it succeeds; fails with the last failure. */
export async function patiently<Result>(
  task: () => Promise<Result>,
  pausesMs: readonly number[],
): Promise<Result> {
  for (const pause of pausesMs) {
    try {
      return await task();
    } catch {
      await new Promise(done => setTimeout(done, pause));
    }
  }
  return task();
}
