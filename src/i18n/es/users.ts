/*
 * Supplies the Spanish texts for accounts: signing up and in, form errors, connected services,
 * archiving and deletion. The form rules build some of these keys from a field name and a rule
 * name, so a hyphenated key such as firstName-tooLong is found by its exact spelling and a search
 * for the full key may not show its use. Other keys are plain names used for labels and dialogs.
 * The account texts follow a life cycle in which an account is being archived, is archived, is
 * being restored or is back, and each state has its own wording.
 */
import type { Translation } from '../textKeys';

/**
 * Limits are written out in the messages and not passed in: 30 characters for names and
 * relationship, 4 for the user name, 6 for the password. They repeat the numbers in the form
 * rules, so change both together. The two scope entries under deleteAccount are arrays, one
 * sentence per item, and a caller has to read them as lists. Numbered tags mark links by position,
 * so the order matters: in acceptTnc, 0 is the terms and 1 the privacy policy. Of the user name
 * messages, username-invalid3 alone also permits a plus sign, so it suits a different pattern from
 * the other two.
 */
export const users: Translation['users'] = {
  acceptTnc:
    'Si continúa, reconoce haber leído y estar de acuerdo con las <0>Condiciones de servicio</0> y la <1>Política de privacidad</1>',
  anotherAccountLogin: '¿Tienes otra cuenta? <0>Iniciar sesión</0>',
  accountArchivingDescription:
    'Su cuenta se está archivando, pero puedes recuperarla haciendo clic en el botón de abajo.',
  accountUnarchiving: 'Desarchivando cuenta…',
  'beneficiary-tooLong': 'La relación supera los 30 caracteres.',
  createAccount: 'Crear mi cuenta',
  deleteAccount: {
    onceProceedScope: [
      'Cerraremos su sesión de inmediato y desactivaremos su cuenta.',
      'La eliminación de sus datos puede tardar hasta 30 días.',
      'Le enviaremos un correo de confirmación en cuanto empiece la eliminación.',
    ],
    onceProceedLabel: 'Si continúa:',
    deleteAccountScope: [
      'Se eliminarán sus datos y su foto de perfil.',
      'Dejará de formar parte de todos sus álbumes y marcos vinculados.',
      'Se eliminarán las fotos y los vídeos que subió con su cuenta de Lumora.',
      'Sus fotos y vídeos compartidos se eliminarán de todos sus álbumes compartidos.',
    ],
    deleteAccountLabel: 'Si elimina su cuenta:',
    settingsTap: 'Para eliminar su cuenta de forma permanente, <blue>pulse aquí</blue>.',
    privacyPolicy: 'Consulta nuestra <blue>Política de privacidad</blue> para obtener más información.',
    alertBody: 'Para eliminar tu cuenta <0>{{email}}</0> introduce tu contraseña a continuación',
    title: 'Eliminar mi cuenta',
  },
  'email-invalid': 'La dirección de correo electrónico no es válida',
  emailCopied: 'Correo electrónico copiado',
  emailOrUsername: 'Dirección de correo electrónico o nombre de usuario de Lumora',
  'firstName-symbol': 'El nombre no puede contener los símbolos: &/:$%<>',
  'firstName-tooLong': 'Su nombre superó los 30 caracteres',
  'lastName-symbol': 'Sus apellidos no pueden contener los símbolos: &/:$%<>',
  'lastName-tooLong': 'Sus apellidos superaron los 30 caracteres',
  login: 'Acceder',
  logout: 'Cerrar sesión',
  myLumoraEmail: 'Su dirección de correo electrónico lumora',
  password: 'Contraseña',
  'password-invalid': 'La contraseña debe tener al menos 6 caracteres',
  reconnectGoogle: 'Vuelva a conectar esta cuenta de Google',
  signIn: 'Iniciar sesión',
  signInWithGoogle: 'Iniciar sesión con Google',
  signInWithFacebook: 'Iniciar sesión con Facebook',
  signInWithInstagram: 'Iniciar sesión con Instagram',
  signout: 'Cerrar sesión',
  signOutGoogleConfirmation:
    '¿Está seguro de cerrar sesión para {{email}}? Todas sus álbumes de Google Fotos dejarán de estar sincronizadas.',
  signOutWithFacebook:
    '¿Estás seguro de cerrar la sesión de {{name}}? Todas tus álbumes de Fotos de Facebook dejarán de estar sincronizadas.',
  signOutWithInstagram:
    '¿Estás seguro de cerrar la sesión de {{name}}? Todas tus álbumes de Fotos de Instagram dejarán de estar sincronizadas.',
  signUp: 'Inscríbete',
  signUpStep1: 'Registro: paso 1',
  signUpNow: '¿No tiene una cuenta de Lumora? Regístrese ahora',
  tooManyLoginAttempts: 'Demasiados intentos de inicio de sesión. Vuelva a intentarlo en 15 minutos.',
  useOfProduct:
    'El uso de este producto está sujeto a las <0>Condiciones de servicio</0> y la <1>Política de privacidad</1>',
  'username-invalid':
    'El nombre de usuario solo puede contener letras, números y . - _ (punto, guion, guion bajo)',
  'username-invalid2':
    'El nombre de usuario solo puede contener letras, números y . - _ (punto, guión, guión bajo).',
  'username-invalid3':
    'El nombre de usuario sólo puede contener letras, números y . + - _ (punto, más, guión, guión bajo).',
  'username-tooShort': 'El nombre de usuario debe tener al menos 4 caracteres',
  yourAccountUnarchiving:
    'Tu cuenta <0>{{email}}</0> se está desarchivando y volverá a estar lista en un periodo de 48 horas. Recibirás un correo electrónico en cuanto el proceso haya terminado.',
  ownEmail: 'No puedes utilizar tu propia dirección de correo electrónico',
  accountDisconnected: 'Cuenta desconectada.',
  accountArchiveDescription:
    'No ha usado su cuenta durante un tiempo, por eso la hemos archivado. Toque el botón de abajo para recuperarla.',
  accountArchived: 'Cuenta archivada',
  accountArchiving: 'Archivando la cuenta',
  accountArchivingTryLater: 'Su cuenta aún se está archivando. Inténtelo más tarde.',
  alreadyHaveAccount: 'Ya tengo una cuenta',
  checkEmailResetPass: 'Consulte su correo para restablecer la contraseña.',
  country: 'País',
  createMyAccount: 'Crear una cuenta',
  deleteYourAccount: 'Eliminar su cuenta',
  email: 'Correo electrónico',
  enterEmailToResetPass:
    'Introduzca su correo electrónico y le enviaremos un enlace para restablecer la contraseña.',
  firstName: 'Nombre',
  'forgotPassword?': '¿Ha olvidado la contraseña?',
  iForgotPassword: 'He olvidado mi contraseña',
  iveReadAndAgreedToTheTermsOfService: 'He leído y acepto los términos del servicio',
  lastName: 'Apellidos',
  location: 'Ubicación',
  signUpStep2: 'Registro: paso 2',
  termsOfService: 'Términos del servicio',
  unarchiveAccount: 'Recuperar la cuenta',
  unarchiveAccountSuccess: 'Su cuenta ha vuelto, con todas sus fotos y vídeos.',
  username: 'Nombre de usuario',
  usernameOrEmail: 'Usuario o correo electrónico',
  welcomeBack: 'Nos alegra volver a verle',
};
