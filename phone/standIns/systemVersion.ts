import { dependencies } from '../../package.json';

const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);

/** Today's phones: Android counts its versions, iOS names them. */
export default {
  getConstants: () => ({ Version: 36, osVersion: '26.0', reactNativeVersion: { major, minor, patch } }),
};
