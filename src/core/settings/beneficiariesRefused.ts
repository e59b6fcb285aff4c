import { Failure, type FailureKind } from '../failure';
import type { Beneficiary } from '../records/settingsRecords';

/** Of several new beneficiaries these were not stored; the others were. */
export class BeneficiariesRefused extends Failure {
  constructor(
    kind: FailureKind,
    message: string,
    readonly refused: readonly Beneficiary[],
  ) {
    super(kind, message);
  }
}
