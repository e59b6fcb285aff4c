/*
 * Holds the French wording for accounts: signing up and in, passwords, field errors, linked
 * services, archiving and deletion. Most entries are single strings read through `t`, while the
 * two lists under `deleteAccount` come back as arrays, one string per line to show. Texts with
 * numbered tags such as `<0>` are meant for `tWithComponent`, which swaps each tagged stretch for
 * a component; `t` alone would leave the tags visible. Placeholders are filled before the tags are
 * split, so in `alertBody` the component receives the real e-mail and not `{{email}}`.
 */
import type { Translation } from '../textKeys';

/**
 * Component i takes the tag numbered i, and the search only moves forward, so the numbers must
 * rise through a sentence. `useOfProduct` with two components gives five pieces: the opening
 * words, link 0, " et à la ", link 1 and ".". Named tags such as `<blue>` are not split there and
 * stay in the string for the caller to handle. Keys with a hyphen or question mark need quotes,
 * yet are looked up like any other. Limits such as 30 characters or 15 minutes are fixed words
 * here, so they do not follow a change in the checks themselves.
 */
export const users: Translation['users'] = {
  acceptTnc:
    "En appuyant sur Continuer, vous reconnaissez avoir lu et accepté nos <0>Conditions d'utilisation</0> et notre <1>Politique de confidentialité</1>.",
  anotherAccountLogin: 'Vous avez un autre compte ? <0>Se connecter</0>',
  'beneficiary-tooLong': 'La relation a dépassé 30 caractères.',
  contactEmail: 'Contact email',
  createAccount: 'Créer un compte',
  deleteAccount: {
    onceProceedScope: [
      'Nous vous déconnecterons aussitôt et désactiverons votre compte.',
      'La suppression de vos données peut prendre jusqu’à 30 jours.',
      'Nous vous enverrons un e-mail de confirmation dès que la suppression aura commencé.',
    ],
    onceProceedLabel: 'Si vous continuez :',
    deleteAccountScope: [
      'Vos informations et votre photo de profil seront supprimées.',
      'Vous serez retiré de tous vos albums et cadres associés.',
      'Les photos et vidéos importées avec votre compte Lumora seront supprimées.',
      'Vos photos et vidéos partagées seront supprimées de tous vos albums partagés.',
    ],
    deleteAccountLabel: 'Si vous supprimez votre compte :',
    title: 'Supprimer mon compte',
    settingsTap: 'Pour supprimer définitivement votre compte, <blue>tapez ici</blue>.',
    privacyPolicy:
      "Veuillez vous référer à notre <blue>politique de confidentialité</blue> pour plus d'informations.",
    alertBody: 'Pour supprimer votre compte <0>{{email}}</0> entrez votre mot de passe ci-dessous.',
  },
  email: 'Adresse e-mail',
  'email-invalid': 'Adresse e-mail invalide.',
  emailOrUsername: "Adresse e-mail ou nom d'utilisateur Lumora",
  'firstName-symbol': 'Votre prénom ne peut pas contenir ces symboles\u00a0: &/:$%<>',
  'firstName-tooLong': 'Votre prénom contient plus de 30\u00a0caractères.',
  'lastName-symbol': 'Votre nom ne peut pas contenir ces symboles\u00a0: &/:$%<>',
  'lastName-tooLong': 'Votre nom contient plus de 30\u00a0caractères.',
  login: 'Connexion',
  logout: 'Se déconnecter',
  myLumoraEmail: 'Votre adresse e-mail lumora',
  password: 'Mot de passe',
  'password-invalid': 'Votre mot de passe doit contenir au moins 6\u00a0caractères.',
  reconnectGoogle: 'Reconnecter ce compte Google',
  signIn: 'Se connecter',
  signInWithGoogle: 'Se connecter avec Google',
  signInWithFacebook: 'Se connecter avec Facebook',
  signInWithInstagram: 'Se connecter avec Instagram',
  signout: 'Se déconnecter',
  signOutGoogleConfirmation:
    'Êtes-vous sûr de vouloir vous déconnecter de {{email}} ? Toutes vos albums Google Photos ne seront plus synchronisées.',
  signOutWithFacebook:
    'Êtes-vous sûr de vouloir vous déconnecter de {{name}} ? Vos albums Facebook Photos ne seront plus synchronisées.',
  signOutWithInstagram:
    'Êtes-vous sûr de vouloir vous déconnecter de {{name}} ? Vos albums Instagram Photos ne seront plus synchronisées.',
  signUp: "S'inscrire",
  signUpStep1: 'Inscription : étape 1',
  signUpNow: "Vous n'avez pas de compte Lumora\u00a0? S'inscrire maintenant",
  tooManyLoginAttempts:
    'Nombre de tentatives de connexion trop élevé. Veuillez réessayer dans 15\u00a0minutes.',
  useOfProduct:
    "L'utilisation de ce produit est sujette aux <0>Conditions d'utilisation</0> et à la <1>Politique de confidentialité</1>.",
  'username-invalid':
    "Votre nom d'utilisateur ne peut contenir que des lettres, nombres et . - _ (point, trait d'union, tiret bas).",
  'username-invalid2':
    "Le nom d'utilisateur ne peut contenir que des lettres, des chiffres et, . - _ (point, trait d'union, trait de soulignement).",
  'username-invalid3':
    "Le nom d'utilisateur ne peut contenir que des lettres, des chiffres et . + - _ (point, plus, trait d'union, trait de soulignement).",
  'username-tooShort': "Votre nom d'utilisateur doit contenir au moins 4\u00a0caractères.",
  yourAccountUnarchiving:
    'Votre compte <0>{{email}}</0> est en cours de désarchivage et devrait être de nouveau utilisable dans les 48 heures. Vous recevrez un e-mail une fois que ce sera fait.',
  ownEmail: 'Vous ne pouvez pas utiliser votre propre adresse e-mail.',
  accountDisconnected: 'Compte déconnecté.',
  accountArchiveDescription:
    'Vous n’avez pas utilisé votre compte depuis un certain temps, nous l’avons donc archivé. Touchez le bouton ci-dessous pour le récupérer.',
  accountArchived: 'Compte archivé',
  accountArchiving: 'Archivage du compte',
  accountArchivingDescription:
    'Votre compte est en cours d’archivage, mais vous pouvez le récupérer en touchant le bouton ci-dessous.',
  accountArchivingTryLater: 'Votre compte est encore en cours d’archivage. Réessayez plus tard.',
  accountUnarchiving: 'Récupération du compte...',
  alreadyHaveAccount: 'J’ai déjà un compte',
  checkEmailResetPass: 'Consultez vos e-mails pour réinitialiser votre mot de passe.',
  country: 'Pays',
  createMyAccount: 'Créer un compte',
  deleteYourAccount: 'Supprimer votre compte',
  enterEmailToResetPass:
    'Saisissez votre adresse e-mail et nous vous enverrons un lien pour réinitialiser votre mot de passe.',
  firstName: 'Prénom',
  'forgotPassword?': 'Mot de passe oublié ?',
  iForgotPassword: 'J’ai oublié mon mot de passe',
  iveReadAndAgreedToTheTermsOfService: 'J’ai lu et j’accepte les conditions d’utilisation',
  lastName: 'Nom',
  location: 'Pays',
  signUpStep2: 'Inscription : étape 2',
  termsOfService: 'Conditions d’utilisation',
  unarchiveAccount: 'Récupérer mon compte',
  unarchiveAccountSuccess: 'Votre compte est de retour, avec toutes vos photos et vidéos.',
  username: 'Nom d’utilisateur',
  usernameOrEmail: 'Nom d’utilisateur ou e-mail',
  welcomeBack: 'Heureux de vous revoir',
};
