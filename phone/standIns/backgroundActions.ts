import { Platform } from 'react-native';
import { declaresAndroidPermission, pluginOptions } from './builtConfig';
import { device, noted } from './device';

interface Options {
  taskIcon: { name: string };
  foregroundServiceType?: string[];
}

/** What Android 14 asks of a foreground service; it ends an application that falls short. */
function checkService({ taskIcon, foregroundServiceType }: Options) {
  const hasIcon = taskIcon.name === 'notification_icon' && pluginOptions('expo-notifications')?.icon;
  if (!hasIcon) throw new Error(`There is no icon ${taskIcon.name}`);
  const isAllowed =
    foregroundServiceType?.join() === 'dataSync' &&
    declaresAndroidPermission('android.permission.FOREGROUND_SERVICE_DATA_SYNC') &&
    declaresAndroidPermission('android.permission.WAKE_LOCK');
  if (!isAllowed) device.faults.add('The foreground service lacks its type or a permission');
}

let isRunning = false;

const backgroundActions = {
  isRunning: () => isRunning,
  async start(task: () => Promise<void>, options: Options) {
    if (Platform.OS === 'android') checkService(options);
    noted('background.start')(options);
    isRunning = true;
    task().then(backgroundActions.stop);
  },
  async stop() {
    isRunning = false;
  },
};

export default backgroundActions;
