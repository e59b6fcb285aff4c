import BackgroundService from 'react-native-background-actions';
import { appState } from '@/platform/appState';
import { isIOS } from '@/platform/os';
import type { BackgroundWork, WorkNotice } from './types';

const CREATION_LIMIT_MS = 10_000;

let lastOrder: Promise<unknown> = Promise.resolve();

/** A stop must not overtake its start. Refused, the work still goes on while the application is open. */
function order(step: () => Promise<void>) {
  lastOrder = lastOrder.then(step).catch(() => undefined);
}

/**
 * The work is done elsewhere; the package's task only has to last until it is stopped. Android calls it when its
 * service has shown the notice, and ends an application that stops the service sooner.
 */
async function start({ title, text }: WorkNotice) {
  let noticeIsShown = () => {};
  const notice = new Promise<void>(resolve => {
    noticeIsShown = resolve;
  });
  const untilStopped = () => {
    noticeIsShown();
    return new Promise<void>(() => undefined);
  };
  await BackgroundService.start(untilStopped, {
    taskName: 'work',
    taskTitle: title,
    taskDesc: text,
    taskIcon: { name: 'notification_icon', type: 'drawable' },
    foregroundServiceType: ['dataSync'],
  });
  await Promise.race([notice, new Promise(resolve => setTimeout(resolve, CREATION_LIMIT_MS))]);
}

export const backgroundWork: BackgroundWork = {
  begin(notice) {
    // Android refuses a service to an application that is out of sight, and the time that iOS grants is used up by one
    // absence.
    const startInSight = () =>
      order(async () => {
        const isNeeded = isIOS || !BackgroundService.isRunning();
        if (isNeeded && appState.current() !== 'background') await start(notice);
      });
    startInSight();
    const unsubscribe = appState.subscribe(status => status === 'active' && startInSight());
    return () => {
      unsubscribe();
      order(() => BackgroundService.stop());
    };
  },
};
