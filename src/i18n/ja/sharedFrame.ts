/*
 * Supplies the Japanese texts about shared frames: invitations, members, administrators, limits
 * and the software update that sharing needs. The annotation checks the keys against the English
 * tree, but each value is typed as a plain string, so a misspelt placeholder passes the compiler.
 */
import type { Translation } from '../textKeys';

/**
 * Names in double braces, such as `{{owner}}` and `{{limit}}`, are placeholders and must stay
 * letter for letter. `invitedYouToJoin` begins with a particle, so it makes a sentence only after
 * a name. The ten frames in `maxLimitFrames1stDescription` are written into the text, whereas the
 * member limits come in through `{{limit}}`.
 */
export const sharedFrame: Translation['sharedFrame'] = {
  adminRemoved: '管理者が削除されました。',
  addAsPlaylistMember: 'アルバムメンバーとして追加',
  adminAppointed: '管理者を任命',
  appointAsAdmin: '管理者に任命する',
  appointAsAdminTitleModal: 'このフレームの管理者は、以下のことができます。',
  appointAsAdmin1stDescription: '- 割り当てられたコンテンツの閲覧',
  appointAsAdmin2ndDescription: '- フレームのメンバーの管理',
  appointAsAdmin3rdDescription: '- フレームの設定にアクセスする',
  areYouSureRemoveFrame: '本当に{{frameName}}を削除してもいいですか？',
  createPlaylistFirst:
    'アルバムがまだありません。まずアルバムを作成すると、このフレームに写真を追加できます。',
  frameInvitation: 'フレーム招待',
  frameMembers: 'フレームメンバー',
  frameRemoved: 'フレームを削除する',
  invitedYouToJoin: 'があなたをフレームに招待しました',
  leave: '削除',
  leaveFrame: '退出フレーム',
  maxLimitFrames1stDescription:
    'フレームの数が10個に達しました。新しいフレームを追加するには、まずフレームを削除する必要があります。',
  maxLimitFrames2ndDescription: 'フレームの削除は、「フレーム設定」で行えます。',
  ownedBy: '所有者は{{owner}}です',
  removeAdmin: '管理者の削除',
  removedTheFrame: '{{accountName}}がフレームを削除しました',
  sharedFrameNotAvailableModel: 'シェアードフレームはこのモデルにはありません。',
  myPlaylist: 'マイアルバム',
  newFrame: 'ニューフレーム',
  firstFrame: '最初のフレーム',
  newFrameInvitation: 'ニューフレームインビテーション',
  maximumLimitOfMembersPlusOwner: '定員の{{limit}}名に達しました。',
  maximumLimitOfMembersPlusAdmin:
    'このフレームは{{limit}}名までしか利用できません。枠を空けてもらうよう、フレームオーナーにお願いしてください。',
  membersCanAssignMemories: 'メンバーがあなたのフレームに思い出を割り当てることができます。',
  removed: '削除されました',
  unableToJoin: '接合できない',
  unableToJoinFrame: 'フレームに参加できない',
  unableToJoinFrameDescription: 'この人はフレームの上限に達しています。',
  updateSoftware1stDescription:
    '共有フレーム機能を利用するために、フォトフレームのソフトウェアをアップデートしてください。',
  updateSoftware2ndDescriptionRemote:
    'フォトフレームの「設定」→「ソフトウェア更新」でソフトウェアを更新してください。',
  updateSoftware2ndDescriptionTouch:
    'フォトフレームの「設定」→「一般」→「ソフトウェア・アップデート」でソフトウェアをアップデートしてください。',
  viewAllAssignedContents: '割り当てられたコンテンツの確認',
  viewOnly: '表示のみ',
  viewersOfThisFrameInfo:
    '共有フレームに割り当てたアルバムは、フレームの所有者と管理者が見ることができます。',
  removeMembers: 'メンバー削除',
  memberRemoved: 'メンバー削除',
  adminOfThisFrameCan: 'このフレームの管理者は、以下のことができます。',
  manageFrameMembers: 'フレームのメンバーの管理',
  accessFrameSettings: 'フレームの設定にアクセスする',
};
