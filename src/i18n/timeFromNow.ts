import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import './dayjsLocales';

dayjs.extend(relativeTime);

/** "5 minutes ago" in the given language. What has happened is never ahead, though the service's clock may be. */
export const timeFromNow = (time: ConfigType, language: string): string =>
  dayjs(Math.min(dayjs(time).valueOf(), Date.now()))
    .locale(language || 'en')
    .fromNow();
