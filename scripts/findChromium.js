const { spawnSync } = require('node:child_process');

/** The shell has no window of its own to keep up, and so takes a third less of the processor. */
const PROGRAMS = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  // A Mac has no command for its applications.
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];

/** The browser of the journeys and benchmarks comes from the system; undefined when it has none. */
exports.findChromium = () =>
  process.env.CHROMIUM_PATH ||
  spawnSync('sh', ['-c', PROGRAMS.map(name => `command -v '${name}'`).join(' || ')], {
    encoding: 'utf8',
  }).stdout?.trim() ||
  undefined;
