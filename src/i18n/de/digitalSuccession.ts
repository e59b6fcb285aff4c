/*
 * Supplies the German wording for naming a beneficiary who can take over an account's contents,
 * and for the notices that the account will be deactivated; german.ts adds it to the full
 * translation.
 */
import type { Translation } from '../textKeys';

/**
 * Both deactivation texts put the date slot straight after "am", so the value must be a finished
 * date: "5. Mai" gives "Das Konto wird am 5. Mai deaktiviert". There are no plural forms here;
 * listBeneficiaryText and removeConfirmation cover one or several people with bracketed endings
 * instead.
 */
export const digitalSuccession: Translation['digitalSuccession'] = {
  appointBenefeciary:
    'Ernenne einen Begünstigten und übertrage den Inhalt deines Lumora-Kontos auf Wunsch an ihn.',
  addBeneficiary: 'Begünstigten hinzufügen',
  howtoRequest: 'Finden Sie heraus, wie Sie einen Übertragungsantrag stellen können Hilfe',
  add: 'Hinzufügen',
  beneficiary: 'Nutznießer',
  addBeneficiaryText:
    'Dein Begünstigter kann alle Inhalte deines Lumora-Kontos herunterladen. Geben Sie mindestens einen (1) Begünstigten an.',
  listBeneficiaryText:
    'Ihr(e) Begünstigte(r) kann/können eine Anfrage senden, um den Inhalt Ihres Lumora-Kontos auf sein Konto zu übertragen.',
  withdrawPlan: 'Plan abheben',
  digitalSuccession: 'Digitaler Nachlass',
  modalDescription: 'Legen Sie fest, wer sich künftig um Ihre Fotos und Videos kümmert.',
  allSet: 'Du bist bereit!',
  dialogueDesc: 'Ihr Begünstigter erhält die Einzelheiten per E-Mail',
  removeConfirmation: 'Der/die Begünstigte(n) wird/werden von Ihrem Konto entfernt.',
  deactivationNotice:
    'Lumora überträgt Ihren Kontoinhalt an den folgenden Begünstigten und deaktiviert Ihren Account am {{date}}.',
  deactivationAlertText: 'Das Konto wird am {{date}} deaktiviert',
  readySoon: 'Bald verfügbar',
  checkLater: 'Bitte schauen Sie später wieder vorbei.',
};
