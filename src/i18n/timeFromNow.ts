import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import 'dayjs/locale/ja';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** "5 minutes ago" in the given language. */
export const timeFromNow = (time: ConfigType, language: string): string =>
  dayjs(time)
    .locale(language || 'en')
    .fromNow();
