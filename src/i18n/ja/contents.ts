/*
 * Holds the Japanese texts for handling photos and videos: picking, captioning, uploading,
 * sharing, printing and deleting them, and the alerts for accounts, permissions and limits. An
 * entry is either one string or a small object of count forms, from which the code that displays
 * it has to select one before filling the placeholders. Japanese nouns do not change with number,
 * so several of these objects repeat the same sentence under each form; the forms stay because the
 * shared translation type describes the shape, not the wording.
 */
import type { Translation } from '../textKeys';

/**
 * Placeholder names vary between entries (count, n, max, limit, imageCount), so copying a sentence
 * to another key can leave a value unfilled. A zero form may change the message:
 * checkoutNToPrintQueue then invites the user to add photos, whereas printNNPhotos keeps its
 * numbers, giving 続ける（3/20） for count 3 and max 20. In uploadProgress the total comes first, so 4
 * of 10 reads 10個のうち4個. Some limits are fixed in the text and need editing when they change: 160
 * for captions, 2000 items per album, 15 seconds or 1 minute of video, 1000 synced photos.
 */
export const contents: Translation['contents'] = {
  addAlbum: 'Add album',
  addCaption: 'キャプションを追加',
  addedNToPrintQueue: {
    one: '{{count}}枚の写真が追加されました。',
    other: '{{count}}枚の写真が追加されました。',
  },
  addNMoreToContinue: 'あと{{count}}枚追加して続けます。',
  addPhotosAndVideos: '写真とビデオを追加する',
  alertMsgAppNeverLaunch: 'Lumoraアカウントにログインするために、最初にLumoraアプリを起動させてください。',
  alertMsgNoAccount:
    'Lumoraアカウントは設定されていません。LumoraアプリのLumoraアカウントにログインできます。',
  alertMsgAccountArchived: 'あなたのアカウントはアーカイブされましたが',
  alertMsgSignInAgain:
    'しばらくの間、Lumoraアカウントにログインしていませんでした。Lumoraアプリを使ってもう一度ログインしてください。',
  alertMsgUploadInProgress: '写真をアップロードしています。完了してから、次の写真を追加してください。',
  alertNoAccount: 'Lumoraアカウントなし',
  alertNoFriendPlaylist: 'Lumoraアカウントに友達もアルバムもありません。',
  alertTitleUploadInProgress: 'アップロード中',
  allowLumoraToAccessYourCameraRoll:
    'Lumoraがライブラリから写真を共有したり、カメラロールに写真を保存することを許可してください。',
  allowLumoraToAccessYourCamera: '写真の撮影や共有、動画の撮影などができるようになります。',
  allowLumoraToAccessYourNotification:
    'Lumora が通知を送信できるようにします。通知には、アラート、サウンド、アイコン バッジなどがあります。送信する通知は、[設定] で選択できます。',
  allUploadingItemsWillBeCancelled: '更新されたすべての項目はキャンセルされます',
  arrangePhoto: '写真を編集',
  arrangePhotos: '写真を編集',
  atLeastNPhotosRequired: {
    one: '少なくとも1枚の写真が必要です',
    other: '少なくとも{{count}}枚の写真が必要です',
  },
  cameraRoll: 'カメラロールから',
  cancelNUploads: '{{n}}のアップロードをキャンセルします。',
  caption: '字幕',
  captionAdded: 'キャプションを追加しました',
  captionMaxLinesError: '字幕は最大{{lines}}行までです',
  captionPlaceholder: 'キャプションを追加する（最大160）',
  captionUpdated: 'キャプションを更新しました',
  checkoutNPhotos: {
    one: '{{count}}枚の写真が選択されました',
    other: '{{count}}枚の写真が選択されました',
    zero: '0枚の写真が選択されました',
  },
  checkoutNToPrintQueue: {
    one: '{{count}}枚の写真をプリントバスケットにチェックアウト',
    other: '{{count}}枚の写真をプリントバスケットにチェックアウト',
    zero: 'プリントバスケットに追加',
  },
  deleteConfirmation: {
    one: 'この項目は、すべてのデバイスの Lumora フォトライブラリから削除されます。',
    other: 'これらの項目は、すべてのデバイスの Lumora フォトライブラリから削除されます。',
  },
  deletedNPhotosFromAlbum: 'あなたは、{{album}}のアルバムから{{count}}枚の写真を削除しました。',
  deletedNPhotosFromAlbumShortened: {
    one: 'あなたは1枚の写真を受け取りました',
    other: '{{count}}枚の写真を削除しました。',
  },
  downloadingFromICloud: 'iCloudからダウンロード',
  editCaption: 'キャプションを編集',
  facebook: 'Facebook',
  googlePhotos: 'Googleフォト',
  imageSelectionLimit: {
    one: '1つのメディアファイルしか選択できません',
    other: '選択できるメディアファイルは最大{{count}}個までです。',
  },
  instagram: 'Instagram',
  itemDeleted: {
    one: '項目は削除されました。',
    other: '項目は削除されました。',
  },
  itemRemoved: {
    one: '項目は取り除かれました。',
    other: '項目は取り除かれました。',
  },
  limitedPhotoPermissionBody:
    'Lumoraは選択された数の写真へのアクセス権を付与しています。アプリでより多くの写真を見るには、すべての写真へのアクセスを許可してください。',
  maxNItemsAllowed: '最大{{count}}項目までOK',
  maxPlaylistPhotosSupported: 'アルバムにつき最大2000項目です。',
  maxVideoTimeSupported: '最大15秒の長さの動画をサポートしています。',
  maxVideoTimeSubscriberSupported: '最大1分の長さの動画をサポートしています。 ',
  maxShareExtentionContents: 'これ以上コンテンツを送信できません。最大数：{{max}}',
  minNItemsAllowed: '最低でも{{count}}アイテムが必要です。',
  mostRecentNPhotos: '最新の写真{{count}}枚',
  pauseVideo: '動画を一時停止',
  playVideo: '動画を再生',
  recentNPhotos: '最新の写真枚',
  navHeaderNSelectedFriend: {
    one: '1名の友達が選択されました',
    other: '{{count}}名の友達が選択されました',
  },
  navHeaderNSelectedFriends: '{{count}}名の友達が選択されました',
  navHeaderNSelectedPlaylist: {
    one: '1個のアルバムが選択されました',
    other: '{{count}}個のアルバムが選択されました',
  },
  navHeaderNSelectedPlaylists: '{{count}}個のアルバムが選択されました',
  navHeaderNSelectedReceivers: {
    one: '1個のレシーバーが選択されました',
    other: '{{count}}個のレシーバーが選択されました',
  },
  navHeaderSelectReceivers: 'レシーバーを選択',
  nItems: {
    one: '1項目',
    other: '{{count}}項目',
  },
  nItemsAdded: {
    one: '1項目追加しました。',
    other: '{{count}}項目追加しました。',
  },
  nItemsNotRemoved: {
    one: '1項目が取り除かれていません。',
    other: '{{count}}項目が取り除かれていません。',
  },
  nItemsSelected: {
    one: '1項目選択しました',
    other: '{{count}}項目選択しました',
  },
  nItemsUploaded: {
    one: '1項目アップロードされました。',
    other: '{{count}}項目アップロードされました。',
  },
  noPhotosInGoogle:
    'このGoogle Accountには写真がないように思われます。まず写真を追加するか、アカウント設定ページで他のGoogleアカウントに切り替えてください。',
  noPhotosInFacebook:
    'このFacebook Accountには写真がないように思われます。まず写真を追加するか、アカウント設定ページで他のFacebookアカウントに切り替えてください。',
  notificationPermission: 'Lumora の通知',
  notificationNPhotosUploaded: {
    one: '1枚の写真がアップロードされました',
    other: '{{imageCount}}枚の写真がアップロードされました',
  },
  nPhotos: {
    one: '1枚の写真',
    other: '{{count}}枚の写真',
  },
  nPhotosSelected: {
    one: '1枚の写真が選択されました',
    other: '{{count}}枚の写真が選択されました',
  },
  NReadyToPrint: {
    one: '1項目の印刷準備ができました',
    other: '{{count}}項目の印刷準備ができました',
    zero: '印刷準備が完了した項目なし',
  },
  nVideosSelected: {
    one: '1本の動画を選択しました',
    other: '{{count}}本の動画を選択しました',
  },
  partnerWithFujifilm: '富士フィルムとパートナー',
  permissionStorage: 'Lumoraアプリが写真にアクセスするのを許可してください。',
  photoGallery: 'フォトギャラリー',
  photoIsBeingDownloaded: '写真は現在ダウンロード中です。後でやり直す。',
  pickupToday:
    "Walmart、CVS Photo、Sam's Club、Fujifilm Wonder Photo Shopのいずれかでお受け取りいただけます。",
  printBasketNItem: {
    one: 'プリントバスケット（{{count}}点）',
    other: 'プリントバスケット（{{count}}点）',
    zero: 'プリントバスケット',
  },
  printNNPhotos: {
    one: '続ける（{{count}}/{{max}}）',
    other: '続ける（{{count}}/{{max}}）',
    zero: '続ける（{{count}}/{{max}}）',
  },
  PRINTNOW: {
    one: '今すぐ印刷',
    other: '印刷（{{count}}点）',
  },
  printNPhotos: {
    one: '続ける（{{count}}点）',
    other: '続ける（{{count}}点）',
    zero: '続ける（{{count}}点）',
  },
  printYourFavoritePhotos: 'Print your favorite photos',
  removeItem: 'アイテムの削除',
  removeItems: '友達を取り除く',
  selectionErrorFileTooLarge: 'このファイルは大きすぎるので送信できません。',
  selectItemsLimit: '最大{{limit}}項目まで選択できます。',
  selectNPhotos: {
    one: '1枚の写真を選択',
    other: '{{count}}枚の写真を選択',
  },
  selectMorePhotos: 'もっと写真を見る...を選択',
  sendPhotosAndVideos: '写真とビデオを送信する',
  sentBy: '送信者',
  shareExtPreview: '字幕を入力',
  shareOnLumora: 'Lumoraで共有',
  tableHeaderSelectAllFriend: 'マイフレンド',
  trim: 'トリム',
  unshareFriend: '「{{name}}」さんを取り除きました。',
  unsharePlaylistFromFriend:
    '共有アルバムから「{{name}}」さんを取り除こうとしています。これからあなたや他のゲストが追加を行っても、このユーザーは見ることができなくなります。これらの人達は、これからアルバムに投稿することができなくなります。',
  unsharePlaylistFromYourOnlyFriend:
    '「{{name}}」さんを取り除こうとしています。この人は、アルバムに唯一残っているゲストです。このユーザーは、あなたがアルバムに行った追加を見ることができません。これらの人達は、これからアルバムに投稿することができなくなります。',
  uploadBegin: 'アップデート開始しました',
  uploadCancelled: 'アップロードを中止しました。',
  uploaded: 'アップロード済み。',
  uploadFailed: 'アップロードに失敗しました。',
  uploadFrom: 'からアップロード',
  uploadingProgress: 'アップロードしている（{{total}}個のうち{{completed}}個のアップロード完了）',
  uploadProgress: '{{total}}個のうち{{completed}}個のアップロード完了...',
  uploadinProgress: 'アップロードされている{{total}}アイテム..',
  uploadProgressHeader: '{{total}}個のうち{{elapsed}}個をアップロード中',
  upToMostRecentWillBeSynced: '最新の写真やアルバムを注文した写真が最大1000枚まで同期されます。',
  videoSelectionLimit: '選択できる動画ファイルは最大{{count}}個までです',
  videoStoreReach: '動画の保存容量の上限です。',
  youHaveSelectNPhotosButMaxUsed:
    '{{n}}枚の写真を受け取りましたが、このうち{{max}}枚しか選択した製品には使用できません。',
  standardAlbum: 'Standard album',
  googleConnectedAlbum: 'Google connected album',
  sharedAlbum: 'Shared album',
  contentUploading: 'アップロード中...',
};
