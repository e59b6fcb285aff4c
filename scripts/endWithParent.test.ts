import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

const isRunning = (pid: number) => {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
};

test('a server ends with the shell that has started it, even when that one is killed', async () => {
  const program = 'console.log(process.pid); setInterval(() => {}, 1000)';
  const command = `"${process.execPath}" --import ./scripts/endWithParent.mjs -e "${program}"; true`;
  const shell = spawn('sh', ['-c', command], { cwd: join(__dirname, '..') });
  const [output] = await once(shell.stdout, 'data');
  const server = Number(output);
  expect(isRunning(server)).toBe(true);
  shell.kill('SIGKILL');
  while (isRunning(server)) await pause(100);
});
