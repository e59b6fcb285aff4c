/**
 * Imported by every process that lasts: npm starts it through a shell that passes no signal on, and whoever is killed
 * tells nobody. What was started ends then, too, instead of keeping its port.
 */
const parent = process.ppid;
const CHECK_MS = 500;

setInterval(() => {
  if (process.ppid !== parent) process.kill(process.pid, 'SIGTERM');
}, CHECK_MS).unref();
