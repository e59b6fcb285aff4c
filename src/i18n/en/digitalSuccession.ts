export const digitalSuccession = {
  appointBenefeciary:
    'Appoint a beneficiary and transfer your Lumora account content to them in the future upon their request',
  addBeneficiary: 'Add Beneficiary',
  howtoRequest: 'Find out how to submit a transfer request',
  add: 'Add',
  beneficiary: 'Beneficiary',
  addBeneficiaryText:
    'Your assigned beneficiary will be able to download all of your Lumora account content. Provide at least one (1) beneficiary.',
  listBeneficiaryText:
    'Your provided beneficiary(s) can send a request to transfer your Lumora account content to their account.',
  withdrawPlan: 'Withdraw Plan',
  digitalSuccession: 'Digital Succession',
  modalDescription: 'Plan how your photos and videos will be looked after in the future.',
  allSet: "You're all set!",
  dialogueDesc: 'Your beneficiary will be notified via email for the details',
  removeConfirmation: 'Beneficiary(s) will be removed from your account.',
  deactivationNotice:
    'Lumora will transfer your account content to the following beneficiary and deactivate your account on {{date}}.',
  deactivationAlertText: 'Account will be deactivated on {{date}}',
  readySoon: 'Ready soon',
  checkLater: 'Please check back later.',
} as const;
