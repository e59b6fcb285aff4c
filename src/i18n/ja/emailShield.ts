/*
 * Contains the Japanese texts for photos that reach a frame by email and for deciding about their
 * senders. They follow a request from its arrival through accepting, blocking or deleting it, and
 * on to managing and unblocking senders later.
 */
import type { Translation } from '../textKeys';

/**
 * Go by the sentences when choosing between the two modes: approveAll says photos from new senders
 * stay off the frame until the sender is approved, and receiveWithoutApproval describes the
 * opposite. Keys ending in a question mark must be quoted and read with brackets. Keys are
 * case-sensitive, so emailblocked and emailBlocked are two entries and a change of wording has to
 * be made in both.
 */
export const emailShield: Translation['emailShield'] = {
  approvedInActivityFeed: '{actorName}が写真の送信を承認されました。',
  onboarding: {
    emailPhotosToFrame: '写真をフレームにメールで送信',
    emailPhotosToFrameTitle: 'メールでフレームに写真を送ろう',
    exploreNow: '見てみる',
    photosCanBeEmailedTo: '写真は次のメールアドレスに送信できます :',
    emailPlaylistReceive:
      'メールで送信された写真は、すでにフレームに割り当てられているこのメールで送信された写真コレクションに保存されます.',
    continueToReceive:
      'また、「友だち」タブが設定されている場合は、引き続きメールで写真を受け取ることができます。',
    useAboveEmail: '上記のメールアドレスに写真を送ると、フレームに届きます',
    newEmailSenderSettings:
      '新しいメール送信者は、メールで送信された写真がフレームに表示される前に承認される必要があります。 アカウント設定で「電子メールシールドをオフにする」ことにより、この保護機能を無効にすることができます。',
  },
  emailCopied: 'メールをコピー',
  emailShield: 'メールシールド',
  receiveWithoutApproval: '新しい送信者からメールで届いた写真を、承認なしで受け取ります。',
  approveAll: '新しい送信者からメールで届いた写真は、送信者を承認するまでフレームに表示されません。',
  emailRequest: 'メールリクエスト',
  newRequestCount: {
    one: '{{count}}つの新しいリクエスト',
    many: '{{count}} 新しいリクエスト',
  },
  youHaveEmailRequests: {
    one: '{{count}}通のメールリクエストがあります',
    many: '{{count}}通のメールリクエストがあります',
  },
  deleteEmailRequest: 'メールリクエストを削除しますか？',
  emailRequestContentDelete: 'メールリクエストとそのコンテンツが削除されます。',
  requestDeleted: 'リクエストを削除しました',
  allowEmailFromSender: 'この送信者からメールで写真を受け取りますか？',
  block: 'ブロック',
  actionWillNotBeSentToSender: 'どちらを選んでも、送信者には通知されません。',
  requestAccepted: 'リクエストを承認しました',
  'blockEmail?': 'メールをブロックしますか？',
  willNotReceiveEmail:
    'このユーザーからメールで写真を受け取ることはありません。 「送信者の管理」に移動すると、ユーザーのブ',
  emailblocked: 'メールをブロックしました',
  manageSenders: '送信者の管理',
  blockedEmails: 'ブロックされた電子メールアドレス',
  unblock: 'ブロック解除',
  showAll: 'すべて表示',
  addAsFriend: '友達に追加',
  senderAlreadyFriend: 'この送信者は既に友達です。',
  senderPendingFriend: '送信者の友達リクエストは保留中であり、[友達]タブで管理されます。',
  emailBlocked: 'メールをブロックしました',
  'keepContents?': 'ブロックされたユーザーからコンテンツを保護しますか？',
  erase: '消去',
  keep: '保つ',
  contentsErased: '写真と動画を消去しました',
  'unblockEmail?': 'ブロックを解除しますか？',
  emailunblocked: 'ブロックを解除しました',
  emailedPhotos: 'メールで送信された写真',
};
