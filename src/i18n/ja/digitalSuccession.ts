/*
 * Supplies the Japanese texts for naming a beneficiary who may receive the contents of an account,
 * and for the account's later deactivation.
 */
import type { Translation } from '../textKeys';

/**
 * Both deactivation texts need the same date value: deactivationNotice also announces the transfer
 * to the beneficiaries, while deactivationAlertText gives just the date on which the account is
 * disabled.
 */
export const digitalSuccession: Translation['digitalSuccession'] = {
  appointBenefeciary:
    '受 取 人 を 指定 し て 、 そ の 人 の 要求 に 応 じ て Lumora ア カ ウ ン ト の コ ン テ ン ツ を 転 送 す る こ と が で き ま す',
  addBeneficiary: '受益者の追加',
  howtoRequest: '転送依頼の方法を確認する ヘルプ',
  add: '追加',
  beneficiary: '受益者',
  addBeneficiaryText:
    ' 受益者はお客様のLumoraアカウントのコンテンツをすべてダウンロードすることができます。少なくとも1人の受益者を指定してください。',
  listBeneficiaryText:
    '4画面目の受取人は、あなたのLumoraアカウントのコンテンツを自分のアカウントに転送するリクエストを送信できます。',
  withdrawPlan: '引き出しプラン',
  digitalSuccession: '「デジタルサクセション',
  modalDescription: 'お客様のコンテンツをどのように管理するかを計画します',
  allSet: 'これで準備完了です!',
  dialogueDesc: '受益者の方には、詳細をメールでお知らせします。',
  removeConfirmation: 'お客様のアカウントから受益者が削除されます。',
  deactivationNotice:
    'Lumoraは、お客様のアカウントコンテンツを以下の受益者に譲渡し、お客様のアカウントを{{date}}で無効にします。',
  deactivationAlertText: '口座は{{date}}に無効化されます。',
  readySoon: 'もうすぐ準備完了',
  checkLater: '後で内容を確認してください。',
};
