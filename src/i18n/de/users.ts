import type { Translation } from '../textKeys';

export const users: Translation['users'] = {
  acceptTnc:
    'Durch Tippen auf die Schaltfläche „Weiter“ erklären Sie, die <0>Nutzungsbedingungen</0> und den <1>Datenschutzhinweis</1> gelesen zu haben und ihnen zuzustimmen.',
  anotherAccountLogin: 'Sie haben noch ein Konto? <0>Anmelden</0>',
  accountUnarchiving: 'Kontoarchivierung wird aufgehoben …',
  'beneficiary-tooLong': 'Die Beziehung hat 30 Zeichen überschritten.',
  changeContactEmail: 'Email-Adresse ändern',
  createAccount: 'Konto erstellen',
  deleteAccount: {
    settingsTap: 'Um Ihr Konto endgültig zu löschen, <blue>tippen Sie hier</blue>.',
    privacyPolicy: 'Weitere Informationen findest du in unserer <blue>Datenschutzrichtlinie</blue>.',
    alertBody: 'Um Ihr Konto zu löschen <0>{{email}}</0> geben Sie Ihr Passwort ein.',
    title: 'Mein Konto löschen',
  },
  'email-invalid': 'E-Mail-Adresse ist nicht korrekt.',
  emailOrUsername: 'E-Mail-Adresse oder Lumora-Benutzername',
  'firstName-symbol': 'Ihr Vorname darf keine Symbole enthalten: &/:$%<>',
  'firstName-tooLong': 'Ihr Vorname hat 30 Zeichen überschritten.',
  'lastName-symbol': 'Ihr Nachname darf keine Symbole enthalten: &/:$%<>',
  'lastName-tooLong': 'Ihr Nachname hat 30 Zeichen überschritten.',
  login: 'Anmelden',
  logout: 'Ausloggen',
  myLumoraEmail: 'Ihre E-Mail-Adresse bei Lumora',
  password: 'Passwort',
  'password-invalid': 'Passwort sollte mindestens 6 Zeichen enthalten.',
  reconnectGoogle: 'Verbindung mit diesem Google-Konto wiederherstellen',
  signIn: 'Einloggen',
  signInWithGoogle: 'Einloggen mit Google',
  signInWithFacebook: 'Einloggen mit Facebook',
  signInWithInstagram: 'Einloggen mit Instagram',
  signout: 'Abmelden',
  signOutGoogleConfirmation:
    'Sind Sie sicher, dass Sie sich bei {{email}} abmelden möchten? Alle Ihre Google Fotos-Alben werden nicht mehr synchronisiert.',
  signOutWithFacebook:
    'Möchten Sie sich wirklich von {{name}} abmelden? Die Alben von Facebook Fotos werden nicht mehr synchronisiert.',
  signOutWithInstagram:
    'Möchten Sie sich wirklich von {{name}} abmelden? Die Alben von Instagram Fotos werden nicht mehr synchronisiert.',
  signUp: 'Anmeldung',
  signUpStep1: 'Anmelden: Schritt 1',
  signUpNow: 'Kein Lumora-Konto? Jetzt anmelden',
  tooManyLoginAttempts: 'Zu viele Anmeldeversuche. Bitte in 15 Minuten erneut versuchen.',
  useOfProduct:
    'Die Benutzung dieses Produkts unterliegt den <0>Nutzungsbedingungen</0> und dem <1>Datenschutzbestimmungen</1>',
  'username-invalid':
    'Benutzername kann nur Buchstaben, Zahlen und . - _ (Punkt, Bindestrich, Unterstrich) enthalten.',
  'username-invalid2':
    'Der Benutzername darf nur Buchstaben, Zahlen und . - _ (Punkt, Bindestrich, Unterstrich) enthalten.',
  'username-invalid3':
    'Der Benutzername darf nur Buchstaben, Zahlen und . + - _ (Punkt, Plus, Bindestrich, Unterstrich) enthalten.',
  'username-tooShort': 'Benutzername sollte mindestens 4 Zeichen enthalten.',
  yourAccountUnarchiving:
    'Die Archivierung Ihres Kontos <0>{{email}}</0> wird gerade aufgehoben. Es sollte innerhalb von 48 Stunden wieder zur Verfügung stehen. Sobald dies geschehen ist, erhalten Sie eine E-Mail.',
  ownEmail: 'Sie können keine eigene E-Mail-Adresse verwenden.',
};
