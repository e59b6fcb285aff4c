import type { Translation } from '../textKeys';

export const events: Translation['events'] = {
  errorSentInvite: '{{email}} has already sent invite',
  eventPlaylist: 'イベント',
  statusClosed: 'イベント終了',
  statusEndDisplay: '終了: {{date}}',
  statusOngoing: 'イベント開催中',
  statusOpenDisplay: '開始: {{date}}',
  statusPending: 'イベント予定',
  confirmBodyOpenEvent: 'アルバム「{{title}}」を今すぐゲストに公開しますか？',
  editCoverDetails: 'カバーを編集',
  editDetails: 'イベントを編集',
  eventClose: 'イベントを終了',
  eventDelete: 'イベントを削除',
  eventOpen: 'イベントを開始',
  qrCodePassword: 'QRコードとパスワード',
  toastClosed: 'イベントを終了しました',
  toastOpen: 'イベントを開始しました',
};
