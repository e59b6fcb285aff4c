/**
 * Why the application asks, as iOS shows it beneath its own question, by language. For motion and Face ID it never
 * asks; the App Store wants a text because packages have code for them.
 */
const texts = {
  en: {
    NSCameraUsageDescription: 'Take photos and scan codes for your frames.',
    NSMicrophoneUsageDescription: 'Record the sound of the videos you take for your frames.',
    NSPhotoLibraryUsageDescription: 'Choose photos and videos for your frames.',
    NSPhotoLibraryAddUsageDescription: 'Save photos from your frames to this phone.',
    NSLocationWhenInUseUsageDescription: 'Find your country and the Wi-Fi network of your frame.',
    NSLocalNetworkUsageDescription: 'Find new frames on your Wi-Fi network.',
    NSMotionUsageDescription: 'Lumora does not use your motion data.',
    NSFaceIDUsageDescription: 'Lumora does not use Face ID.',
    NSUserTrackingUsageDescription: 'Facebook lets apps read your photos only if you allow tracking.',
  },
  de: {
    NSCameraUsageDescription: 'Fotos für Ihre Rahmen aufnehmen und Codes scannen.',
    NSMicrophoneUsageDescription: 'Den Ton der Videos aufnehmen, die Sie für Ihre Rahmen drehen.',
    NSPhotoLibraryUsageDescription: 'Fotos und Videos für Ihre Rahmen auswählen.',
    NSPhotoLibraryAddUsageDescription: 'Fotos von Ihren Rahmen auf diesem Telefon sichern.',
    NSLocationWhenInUseUsageDescription: 'Ihr Land und das WLAN Ihres Rahmens ermitteln.',
    NSLocalNetworkUsageDescription: 'Neue Rahmen in Ihrem WLAN finden.',
    NSMotionUsageDescription: 'Lumora verwendet Ihre Bewegungsdaten nicht.',
    NSFaceIDUsageDescription: 'Lumora verwendet Face ID nicht.',
    NSUserTrackingUsageDescription: 'Facebook lässt Apps Ihre Fotos nur lesen, wenn Sie Tracking erlauben.',
  },
  es: {
    NSCameraUsageDescription: 'Haz fotos y escanea códigos para tus marcos.',
    NSMicrophoneUsageDescription: 'Graba el sonido de los vídeos que hagas para tus marcos.',
    NSPhotoLibraryUsageDescription: 'Elige fotos y vídeos para tus marcos.',
    NSPhotoLibraryAddUsageDescription: 'Guarda fotos de tus marcos en este teléfono.',
    NSLocationWhenInUseUsageDescription: 'Detecta tu país y la red Wi-Fi de tu marco.',
    NSLocalNetworkUsageDescription: 'Encuentra marcos nuevos en tu red Wi-Fi.',
    NSMotionUsageDescription: 'Lumora no usa tus datos de movimiento.',
    NSFaceIDUsageDescription: 'Lumora no usa Face ID.',
    NSUserTrackingUsageDescription: 'Facebook solo deja que las apps lean tus fotos si permites el rastreo.',
  },
  fr: {
    NSCameraUsageDescription: 'Prenez des photos et scannez des codes pour vos cadres.',
    NSMicrophoneUsageDescription: 'Enregistrez le son des vidéos que vous filmez pour vos cadres.',
    NSPhotoLibraryUsageDescription: 'Choisissez des photos et des vidéos pour vos cadres.',
    NSPhotoLibraryAddUsageDescription: 'Enregistrez des photos de vos cadres sur ce téléphone.',
    NSLocationWhenInUseUsageDescription: 'Déterminez votre pays et le réseau Wi-Fi de votre cadre.',
    NSLocalNetworkUsageDescription: 'Trouvez les nouveaux cadres sur votre réseau Wi-Fi.',
    NSMotionUsageDescription: 'Lumora n’utilise pas vos données de mouvement.',
    NSFaceIDUsageDescription: 'Lumora n’utilise pas Face ID.',
    NSUserTrackingUsageDescription:
      'Facebook ne laisse les apps lire vos photos que si vous autorisez le suivi.',
  },
  it: {
    NSCameraUsageDescription: 'Scatta foto e scansiona codici per le tue cornici.',
    NSMicrophoneUsageDescription: 'Registra l’audio dei video che giri per le tue cornici.',
    NSPhotoLibraryUsageDescription: 'Scegli foto e video per le tue cornici.',
    NSPhotoLibraryAddUsageDescription: 'Salva le foto delle tue cornici su questo telefono.',
    NSLocationWhenInUseUsageDescription: 'Individua il tuo paese e la rete Wi-Fi della tua cornice.',
    NSLocalNetworkUsageDescription: 'Trova nuove cornici nella tua rete Wi-Fi.',
    NSMotionUsageDescription: 'Lumora non usa i tuoi dati di movimento.',
    NSFaceIDUsageDescription: 'Lumora non usa Face ID.',
    NSUserTrackingUsageDescription:
      'Facebook consente alle app di leggere le tue foto solo se permetti il tracciamento.',
  },
  ja: {
    NSCameraUsageDescription: 'フレームに送る写真の撮影とコードの読み取りに使用します。',
    NSMicrophoneUsageDescription: 'フレームに送る動画の音声を録音するために使用します。',
    NSPhotoLibraryUsageDescription: 'フレームに送る写真や動画を選ぶために使用します。',
    NSPhotoLibraryAddUsageDescription: 'フレームの写真をこの端末に保存するために使用します。',
    NSLocationWhenInUseUsageDescription:
      'お住まいの国とフレームのWi-Fiネットワークを確認するために使用します。',
    NSLocalNetworkUsageDescription: 'Wi-Fiネットワーク上の新しいフレームを見つけるために使用します。',
    NSMotionUsageDescription: 'Lumoraはモーションデータを使用しません。',
    NSFaceIDUsageDescription: 'LumoraはFace IDを使用しません。',
    NSUserTrackingUsageDescription:
      'Facebookでは、トラッキングを許可した場合にのみアプリが写真を読み取れます。',
  },
};

/** A build that gives a reason for tracking has to answer the store's questions about it. */
const permissionTexts = ({ FACEBOOK_APP_ID }) =>
  Object.fromEntries(
    Object.entries(texts).map(([language, { NSUserTrackingUsageDescription, ...reasons }]) => [
      language,
      FACEBOOK_APP_ID ? { ...reasons, NSUserTrackingUsageDescription } : reasons,
    ]),
  );

// The result has the same six languages as the table, each with a new object, so a caller may
// change what it gets without touching the table. The tracking text is taken out of every language
// by name and put back only when FACEBOOK_APP_ID is truthy: each language then has nine texts,
// otherwise eight, and the key is absent rather than empty. A language added without that text
// would get the key with the value undefined. optionalPlugins adds the Facebook plugin on the same
// condition, so the two have to change together. The argument must be an object, since it is
// destructured at once.
module.exports = { permissionTexts };
