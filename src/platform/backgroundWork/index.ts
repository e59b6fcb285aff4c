import BackgroundService from 'react-native-background-actions';
import { appState } from '@/platform/appState';
import { isIOS } from '@/platform/os';
import type { BackgroundWork, WorkNotice } from './types';

let lastOrder: Promise<unknown> = Promise.resolve();

/** A stop must not overtake its start. Refused, the work still goes on while the application is open. */
function order(step: () => Promise<void>) {
  lastOrder = lastOrder.then(step).catch(() => undefined);
}

/** The work is done elsewhere; the package's task only has to last until it is stopped. */
const untilStopped = () => new Promise<void>(() => undefined);

const start = ({ title, text }: WorkNotice) =>
  order(() =>
    BackgroundService.start(untilStopped, {
      taskName: 'work',
      taskTitle: title,
      taskDesc: text,
      taskIcon: { name: 'notification_icon', type: 'drawable' },
      foregroundServiceType: ['dataSync'],
    }),
  );

export const backgroundWork: BackgroundWork = {
  begin(notice) {
    start(notice);
    // The time that iOS grants is used up by one absence.
    const unsubscribe = appState.subscribe(status => isIOS && status === 'active' && start(notice));
    return () => {
      unsubscribe();
      order(() => BackgroundService.stop());
    };
  },
};
