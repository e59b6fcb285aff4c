/** One line a measurement; a broken limit makes the whole run fail. */
export function report(name: string, figure: string, comparison: string, isKept: boolean) {
  console.log(`${isKept ? '✓' : '✗'} ${name}: ${figure} (${comparison})`);
  if (!isKept) process.exitCode = 1;
}
