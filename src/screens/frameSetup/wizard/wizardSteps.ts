export type WizardControl = 'tryIt' | 'notNow' | 'continue' | 'back';

export interface WizardPlace {
  /** 0 and 1 are about the sensor, 2 and 3 about the sleep schedule; the first of each pair only offers it. */
  step: number;
  /** The size of the last move forward, which going back repeats. */
  lastMove: number;
}

export const firstPlace: WizardPlace = { step: 0, lastMove: 1 };
const LAST_STEP = 3;

/** Where a control leads: to a screen, to the end of the set-up, or back to the naming. */
export function move(place: WizardPlace, control: WizardControl): WizardPlace | 'finish' | 'naming' {
  const { step, lastMove } = place;
  if (control === 'back') {
    if (step >= lastMove) return { step: step - lastMove, lastMove };
    return step === 0 ? 'naming' : place;
  }
  if (control === 'notNow') return step + 2 >= LAST_STEP ? 'finish' : { step: step + 2, lastMove: 2 };
  return step >= LAST_STEP ? 'finish' : { step: step + 1, lastMove: 1 };
}

export type PageGroup = 'touch' | 'regular' | 'silver';

export function pageGroupOf(features: readonly string[] = []): PageGroup {
  if (features.includes('touch')) return 'touch';
  return features.includes('microphone') && !features.includes('motion_sensor') ? 'silver' : 'regular';
}
