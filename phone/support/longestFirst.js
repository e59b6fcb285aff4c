const { default: TestSequencer } = require('@jest/test-sequencer');

const isLongest = ({ path }) => path.endsWith('routes.test.tsx');

/** Without the times of an earlier run Jest begins with the largest files, and the longest of ours is a small one. */
module.exports = class LongestFirst extends TestSequencer {
  sort(tests) {
    const sorted = super.sort(tests);
    return [...sorted.filter(isLongest), ...sorted.filter(test => !isLongest(test))];
  }
};
