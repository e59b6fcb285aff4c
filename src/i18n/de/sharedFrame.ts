import type { Translation } from '../textKeys';

export const sharedFrame: Translation['sharedFrame'] = {
  unableToJoinFrameDescription: 'Diese Person hat die Höchstzahl an Rahmen erreicht.',
  unableToJoinFrame: 'Beitritt zum Rahmen nicht möglich',
  adminAppointed: 'Admin ernannt',
  appointAsAdmin: 'Als Admin ernennen',
  createPlaylistFirst:
    'Sie haben noch kein Album. Erstellen Sie zuerst eines, dann können Sie diesem Frame Fotos hinzufügen.',
  frameInvitation: 'Rahmen-Einladung',
  invitedYouToJoin: 'hat dich eingeladen, dem Frame beizutreten',
  leaveFrame: 'Frame verlassen',
  manageMembersAndSettings: 'Manage members and settings',
  ownedBy: 'Im Besitz von {{owner}}',
  removeAdmin: 'Admin entfernen',
  maximumLimitOfMembersPlusOwner: 'Du hast die maximale Anzahl von {{limit}} Mitgliedern erreicht.',
  maximumLimitOfMembersPlusAdmin:
    'Dieser Frame hat die maximale Anzahl von {{limit}} Mitgliedern erreicht. Um weitere Mitglieder hinzuzufügen, bitten Sie den Besitzer des Rahmens, einige Plätze freizugeben.',
  updateSoftware2ndDescriptionTouch:
    'Gehen Sie auf Ihrem Rahmen zu Einstellungen -> Allgemein - Software-Update, um die Software zu aktualisieren.',
  yourContentWillBeUnassigned:
    'Wenn Sie den Rahmen verlassen, werden auch Ihre Inhalte aus diesem Rahmen entfernt.',
  memberRemoved: 'Mitglied entfernt',
  adminOfThisFrameCan: 'Der Administrator dieses Rahmens kann:',
  accessFrameSettings: 'auf die Einstellungen des Rahmens zugreifen',
  addAsPlaylistMember: 'Zum Album hinzufügen',
};
