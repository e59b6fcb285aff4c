/*
 * Supplies the Japanese screens' texts for asking access to photos, storage, the camera and
 * notifications, and for guiding users to the system settings after a refusal. Android and iOS
 * have separate groups because their permission names and settings paths differ; the entries
 * outside them name no platform. Within each download group, description explains why access is
 * needed, and descriptionBlocked sends the user to the settings because access is off.
 */
import type { Translation } from '../textKeys';

/**
 * The guides quote system menus step by step, so their order must follow the real settings path,
 * and the b tags around each menu name must stay paired. Android has one guide for Storage and one
 * for Photos and Videos, since the permission offered depends on the system version. Keys joined
 * with an ampersand cover two permissions at once and need quotes and bracket access. On iOS, the
 * key for camera and storage leads to the photo setting plus camera access. The qos text inside
 * ios is shorter than the outer one, so the two are not interchangeable.
 */
export const permission: Translation['permission'] = {
  android: {
    allowAccess: 'ストレージへのアクセスを許可',
    allowAccessAllPhotos: '写真へのアクセスを許可',
    grantGuide:
      'アクセスは以前拒否されました。<b>[設定]</b> > <b>[アプリ]</b> > <b>[Lumora]</b> > <b>[権限]</b> でアクセスを許可してください。<b>[ファイルとメディア]</b>をタップして、<b>[メディアへのアクセスのみを許可]</b>します。',
    grantGuideStorage:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Storage</b> permission.',
    grantGuidePhotoVideo:
      'Access was previously denied, please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Photos and Videos</b> permission.',
    grantGuideCamera:
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> permission.',
    'grantGuideCamera&Storage':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Storage</b> permissions.',
    'grantGuideCamera&PhotoVideo':
      'Please grant access under <b>Settings</b> > <b>Apps</b> > <b>Lumora</b> > <b>Permissions</b>. Enable the <b>Camera</b> and <b>Photos and Videos</b> permissions.',
    optionNone: 'なし',
    download: {
      description: 'アルバムから携帯に写真を保存するために、Lumoraはストレージにアクセスする必要があります。',
      descriptionBlocked:
        'Lumoraにはストレージへのアクセスがありません。アクセスを有効にするために、設定に進んでアプリ許可のストレージをオンにしてください。',
      title: 'ストレージへのアクセス許可',
    },
    goToSettings: '設定に進む',
  },
  ios: {
    allowAccess: 'フォトライブラリへのアクセス許可',
    allowAccessAllPhotos: 'すべての写真へのアクセスを許可',
    'allowAccessAllPhotos&Camera': 'カメラで撮影した写真をアップロードできるように、アクセスを許可',
    instruction:
      'アプリのすべての機能を使用するには、<b>[すべての写真へのアクセスを許可]</b> を選択してください\nこのアクセスを許可すると、写真ライブラリ全体を表示できるようになります。',
    instructionCamera:
      'アプリのすべての機能を使用するには、<b>[すべての写真へのアクセスを許可]</b> を選択し、<b>カメラ アクセス</b> をオンにしてください。この設定は、デバイス設定でいつでも変更できます。',
    grantGuide:
      'アクセスは以前拒否されました。<b>[設定] > [Lumora] > [写真]</b> でアクセスを許可してください。アプリのすべての機能を使用するには、<b>[すべての写真]</b> を選択してください。',
    grantGuideCamera:
      'アクセスは以前拒否されました。<b>[設定]</b> > <b>[Lumora]</b> > <b>[カメラ]</b> でアクセスを許可してください。',
    'grantGuideCamera&Storage':
      'アクセスは以前拒否されました。<b>[設定]</b> > <b>[Lumora]</b> > <b>[写真]</b> でアクセスを許可してください。アプリのすべての機能を使用するには、<b>[すべての写真]</b> を選択し、<b>[カメラ アクセス]</b> をオンにしてください。',
    optionSelectPhotos: '写真を選択',
    optionAllowAccessAll: 'すべての写真へのアクセスを許可',
    optionDontAllow: '許可しない',
    optionSelectedPhotos: '選択した写真',
    optionAllPhotos: 'すべての写真',
    optionNone: 'なし',
    qos: '当社はお客様のプライバシーの保護に尽力しています。',
    download: {
      description:
        'アルバムから携帯に写真を保存するために、Lumoraはフォトライブラリにアクセスする必要があります。',
      descriptionBlocked:
        'Lumoraには写真や動画へのアクセスがありません。アクセスを有効にするために、設定に進んで写真をオンにしてください。',
      title: '写真へのアクセス許可',
    },
    goToSettings: '設定に進む',
  },
  doItLater: '後でやる',
  qos: '当社はお客様のプライバシーの保護に尽力しています。この操作を行っても、お客様の写真へのアクセスは他の誰にも許可されません。',
  qosCamera:
    '当社はお客様のプライバシーの保護に尽力しています。この操作を行っても、お客様のカメラへのアクセスは他の誰にも許可されません。',
  openSettings: '設定を開く',
  gotoAppInfo: 'アプリ情報に移動',
  chooseAccess: 'アクセスを選択',
  limitedText: '写真アクセスの制限',
  limitedButtonText: '今すぐ変更',
  notificationBlockedTitle: '通知をオンにしてください',
  notificationBlockedDescription: '新しい写真や他の人からの「いいね！」の通知を受け取れるようになります。',
  turnOnCamera: '写真や動画を撮影するには、カメラへのアクセスをオンにしてください',
  turnOnNow: '今すぐオンにする',
};
