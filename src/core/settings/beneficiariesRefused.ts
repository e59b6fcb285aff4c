import type { Beneficiary } from '../records/settingsRecords';

/** Of several new beneficiaries these were not stored; the others were. */
export class BeneficiariesRefused extends Error {
  constructor(
    message: string,
    readonly refused: readonly Beneficiary[],
  ) {
    super(message);
  }
}
