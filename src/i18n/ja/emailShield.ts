import type { Translation } from '../textKeys';

export const emailShield: Translation['emailShield'] = {
  approvedInActivityFeed: '{actorName}が写真の送信を承認されました。',
  onboarding: {
    exploreNow: '見てみる',
    emailPhotosToFrame: '写真をフレームにメールで送信',
    photosCanBeEmailedTo: '写真は次のメールアドレスに送信できます :',
    emailPlaylistReceive:
      'メールで送信された写真は、すでにフレームに割り当てられているこのメールで送信された写真コレクションに保存されます.',
    continueToReceive:
      'また、「友だち」タブが設定されている場合は、引き続きメールで写真を受け取ることができます。',
    newEmailSenderSettings:
      '新しいメール送信者は、メールで送信された写真がフレームに表示される前に承認される必要があります。 アカウント設定で「電子メールシールドをオフにする」ことにより、この保護機能を無効にすることができます。',
  },
  emailCopied: 'メールをコピー',
  emailShield: 'メールシールド',
  emailRequest: 'メールリクエスト',
  newRequestCount: {
    one: '{{count}}つの新しいリクエスト',
    many: '{{count}} 新しいリクエスト',
  },
  youHaveEmailRequests: {
    one: '{{count}}通のメールリクエストがあります',
    many: '{{count}}通のメールリクエストがあります',
  },
  willNotReceiveEmail:
    'このユーザーからメールで写真を受け取ることはありません。 「送信者の管理」に移動すると、ユーザーのブ',
  manageSenders: '送信者の管理',
  blockedEmails: 'ブロックされた電子メールアドレス',
  senderPendingFriend: '送信者の友達リクエストは保留中であり、[友達]タブで管理されます。',
  'keepContents?': 'ブロックされたユーザーからコンテンツを保護しますか？',
  erase: '消去',
  keep: '保つ',
  emailedPhotos: 'メールで送信された写真',
};
