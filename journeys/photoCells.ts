import type { Locator } from '@playwright/test';

/** The photos of a grid: buttons, and boxes to check while some are being chosen. */
export const photoCells = (grid: Locator, options: { name?: RegExp } = {}) =>
  grid.getByRole('button', options).or(grid.getByRole('checkbox', options));
