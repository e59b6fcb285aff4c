/*
 * Provides the French texts with which a user names beneficiaries who can ask for the content of
 * the account, and with which the coming transfer and deactivation are announced.
 */
import type { Translation } from '../textKeys';

/**
 * Only deactivationNotice and deactivationAlertText take a value, and both call it date. Nothing
 * here formats it, so it must arrive as text ready for a French sentence. The notice speaks of the
 * "bénéficiaire suivant", so its wording relies on the beneficiary being shown after it.
 */
export const digitalSuccession: Translation['digitalSuccession'] = {
  appointBenefeciary:
    'Désignez un bénéficiaire et transférez-lui le contenu de votre compte Lumora à sa demande.',
  addBeneficiary: 'Ajouter un bénéficiaire',
  howtoRequest: 'Découvrez comment soumettre une demande de transfert Aide',
  add: 'Ajouter',
  beneficiary: 'bénéficiaire',
  addBeneficiaryText:
    "Votre bénéficiaire pourra télécharger l'ensemble du contenu de votre compte Lumora. Fournissez au moins un (1) bénéficiaire.",
  listBeneficiaryText:
    'Votre ou vos bénéficiaires peuvent envoyer une demande de transfert du contenu de votre compte Lumora vers leur compte.',
  withdrawPlan: 'Plan de retrait',
  digitalSuccession: 'Succession numérique',
  modalDescription: "Décidez de ce que deviendront vos photos et vidéos à l'avenir.",
  allSet: 'Vous êtes prêt !',
  dialogueDesc: 'Votre bénéficiaire recevra tous les détails par e-mail',
  removeConfirmation: 'Le(s) bénéficiaire(s) seront supprimés de votre compte.',
  deactivationNotice:
    'Lumora transférera le contenu de votre compte au bénéficiaire suivant et désactivera votre compte le {{date}}.',
  deactivationAlertText: 'Le compte sera désactivé le {{date}}',
  readySoon: 'Bientôt prêt',
  checkLater: 'Veuillez revenir plus tard.',
};
