import { Platform } from 'react-native';
import appState from './appState';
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

/** How long Android takes to create the service after it was asked for. */
const CREATION_MS = 100;

let isRunning = false;
let creation: NodeJS.Timeout | undefined;

const backgroundActions = {
  isRunning: () => isRunning,
  async start(task: () => Promise<void>, options: Options) {
    function run() {
      device.events.emit('background.work', true);
      void task().then(backgroundActions.stop);
    }
    if (Platform.OS === 'android') {
      checkService(options);
      if (appState.currentState === 'background') throw new Error('The service may not start from here');
      creation = setTimeout(() => {
        creation = undefined;
        run();
      }, CREATION_MS);
    }
    noted('background.start')(options);
    isRunning = true;
    if (Platform.OS === 'ios') run();
  },
  async stop() {
    if (creation) device.faults.add('The foreground service was stopped before it had shown its notice');
    clearTimeout(creation);
    isRunning = false;
    device.events.emit('background.work', false);
  },
};

export default backgroundActions;
