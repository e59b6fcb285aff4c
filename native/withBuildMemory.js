const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'org.gradle.jvmargs';

/** A release build checks more modules at once than fit into the memory that the project's template allows. */
module.exports = function withBuildMemory(config) {
  return withGradleProperties(config, changed => {
    const others = changed.modResults.filter(({ key }) => key !== KEY);
    const value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    changed.modResults = [...others, { type: 'property', key: KEY, value }];
    return changed;
  });
};
