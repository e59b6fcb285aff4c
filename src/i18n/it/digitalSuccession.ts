/*
 * Holds the Italian wording for naming a beneficiary who can receive the contents of an account,
 * from the first prompt through to the transfer and deactivation notices. It is plain data with no
 * logic, and because the import is type-only it is erased at compile time and loads nothing at run
 * time.
 */
import type { Translation } from '../textKeys';

/**
 * The annotation makes a required key missing from this object a compile error, but a plain string
 * type cannot catch a misspelt {{date}} slot. Both deactivation texts put the date straight after
 * "il", so a value of "3 maggio" reads "Il conto sarà disattivato il 3 maggio".
 */
export const digitalSuccession: Translation['digitalSuccession'] = {
  appointBenefeciary:
    'Nomina un beneficiario e trasferisci loro i contenuti del tuo account Lumora su richiesta.',
  addBeneficiary: 'Aggiungi beneficiario',
  howtoRequest: 'Scopri come inviare una richiesta di trasferimento Aiuto',
  add: 'Aggiungi',
  beneficiary: 'beneficiario',
  addBeneficiaryText:
    'Il tuo beneficiario sarà in grado di scaricare tutti i contenuti del tuo account Lumora. Fornisci almeno un (1) beneficiario.',
  listBeneficiaryText:
    'Il tuo beneficiario (o i tuoi beneficiari) possono inviare una richiesta per trasferire il contenuto del tuo account Lumora sul loro account.',
  withdrawPlan: 'Piano di prelievo',
  digitalSuccession: 'Successione digitale',
  modalDescription: 'Pianifica come i tuoi contenuti saranno gestiti in futuro.',
  allSet: 'Sei pronto!',
  dialogueDesc: 'Il tuo beneficiario sarà avvisato via email per i dettagli.',
  removeConfirmation: 'Il beneficiario o i beneficiari saranno rimossi dal tuo conto.',
  deactivationNotice:
    'Lumora trasferirà il contenuto del tuo account al seguente beneficiario e disattiverà il tuo account il {{date}}.',
  deactivationAlertText: 'Il conto sarà disattivato il {{date}}',
  readySoon: 'Pronta presto',
  checkLater: 'Si prega di controllare il contenuto più tardi.',
};
