/*
 * Holds the Japanese texts for preparing a frame as a gift: entering the recipient's details,
 * adding a message and content, inviting contributors, and handing over the gift code. Several
 * groups are lookup tables in which the caller turns a count or a chosen value into a key and then
 * fills the placeholders of the sentence found. The recipient's name runs through much of the
 * wording, so one sentence serves for whoever receives the gift.
 */
import type { Translation } from '../textKeys';

/**
 * In contentItemBody, p and v stand for photos and videos, and a following s marks more than one.
 * Three photos and one video select psv, which prints photoCount 3 and then a totalCount of 4; the
 * single video gets no number. The uploading table uses the same codes without a total. In
 * greetingBodyRecipient, count covers the senders beyond the two named, so five senders give a
 * count of 3. The relationship and occasion keys are matched exactly, capitals included, and only
 * their values are translated. Keep the creatorName and name tags paired around their
 * placeholders.
 */
export const gifting: Translation['gifting'] = {
  addGreetingsMessage: 'グリーティングメッセージを追加する',
  emailOrUsername: 'Eメールまたはユーザ名',
  enterGiftCodeBody: '8桁のギフトコードは何ですか？',
  inviteOthersToAddTheirContent: '{{recipientName}}のプレゼントに他の人を招待して内容を追加します。',
  invitedYouToSetupGift:
    '<creatorName>{{creatorName}}</creatorName>はあなたを{{recipientName}}へのギフトのセットアップに招待しました。',
  invitedYouToSetupGiftPlaylist:
    '<name>{{inviterNames}}</name>はあなたを{{recipientName}}へのギフトのセットアップに招待しました。アルバム「{{playlistName}}」に参加することになります。',
  youAddContentToSurprise:
    'メッセージと自分の写真や動画を追加して、{{recipientName}}を驚かせることができます。',
  greetingHiRecipient: 'Hi {{recipient}}',
  greetingBodyRecipient: {
    one: '{{sender1}}からあなたへ特別なメッセージがあります。',
    two: '{{sender1}}と{{sender2}}からあなたへ特別なメッセージが届いています。',
    othersOne:
      '{{sender1}},{{sender2}}さらに{{count}}人のユーザーからあなたへ特別なメッセージが届いています。',
    othersMany:
      '{{sender1}},{{sender2}}さらに{{count}}人のユーザーからあなたへ特別なメッセージが届いています。',
  },
  greetingPlayMessage: 'ギフトメッセージの再生({{count}})',
  stepsCompleted: '{{total}}ステップのうち{{count}}ステップ完了',
  stepsToComplete: '完了まであと{{count}}ステップ',
  giftIsReady: 'ギフトが準備されました',
  giftSuccessSetup: '{{recipient}}のギフトが設定されました',
  giftPlaylist: 'ギフトアルバム',
  giftForReceiver: '{{recipientName}}のギフト',
  receiverGift: '{{recipientName}}のギフト',
  receiverGiftPlaylistTitle: '{{recipientName}}のギフト',
  receiverDetails: '{{recipientName}}の詳細',
  youWillReceiveAnEmailReminderOn: '{{date}}に共有するためのリマインダーの電子メールが届きます。',
  thePersonalizedMessageAppers: '{{recipientName}}のフレームに最初に表示されるメッセージです。',
  shareCode:
    'こんにちは{{receiver}}、あなたに特別な{{occasion}}ギフトを送りました。以下に示すメールとギフトコードの詳細でうまくいくはずです!\n\nギフトコード {{code}}\nメール {{email}}',
  greetingsMessage: '挨拶メッセージ',
  contentItemBody: {
    pv: '写真と動画を追加しました。合計{{totalCount}}項目',
    psv: '{{photoCount}}写真と動画を追加しました。 合計{{totalCount}}項目',
    pvs: '写真と{{videoCount}}動画を追加しました。 合計{{totalCount}}項目',
    psvs: 'あなたが追加した{{photoCount}}の写真と{{videoCount}}の動画。 合計{{totalCount}}項目',
    p: 'あなたが追加した{{photoCount}}の写真。 合計{{totalCount}}項目',
    ps: 'あなたが追加した{{photoCount}}の写真。 合計{{totalCount}}項目',
    v: 'あなたが追加した{{videoCount}}のビデオ。 合計{{totalCount}}項目',
    vs: 'あなたが追加した{{videoCount}}のビデオ。 合計{{totalCount}}項目',
    one: '合計{{totalCount}}項目',
    others: '合計{{totalCount}}項目',
  },
  contentItemBodyUploading: {
    pv: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    psv: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    pvs: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    psvs: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    p: '{{photoCount}}の写真アプロード...',
    ps: '{{photoCount}}の写真アップロード...',
    v: '{{videoCount}}のビデオアップロード...',
    vs: '{{videoCount}}のビデオアップロード...',
  },
  whatIsEmail: '{{recipientName}}のメールアドレスは何ですか？',
  whatIsTimezone: '{{recipientName}}のタイムゾーンは何ですか？',
  whatIsRelationship: 'あなたと{{recipientName}}の関係は？',
  setTheRecipientName:
    '贈り先の方のお名前 (「太郎くん」など) または呼び名 (「おばあちゃん」など) を入力してください',
  addEmail:
    '{{recipientName}}の希望するメールアドレスを追加してください。プレゼントされたコンテンツを利用するために、ギフトコードと一緒に入力する必要があります。',
  thisIsRequiredForRecipiemt:
    'この情報は、贈り先の方{{recipientName}}がご自分のフレームでギフト コンテンツを受け取るために必要になります。当社からその方{{recipientName}}にメールを送信してサプライズを台無しにするようなことはいたしません。',
  thisWillApplyToFrameSettings: '{{recipientName}}のフレームの時計と睡眠スケジュールに適用されます。',
  other: 'その他（具体的にご記入ください）',
  giftCode: 'ギフトコード',
  'giftIsReady!': 'プレゼントの準備ができました',
  redeemNow: '今すぐ利用する',
  relationship: {
    Daughter: '娘',
    Son: '息子',
    Mother: '母',
    Father: '父',
    Grandma: 'おばあちゃん',
    Grandpa: 'おじいちゃん',
  },
  occasion: {
    Anniversary: '結婚記念日',
    Birthday: '誕生日',
    Christmas: 'クリスマス',
    MothersDay: '母の日',
    FathersDay: '父の日',
    Thanksgiving: 'サンクスギビング',
  },
  giftContributors: 'プレゼント協力者',
  giftContrSubtitle: '{{member}}/{{limit}}人の投稿者と共有する',
  inviteContributor: '投稿者を招待する',
  toastInvitedNew: {
    one: 'あなたは新しい投稿者を招待しました。',
    other: 'あなたは{{count}}人の投稿者を招待しました。',
  },
  stepAddContrStat: {
    one: '{{count}}人を招待しました',
    other: '投稿に招待した人数({{count}}人)',
  },
  inviteOthersToContribute: 'ほかの人を招待する',
  stepSkipInvite: 'スキップ済み',
};
