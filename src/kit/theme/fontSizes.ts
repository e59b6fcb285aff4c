/**
 * Holds the font sizes by name and moves a name up or down along an ordered scale. The list has to
 * run from the smallest size to the largest, because a step is added to the index in it.
 */
const order = [
  'xxxsmall',
  'xxsmall',
  'xsmall',
  'small',
  'base',
  'medium',
  'large',
  'xlarge',
  'xxlarge',
] as const;

export type FontSizeName = (typeof order)[number] | 'xmedium';

/**
 * A step past an end stops there: 'large' is at 6, five places up make 11, which is held at 8,
 * 'xxlarge'.
 */
function step(name: FontSizeName, places: number): FontSizeName {
  const index = (order as readonly string[]).indexOf(name) + places;
  return order[Math.min(order.length - 1, Math.max(0, index))] ?? 'base';
}

export const fontSizes = {
  xxxsmall: 10,
  xxsmall: 11.4,
  xsmall: 12.5,
  small: 14,
  base: 16,
  medium: 18,
  xmedium: 20,
  large: 22,
  xlarge: 26,
  xxlarge: 32,
  order,
  smaller: (name: FontSizeName, steps: number) => step(name, -steps),
  larger: (name: FontSizeName, steps: number) => step(name, steps),
};
