import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  errorSentInvite: '{{email}} has already sent invite',
  eventPlaylist: 'イベント',
  statusClosed: 'イベント終了',
  statusEndDisplay: '終了: {{date}}',
  statusOngoing: 'イベント開催中',
  statusOpenDisplay: '開始: {{date}}',
  statusPending: 'イベント予定',
};
