/*
 * Provides the Japanese texts for creating, renaming, deleting and downloading albums.
 */
import type { Translation } from '../textKeys';

/**
 * Placeholders stand where Japanese word order wants them: with name 家族, xAlbum gives 家族アルバム. The
 * cloud album entries share one text because the Japanese noun has no separate plural.
 */
export const albums: Translation['albums'] = {
  addNewAlbum: '新しいアルバムを追加',
  albumDeleted: 'アルバムを削除しました。',
  albumName: 'アルバム名',
  albumNotFound: 'アルバムが見つかりません',
  albums: 'アルバム',
  cloudAlbum: 'クラウドアルバム',
  cloudAlbums: 'クラウドアルバム',
  deleteAlbum: 'アルバム削除',
  deleteConfirmText: '本当にアルバム「{{albumName}}」を削除しますか？',
  emptyAlbum: '空のアルバム',
  needCreateAlbum: 'もっと上手く写真を整理するために、アルバムを作成する必要があります。',
  newAlbum: '新しいアルバム',
  noAlbums: 'アルバムなし',
  orSelectAlbum: 'またはアルバム選択',
  renameAlbum: 'アルバム名の変更',
  xAlbum: '{{name}}アルバム',
  downloadAlbum: 'アルバムをダウンロード',
  downloadConfirmText: 'このアルバムをダウンロードしてもよろしいですか？',
  prepareDownload: 'ダウンロードの準備',
  downloadPreparing: '写真の準備ができたら、ダウンロードリンクが{{email}}に送信されます。',
};
