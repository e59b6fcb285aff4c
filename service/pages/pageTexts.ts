/** Heading and text of one section; the heading of a page's first section is the page's title. */
export type Section = [heading: string, ...paragraphs: string[]];

/**
 * All the texts of one language. Every part is required, so a language that lacks one does not
 * compile, but the number of sections is not checked. Order matters within a part: the first
 * heading becomes the title of the page, and the rest follow in the order given. Headings and
 * paragraphs are escaped when the page is built, so they are plain text: an ampersand can be
 * written as it is, and markup would be shown to the reader letter by letter.
 */
interface LanguagePages {
  /**
   * The language's name in that language itself, so that its speakers recognise it. It is the text
   * of the link to this language on the terms and privacy pages of the other languages, and does
   * not appear on its own pages. It goes into the link as it stands, unlike the sections, so it
   * must be a plain name without markup characters.
   */
  language: string;
  /**
   * Shown below a row of links to the same page in the other languages. The page
   * /pages/de/terms.html, for example, starts with links to the English, Spanish, French, Italian
   * and Japanese terms, then has "Nutzungsbedingungen" as its h1 and title, and the two remaining
   * sections under an h2 each.
   */
  terms: Section[];
  /**
   * Built like the terms, links included. The links keep the page name and change just the
   * language code, so from /pages/fr/privacy.html the German one leads to /pages/de/privacy.html.
   * That works without a check because this part is required of each language.
   */
  privacy: Section[];
  /**
   * Used by two pages: help shows these sections alone, while help-center shows them with the
   * succession section after them. A change here therefore appears on both. The first section is
   * the introduction, and its heading is the title of both pages.
   */
  help: Section[];
  /**
   * A single section, not a list, because it is no page of its own: it closes the help-center page
   * under an h2 and is absent from the help page. The anchor around it, Digital_Succession, is
   * fixed in the route code and the same for all languages, so this heading can be translated or
   * reworded without breaking a link to it.
   */
  succession: Section;
  /**
   * Here the position of a section carries meaning, because the anchors are given by index: the
   * introduction first, then photos, albums and frames. Swapping the second and third entries
   * would make the link to photos open the text about albums. A fifth entry would find no id in
   * TIP_IDS and be given "undefined", so the two lists must grow together. The iOS and Android
   * pages show the same tips, with a video frame under each one but the introduction.
   */
  tips: Section[];
  /**
   * Rendered as a plain article without links to other languages. Each language has one section
   * now, which gives a title and a paragraph; further sections would appear under an h2 without
   * any change to the routes.
   */
  shop: Section[];
}

/**
 * Keyed by the language code as it stands in the page's address: /pages/es/help.html reads the
 * entry es. The match is exact, so a regional code such as en_US finds nothing and leads to the
 * plain page. The type lets any string be looked up as if it were present, so readers must test
 * for the key first. The order of the keys is the order of the links: a Spanish page lists
 * English, Deutsch, Français, Italiano and 日本語. A new entry gets its pages and links by itself,
 * but the pairing page keeps texts of its own for the same six codes.
 */
