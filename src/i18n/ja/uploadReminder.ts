/*
 * Supplies the Japanese texts for the upload reminder: its invitation, its notification and the
 * choices of its schedule.
 */
import type { Translation } from '../textKeys';

/**
 * `DAYS_OF_THE_WEEK` reaches the weekday names through a key built at run time, so searching for a
 * full key does not find that use.
 */
export const uploadReminder: Translation['uploadReminder'] = {
  actionableIgnore: '無視する',
  actionableRemindMeAnHour: '1時間後に通知',
  actionableChangeReminderSettings: 'アップロードプロンプトの設定を変更する',
  daily: 'デイリー',
  day: '日',
  friday: '金曜日',
  introducing: 'アップロードリマインダーを導入する',
  invitationText:
    '家族と一緒に最高の瞬間を共有することを逃さない。Upload Reminderは、あなたの好きなスケジュールで写真のアップロードを促してくれます。あなたは参加したいですか？',
  monday: '月曜日',
  lumoraWillRemind:
    'Lumoraは{{days}}ごとに{{time}}に写真をアップロードするようあなたに通知します。アカウント設定でアップロードリマインダーをオフにすることができます。',
  notificationTitle: 'アップロードプロンプト',
  notificationBody: '今すぐ写真を追加してフレームに共有しましょう。',
  remindMe: 'リマインド・ミー・アット',
  saturday: '土曜日',
  setupNow: 'はい、今すぐセットアップ',
  sunday: '日曜日',
  thursday: '木曜日',
  tuesday: '火曜日',
  uploadIsOn: 'アップロードリマインダーがオンになっています',
  uploadReminder: 'アップロードリマインダー',
  wednesday: '水曜日',
  weekly: 'ウィークリー',
  uploadTo: 'アップロード先',
};
