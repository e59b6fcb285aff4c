export interface HeaderShape {
  /** How far above the first photo the title begins. */
  titleOffset: number;
  height: number;
  /** Where the refresh spinner stands. */
  spinner: number;
  /** For a title that needs more room than usual once it has risen into the bar. */
  barHeight?: number;
}

export const ownersHeader: HeaderShape = { titleOffset: 60, height: 125, spinner: 110 };
/** It names the owner as well. */
export const guestsHeader: HeaderShape = { titleOffset: 100, height: 160, spinner: 150 };