export const pageTexts: Record<string, LanguagePages> = {
  en: {
    language: 'English',
    terms: [
      ['Terms of Use', 'These terms apply to your Lumora account, the app and the frames connected to it.'],
      [
        'Your photos',
        'Your photos stay yours. You allow us to store them and to show them on the frames and to the people you choose.',
      ],
      [
        'Your account',
        'Keep your password to yourself, and share only pictures that you may share. You can delete your account at any time.',
      ],
    ],
    privacy: [
      [
        'Privacy Policy',
        'We collect what the service needs to work: your name, your e-mail address, your photos and the state of your frames.',
      ],
      [
        'Who sees your photos',
        'Only you, the people you invite and the frames you choose. We do not sell your data.',
      ],
      [
        'Your choices',
        'You can download your albums, correct your profile or delete everything in the settings of the app.',
      ],
    ],
    help: [
      ['Help', 'Short answers to what people ask most.'],
      [
        'My frame is offline',
        'Check that the frame has power and that your Wi-Fi works. Then restart the frame.',
      ],
      [
        'A photo does not arrive',
        'Open the upload monitor in the app. It shows what is still on its way and lets you try again.',
      ],
    ],
    succession: [
      'Digital Succession',
      'Name the people who should receive your albums one day. They hear from us only when the time has come.',
    ],
    tips: [
      ['Tips', 'Small things that make a frame more fun.'],
      ['Send photos', 'Choose photos, tap Send, and they appear on the frame within moments.'],
      ['Share an album', 'Invite your family to an album, and everybody can add photos to it.'],
      [
        'Control the frame',
        'Use your phone as a remote control: change the album, the volume or the sleeping hours.',
      ],
    ],
    shop: [['Shop', 'Frames, stands and photo gifts. The shop is closed in this local version.']],
  },
  de: {
    language: 'Deutsch',
    terms: [
      [
        'Nutzungsbedingungen',
        'Diese Bedingungen gelten für Ihr Lumora-Konto, die App und die verbundenen Rahmen.',
      ],
      [
        'Ihre Fotos',
        'Ihre Fotos gehören weiterhin Ihnen. Sie erlauben uns, sie zu speichern und auf den Rahmen und den Personen Ihrer Wahl zu zeigen.',
      ],
      [
        'Ihr Konto',
        'Behalten Sie Ihr Passwort für sich und teilen Sie nur Bilder, die Sie teilen dürfen. Sie können Ihr Konto jederzeit löschen.',
      ],
    ],
    privacy: [
      [
        'Datenschutz',
        'Wir erheben, was der Dienst braucht: Ihren Namen, Ihre E-Mail-Adresse, Ihre Fotos und den Zustand Ihrer Rahmen.',
      ],
      [
        'Wer Ihre Fotos sieht',
        'Nur Sie, die Personen, die Sie einladen, und die Rahmen, die Sie wählen. Wir verkaufen keine Daten.',
      ],
      [
        'Ihre Möglichkeiten',
        'In den Einstellungen der App können Sie Alben herunterladen, Ihr Profil berichtigen oder alles löschen.',
      ],
    ],
    help: [
      ['Hilfe', 'Kurze Antworten auf häufige Fragen.'],
      ['Mein Rahmen ist offline', 'Prüfen Sie Strom und WLAN und starten Sie den Rahmen dann neu.'],
      [
        'Ein Foto kommt nicht an',
        'Öffnen Sie in der App die Übersicht der Uploads. Sie zeigt, was noch unterwegs ist, und versucht es auf Wunsch erneut.',
      ],
    ],
    succession: [
      'Digitaler Nachlass',
      'Benennen Sie die Menschen, die Ihre Alben eines Tages erhalten sollen. Sie hören erst dann von uns.',
    ],
    tips: [
      ['Tipps', 'Kleinigkeiten, die mehr aus dem Rahmen machen.'],
      ['Fotos senden', 'Fotos auswählen, auf „Senden“ tippen, und gleich darauf sind sie auf dem Rahmen.'],
      ['Ein Album teilen', 'Laden Sie Ihre Familie in ein Album ein, dann können alle Fotos hinzufügen.'],
      ['Den Rahmen steuern', 'Das Telefon dient als Fernbedienung für Album, Lautstärke und Ruhezeiten.'],
    ],
    shop: [
      ['Shop', 'Rahmen, Ständer und Fotogeschenke. In dieser lokalen Version ist der Shop geschlossen.'],
    ],
  },
  es: {
    language: 'Español',
    terms: [
      [
        'Condiciones de uso',
        'Estas condiciones se aplican a tu cuenta de Lumora, a la aplicación y a los marcos conectados.',
      ],
      [
        'Tus fotos',
        'Tus fotos siguen siendo tuyas. Nos permites guardarlas y mostrarlas en los marcos y a las personas que elijas.',
      ],
      [
        'Tu cuenta',
        'No compartas tu contraseña y comparte solo imágenes que puedas compartir. Puedes eliminar tu cuenta cuando quieras.',
      ],
    ],
    privacy: [
      [
        'Política de privacidad',
        'Recogemos lo que el servicio necesita: tu nombre, tu correo electrónico, tus fotos y el estado de tus marcos.',
      ],
      [
        'Quién ve tus fotos',
        'Solo tú, las personas que invites y los marcos que elijas. No vendemos tus datos.',
      ],
      [
        'Tus opciones',
        'En los ajustes de la aplicación puedes descargar tus álbumes, corregir tu perfil o eliminarlo todo.',
      ],
    ],
    help: [
      ['Ayuda', 'Respuestas breves a las preguntas más frecuentes.'],
      ['Mi marco no tiene conexión', 'Comprueba la corriente y el wifi, y después reinicia el marco.'],
      [
        'Una foto no llega',
        'Abre el monitor de subidas de la aplicación: muestra lo que está en camino y permite volver a intentarlo.',
      ],
    ],
    succession: [
      'Sucesión digital',
      'Indica quién debe recibir tus álbumes algún día. Solo les escribiremos cuando llegue el momento.',
    ],
    tips: [
      ['Consejos', 'Pequeñas ideas para disfrutar más del marco.'],
      ['Enviar fotos', 'Elige las fotos, pulsa Enviar y aparecerán en el marco en un momento.'],
      ['Compartir un álbum', 'Invita a tu familia a un álbum para que todos puedan añadir fotos.'],
      [
        'Controlar el marco',
        'Usa el teléfono como mando para cambiar el álbum, el volumen o las horas de reposo.',
      ],
    ],
    shop: [['Tienda', 'Marcos, soportes y regalos con fotos. La tienda está cerrada en esta versión local.']],
  },
  fr: {
    language: 'Français',
    terms: [
      [
        "Conditions d'utilisation",
        "Ces conditions s'appliquent à votre compte Lumora, à l'application et aux cadres connectés.",
      ],
      [
        'Vos photos',
        'Vos photos restent à vous. Vous nous permettez de les conserver et de les montrer sur les cadres et aux personnes de votre choix.',
      ],
      [
        'Votre compte',
        'Gardez votre mot de passe pour vous et ne partagez que des images que vous avez le droit de partager. Vous pouvez supprimer votre compte à tout moment.',
      ],
    ],
    privacy: [
      [
        'Confidentialité',
        "Nous recueillons ce dont le service a besoin : votre nom, votre adresse e-mail, vos photos et l'état de vos cadres.",
      ],
      [
        'Qui voit vos photos',
        'Vous seul, les personnes que vous invitez et les cadres que vous choisissez. Nous ne vendons pas vos données.',
      ],
      [
        'Vos choix',
        "Dans les réglages de l'application, vous pouvez télécharger vos albums, corriger votre profil ou tout supprimer.",
      ],
    ],
    help: [
      ['Aide', 'De courtes réponses aux questions fréquentes.'],
      ['Mon cadre est hors ligne', "Vérifiez l'alimentation et le Wi-Fi, puis redémarrez le cadre."],
      [
        "Une photo n'arrive pas",
        "Ouvrez le suivi des envois dans l'application : il montre ce qui est en route et permet de réessayer.",
      ],
    ],
    succession: [
      'Succession numérique',
      "Désignez les personnes qui recevront un jour vos albums. Elles n'auront de nos nouvelles qu'à ce moment-là.",
    ],
    tips: [
      ['Conseils', 'De petites idées pour mieux profiter du cadre.'],
      [
        'Envoyer des photos',
        'Choisissez des photos, touchez Envoyer : elles apparaissent sur le cadre en un instant.',
      ],
      ['Partager un album', 'Invitez votre famille dans un album, et chacun peut y ajouter des photos.'],
      [
        'Piloter le cadre',
        "Le téléphone sert de télécommande pour l'album, le volume et les heures de veille.",
      ],
    ],
    shop: [
      ['Boutique', 'Cadres, supports et cadeaux photo. La boutique est fermée dans cette version locale.'],
    ],
  },
  it: {
    language: 'Italiano',
    terms: [
      [
        "Condizioni d'uso",
        "Queste condizioni valgono per il tuo account Lumora, per l'app e per le cornici collegate.",
      ],
      [
        'Le tue foto',
        'Le tue foto restano tue. Ci permetti di conservarle e di mostrarle sulle cornici e alle persone che scegli.',
      ],
      [
        'Il tuo account',
        "Tieni per te la password e condividi solo immagini che puoi condividere. Puoi eliminare l'account in qualsiasi momento.",
      ],
    ],
    privacy: [
      [
        'Privacy',
        'Raccogliamo ciò che serve al servizio: nome, indirizzo e-mail, foto e stato delle cornici.',
      ],
      [
        'Chi vede le tue foto',
        'Solo tu, le persone che inviti e le cornici che scegli. Non vendiamo i tuoi dati.',
      ],
      [
        'Le tue scelte',
        "Nelle impostazioni dell'app puoi scaricare gli album, correggere il profilo o eliminare tutto.",
      ],
    ],
    help: [
      ['Aiuto', 'Risposte brevi alle domande più frequenti.'],
      ['La cornice è offline', "Controlla l'alimentazione e il Wi-Fi, poi riavvia la cornice."],
      [
        'Una foto non arriva',
        "Apri il monitor dei caricamenti nell'app: mostra ciò che è in viaggio e permette di riprovare.",
      ],
    ],
    succession: [
      'Successione digitale',
      'Indica chi riceverà un giorno i tuoi album. Scriveremo loro solo quando sarà il momento.',
    ],
    tips: [
      ['Consigli', 'Piccole idee per godersi di più la cornice.'],
      ['Inviare foto', 'Scegli le foto, tocca Invia e in un attimo sono sulla cornice.'],
      ['Condividere un album', 'Invita la famiglia in un album: tutti possono aggiungere foto.'],
      ['Comandare la cornice', 'Il telefono fa da telecomando per album, volume e ore di riposo.'],
    ],
    shop: [
      ['Negozio', 'Cornici, supporti e regali fotografici. In questa versione locale il negozio è chiuso.'],
    ],
  },
  ja: {
    language: '日本語',
    terms: [
      ['利用規約', 'この規約は、Lumoraのアカウント、アプリ、接続したフレームに適用されます。'],
      [
        'あなたの写真',
        '写真の権利はお客様のものです。保存し、選んだフレームと相手に表示することを許可していただきます。',
      ],
      [
        'アカウント',
        'パスワードは他人に教えず、共有してよい画像だけを共有してください。アカウントはいつでも削除できます。',
      ],
    ],
    privacy: [
      [
        'プライバシーポリシー',
        'サービスに必要な情報（お名前、メールアドレス、写真、フレームの状態）を収集します。',
      ],
      [
        '写真を見られる人',
        'お客様ご本人、招待した人、選んだフレームだけです。データを販売することはありません。',
      ],
      [
        'お客様の選択',
        'アプリの設定で、アルバムのダウンロード、プロフィールの訂正、すべての削除ができます。',
      ],
    ],
    help: [
      ['ヘルプ', 'よくある質問への短い答えです。'],
      ['フレームがオフラインです', '電源とWi-Fiを確認してから、フレームを再起動してください。'],
      [
        '写真が届きません',
        'アプリのアップロード状況を開くと、送信中の写真を確認し、もう一度試すことができます。',
      ],
    ],
    succession: [
      'デジタル継承',
      'いつかアルバムを受け取る人を指定できます。その時が来るまで、相手に連絡することはありません。',
    ],
    tips: [
      ['ヒント', 'フレームをもっと楽しむための小さなアイデアです。'],
      ['写真を送る', '写真を選んで「送信」をタップすると、すぐにフレームに表示されます。'],
      ['アルバムを共有する', '家族をアルバムに招待すると、みんなで写真を追加できます。'],
      ['フレームを操作する', 'スマートフォンをリモコンにして、アルバム、音量、スリープ時間を変えられます。'],
    ],
    shop: [['ショップ', 'フレーム、スタンド、フォトギフト。このローカル版ではショップは休業中です。']],
  },
};
