/*
 * Provides the Japanese texts that lead a new user through the first steps: connecting photo
 * sources, adding content, sharing albums and joining frames. The mobile group nests its texts by
 * step, with a title, subtitle or to-do line where the step has one. The remaining groups report
 * uploads and introduce shared albums and frames.
 */
import type { Translation } from '../textKeys';

/**
 * The upload tables are keyed by content: a, p and v mean albums, photos and videos, and an added
 * s means more than one. Two photos and one video select psv, so itemUploaded prints the 2 and
 * leaves the video uncounted, while itemUploading prints both numbers. The four album forms share
 * one sentence that puts photoCount before albumCount. Markup such as name or the numbered tag in
 * heresSomeStepsToGetStarted marks a span of text, so keep both ends when rewording.
 */
export const onboarding: Translation['onboarding'] = {
  addPhoto: {
    startHere: 'ここに写真を追加して開始します。',
  },
  mobile: {
    connectedToGooglePhotos: 'Google フォトに接続されました',
    importedFromFacebook: 'Facebook からインポートされました',
    importedFromInstagram: 'Instagram からインポートされました',
    invitations: 'インビテーション {{index}}/{{length}}',
    invitedYouToJoin: '<name>{{name}}</name>が"{{collectionName}}"に参加するように招待しました',
    setupTheGiftForSomeoneElse: '他の人に贈るフレームを設定する',
    sharePhotosAndVideos: '写真やビデオを共有する',
    welcome: 'ようこそ',
    shareMemory: 'Lumoraを最大限に活用するために、思い出を共有しましょう。',
    youreAllSet: 'これで完成です',
    joinedFrame: 'フレームに参加する!',
    frameJoined: 'フレームに参加する',
    memberInvited: '招待したメンバー',
    heresSomeStepsToGetStarted:
      'ここでは、製品を使い始めるための手順をいくつかご説明します。より詳しい手順については、<0>ヘルプ センター</0>をご覧ください。',
    youAddedGooglePlaylist: 'Google のアルバムを {{count}} 個追加しました',
    addPhoto: {
      todo: '写真や動画を追加する',
    },
    connectGooglePhotos: {
      title: 'Google フォトに接続されました',
      subtitle: '',
      todo: 'Googleフォトに接続する',
    },
    shareFrame: {
      subtitle: '',
    },
    sharePlaylist: {
      title: 'アルバムを共有しよう！',
    },
    joinFrame: {
      title: 'おめでとうございます！',
    },
    sharedFrameInvite: {
      tooltipActionSheet: 'ここでアルバムを割り当てます。',
      title: 'アルバムを割り当てました!',
    },
    like: {
      subtitle: '写真に「いいね！」をつけて喜びを分かち合おう。',
      todo: '写真に「いいね！」をつける',
    },
  },
  titleUploading: '写真のアップロード',
  titleUploaded: 'アップロードされた写真',
  albumPhotosUploaded: {
    ap: '{{photoCount}} 枚の写真が入ったアルバム {{albumCount}} つが追加されました',
    aps: '{{photoCount}} 枚の写真が入ったアルバム {{albumCount}} つが追加されました',
    asp: '{{photoCount}} 枚の写真が入ったアルバム {{albumCount}} つが追加されました',
    asps: '{{photoCount}} 枚の写真が入ったアルバム {{albumCount}} つが追加されました',
  },
  itemUploaded: {
    pv: '写真と動画を追加しました。',
    psv: '{{photoCount}}写真と動画を追加しました。',
    pvs: '写真と{{videoCount}}動画を追加しました。',
    psvs: 'あなたが追加した{{photoCount}}の写真と{{videoCount}}の動画。',
    p: 'あなたが追加した{{photoCount}}の写真。',
    ps: 'あなたが追加した{{photoCount}}の写真。',
    v: 'あなたが追加した{{videoCount}}のビデオ。',
    vs: 'あなたが追加した{{videoCount}}のビデオ。',
  },
  itemUploading: {
    pv: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    psv: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    pvs: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    psvs: '{{photoCount}}の写真と{{videoCount}}の動画をアップロード...',
    p: '{{photoCount}}の写真アプロード...',
    ps: '{{photoCount}}の写真アプロード...',
    v: '{{videoCount}}のビデオアップロード...',
    vs: '{{videoCount}}のビデオアップロード...',
  },
  sharedPlaylistIntro: {
    body: 'アルバムに最大 {{count}} 人を招待できます。アルバムのメンバーは写真を追加したり、他のメンバーが共有した写真を表示したりできます。',
  },
  sharedFrameIntro: {
    body: 'フレームに最大 {{count}} 人を招待できます。\n\nフレームのメンバーは、自分のアルバムをあなたのフレームに割り当てることができます。\n\nフレームの管理者は、フレームの設定、メンバー、コンテンツをリモートで制御できます。',
  },
};
