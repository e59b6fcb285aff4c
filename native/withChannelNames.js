const { AndroidConfig, withStringsXml } = require('expo/config-plugins');

/** Android's settings list notifications by channel, and both packages that show some call theirs "Miscellaneous". */
const names = ['expo_notifications_fallback_channel_name', 'fcm_fallback_notification_channel_label'];

module.exports = function withChannelNames(config) {
  return withStringsXml(config, changed => {
    const items = names.map(name => ({ $: { name, translatable: 'false' }, _: config.name }));
    changed.modResults = AndroidConfig.Strings.setStringItem(items, changed.modResults);
    return changed;
  });
};
