const { withAppDelegate } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const patches = [
  {
    original: 'internal import Expo\n',
    patched: 'internal import Expo\ninternal import ExpoNotifications\nimport UserNotifications\n',
  },
  {
    original: '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)',
    patched:
      '    NotificationCenterManager.shared.addDelegate(ReminderButtons())\n    return super.application(application, didFinishLaunchingWithOptions: launchOptions)',
  },
  {
    original: 'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {',
    patched: `final class ReminderButtons: NotificationDelegate {
  func didReceive(_ response: UNNotificationResponse, completionHandler: @escaping () -> Void) -> Bool {
    guard response.actionIdentifier == "remind_me_in_an_hour" else { return false }
    let content = response.notification.request.content
    let trigger = UNTimeIntervalNotificationTrigger(timeInterval: 3600, repeats: false)
    let request = UNNotificationRequest(identifier: "uploadReminder.again", content: content, trigger: trigger)
    UNUserNotificationCenter.current().add(request)
    return true
  }
}

class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {`,
  },
];

/**
 * "Remind me in an hour" beneath an upload reminder. iOS wakes an ended application for it without a window, and so
 * without its script, which would plan the reminder only when the user opens the application.
 */
module.exports = function withReminderButtons(config) {
  return withAppDelegate(config, changed => {
    for (const patch of patches)
      changed.modResults.contents = patchSource(changed.modResults.contents, patch, 'AppDelegate');
    return changed;
  });
};
