const { spawnSync } = require('node:child_process');

/** The shell has no window of its own to keep up, and so takes a third less of the processor. */
const PROGRAMS = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** The browser of the journeys and benchmarks comes from the system; undefined when it has none. */
exports.findChromium = () =>
  process.env.CHROMIUM_PATH ||
  spawnSync('sh', ['-c', PROGRAMS.map(name => `command -v ${name}`).join(' || ')], {
    encoding: 'utf8',
  }).stdout?.trim() ||
  undefined;
