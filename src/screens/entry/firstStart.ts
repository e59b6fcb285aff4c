import { defaultPreferences } from '@/platform/defaultPreferences';

const KEY = 'FIRST_TIME_INSTALL';

/** Whether nobody got past the welcome screens yet; a phone that cannot tell counts as new. */
export const isFirstStart = () =>
  defaultPreferences.get(KEY).then(
    mark => !mark,
    () => true,
  );

/** A phone that cannot keep the mark shows the welcome screens once more, which is better than not leaving them. */
export const markStarted = () =>
  defaultPreferences.set(KEY, String(Date.now() % 1000)).catch(() => undefined);
