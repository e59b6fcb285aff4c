/*
 * Warns in Japanese that videos longer than maxVideoLength will be trimmed, with separate texts
 * for seconds and minutes.
 */
import type { Translation } from '../textKeys';

export const extendedVideo: Translation['extendedVideo'] = {
  alertTitle: 'ロングビデオ',
  alertBodySeconds: '{{maxVideoLength}} 秒を超えるビデオはトリミングされます。',
  alertBodyMinute: '{{maxVideoLength}} 分を超えるビデオはトリミングされます。',
  alertBodyMinutes: '{{maxVideoLength}} 分を超えるビデオはトリミングされます。',
  alertNBtn: '今後表示しない',
  alertPBtn: 'OK',
};
