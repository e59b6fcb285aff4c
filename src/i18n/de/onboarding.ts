import type { Translation } from '../textKeys';

/**
 * In itemUploaded and itemUploading, an s after p or v marks that item as plural, and both objects
 * carry the same eight keys, so one computed key fits either: 2 photos and 1 video give psv.
 * albumPhotosUploaded works the same way with a for albums, where the position of the s matters:
 * aps is one album with several photos, asp several albums with one photo. invitations prints
 * index as given, so it must count from 1 to show "1/3" for the first of three. addPhoto exists
 * both at the top level and under mobile, with different texts.
 */
export const onboarding: Translation['onboarding'] = {
  addPhoto: {
    startHere: 'Fügen Sie Ihre Fotos zuerst hier hinzu.',
  },
  mobile: {
    connectedToGooglePhotos: 'Mit Google Fotos verbunden',
    importedFromFacebook: 'Aus Facebook importiert',
    importedFromInstagram: 'Aus Instagram importiert',
    invitations: 'Einladungen {{index}}/{{length}}',
    invitedYouToJoin: '<name>{{name}}</name> hat Sie zum Beitritt zu "{{collectionName}}" eingeladen',
    setupTheFrameYouPurchased:
      'Den Rahmen einrichten, den Sie für sich selbst gekauft oder als Geschenk erhalten haben',
    whatWouldYouLikeToDo: 'Was möchten Sie gerne tun?',
    shareMemory: 'Um das Beste aus Lumora herauszuholen, lass uns anfangen, Erinnerungen zu teilen.',
    youreAllSet: "Das war's schon!",
    photoLiked: 'Foto gelikt',
    frameShared: 'Bilderrahmen geteilt',
    heresSomeStepsToGetStarted:
      'Hier ein paar Hinweise, die Ihnen den Einstieg erleichtern sollen. Weitere Informationen finden Sie in unserem <0>Hilfe-Center</0>.',
    youAddedGooglePlaylist: 'Sie haben {{count}} Google-Album hinzugefügt',
    connectGooglePhotos: {
      title: 'Google Fotos verbunden',
      subtitle: '',
      todo: 'Verbinden mit Google Fotos',
    },
    shareFrame: {
      subtitle: '',
      disabledToast: 'Fügen Sie zuerst einen Rahmen hinzu.',
      todo: 'Ihren Rahmen teilen',
    },
    sharedFrameInvite: {
      tooltipActionSheet: 'Weisen Sie hier Ihre Alben zu.',
      toastOffline: 'Um Alben zuweisen zu können, muss der Rahmen mit Wi-Fi verbunden sein.',
      todo: 'Dem Rahmen Alben zuweisen',
      toastAsleepAdmin: 'Schalten Sie zuerst den Rahmen ein, um Alben zuzuweisen.',
    },
    addPhoto: {
      todoInvitee: 'Laden Sie Ihr erstes Foto hoch',
      todo: 'Fotos und Videos hinzufügen',
    },
    connectedToSocialMedia: 'Soziale Medien verbunden',
    addSocialMediaPhotos: 'Fotos aus sozialen Medien',
    frameJoined: 'Rahmen beigetreten',
    joinFrame: {
      todo: 'Einem Rahmen beitreten',
    },
    joinPlaylist: {
      title: 'Album beigetreten',
      todo: 'Einem Album beitreten',
    },
    noPhotosStartAdd: 'Hier sind noch keine Fotos. Fügen Sie die ersten hinzu.',
    needToJoinFirst: 'Treten Sie zuerst einem Album bei.',
    like: {
      todo: 'Ein Foto liken',
    },
    pairFrame: {
      title: 'Ihr Rahmen ist startklar!',
      todo: 'Einen Rahmen einrichten',
    },
    sharePlaylist: {
      disabledToast: 'Fügen Sie zuerst Fotos zu einem Album hinzu.',
    },
    memberInvited: 'Mitglied eingeladen',
    needToAddStandardPlaylist: 'Legen Sie zuerst ein Album mit Fotos an.',
    playlistAssigned: 'Album zugewiesen',
    joinedFrame: 'Rahmen beigetreten!',
    frameSetup: 'Rahmen einrichten',
    sharePhotosNvideos: 'Fotos und Videos teilen',
    joinedPlaylist: 'Album beigetreten!',
  },
  titleUploading: 'Fotos werden hochgeladen',
  titleUploaded: 'Fotos hochgeladen',
  albumPhotosUploaded: {
    ap: '{{albumCount}} Album mit {{photoCount}} Foto hinzugefügt',
    aps: '{{albumCount}} Album mit {{photoCount}} Fotos hinzugefügt',
    asp: '{{albumCount}} Albums mit {{photoCount}} Foto hinzugefügt',
    asps: '{{albumCount}} Albums mit {{photoCount}} Fotos hinzugefügt',
  },
  itemUploaded: {
    pv: 'Sie haben {{photoCount}} Foto und {{videoCount}} Video hinzugefügt',
    psv: 'Sie haben {{photoCount}} Fotos und {{videoCount}} Video hinzugefügt',
    pvs: 'Sie haben {{photoCount}} Foto und {{videoCount}} Videos hinzugefügt',
    psvs: 'Sie haben {{photoCount}} Fotos und {{videoCount}} Videos hinzugefügt',
    p: 'Sie haben {{photoCount}} Foto hinzugefügt',
    ps: 'Sie haben {{photoCount}} Fotos hinzugefügt',
    v: 'Sie haben {{videoCount}} Video hinzugefügt',
    vs: 'Sie haben {{videoCount}} Videos hinzugefügt',
  },
  itemUploading: {
    pv: '{{photoCount}} Foto und {{videoCount}} Video hochladen...',
    psv: '{{photoCount}} Fotos und {{videoCount}} Video hochladen...',
    pvs: '{{photoCount}} Foto und {{videoCount}} Videos hochladen...',
    psvs: '{{photoCount}} Fotos und {{videoCount}} Videos hochladen...',
    p: '{{photoCount}} Foto wird hochladen...',
    ps: '{{photoCount}} Fotos werden hochladen...',
    v: '{{videoCount}} Video wird hochgeladen...',
    vs: '{{videoCount}} Videos werden hochgeladen...',
  },
  sharedFrameIntro: {
    body: 'Sie können bis zu {{count}} Personen zu Ihrem Bilderrahmen einladen.\n\nBilderrahmen-Mitglieder können Ihrem Bilderrahmen ihre eigenen Album zuweisen.\n\nBilderrahmen-Administratoren können die Einstellungen, Mitglieder und Inhalte Ihres Bilderrahmens per Fernzugriff steuern.',
  },
};
