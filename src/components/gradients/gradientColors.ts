/** From the left edge to the right one. */
export const gradientColorTypes = {
  standard: ['#BFE7EA', '#4FD3DB'],
  plus: ['#FEFCD8', '#FCE5AD'],
} as const;

export type GradientColor = keyof typeof gradientColorTypes;
