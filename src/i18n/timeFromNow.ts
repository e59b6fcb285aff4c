import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import './dayjsLocales';

dayjs.extend(relativeTime);

/** "5 minutes ago" in the given language. */
export const timeFromNow = (time: ConfigType, language: string): string =>
  dayjs(time)
    .locale(language || 'en')
    .fromNow();
