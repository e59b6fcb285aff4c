import type { Duotone } from '@/core/upload/editorConfiguration';

export const adjustments = ['brightness', 'contrast', 'saturation'] as const;

/** From -100 to 100; 0 leaves the photo as it is. */
export type Adjusted = Record<(typeof adjustments)[number], number>;

export const unadjusted: Adjusted = { brightness: 0, contrast: 0, saturation: 0 };

export interface PhotoColors {
  filter: Duotone | undefined;
  adjusted: Adjusted;
}

/** What black and white become. */
const tones: Record<Duotone, [shadow: number, light: number]> = {
  desert: [0x5a2412, 0xffe3a3],
  peach: [0x8c2148, 0xffd9bd],
  clash: [0x2410a0, 0xff6a4d],
  plum: [0x2f0b45, 0xf2b8ee],
  breezy: [0x0b5566, 0xe2fff2],
  deepblue: [0x040d45, 0x6cc4ff],
  frog: [0x0b3d24, 0xd4f56e],
  sunset: [0x59106b, 0xffb02e],
};

const LUMINANCE = [0.2126, 0.7152, 0.0722];
const GAMMA = 2.2;

export const changesColors = ({ filter, adjusted }: PhotoColors) =>
  !!filter || adjustments.some(name => adjusted[name] !== 0);

const channelsOf = (tone: number) => [16, 8, 0].map(shift => ((tone >> shift) & 0xff) / 0xff);

const weighted = (values: number[], weights: number[]) =>
  values.reduce((sum, value, index) => sum + value * (weights[index] ?? 0), 0);

/** How much of red, green and blue goes into one channel. */
const mix = (channel: number, saturation: number) =>
  LUMINANCE.map((weight, source) => weight * (1 - saturation) + (source === channel ? saturation : 0));

/**
 * The 4 x 5 matrix of an SVG colour filter: brightness, then contrast, the duotone, and saturation. Where filters
 * work on linear light, tones and amounts are converted, so that the photo comes out much the same.
 */
export function colorMatrix({ filter, adjusted }: PhotoColors, isLinear: boolean): number[] {
  const light = (value: number) => (isLinear ? value ** GAMMA : value);
  const contrast = 1 + adjusted.contrast / 200;
  // Upwards it has to lift photos that are all but black.
  const brightness = light(1 + adjusted.brightness / (adjusted.brightness > 0 ? 65 : 200));
  const gain = contrast * brightness;
  const lift = light(0.5) * (1 - contrast);

  const rows = [0, 1, 2].flatMap(channel => {
    const saturated = mix(channel, 1 + adjusted.saturation / 100);
    const level = (tone: number) => weighted(channelsOf(tone).map(light), saturated);
    const [black = 0, white = 1] = filter ? tones[filter].map(level) : [];
    const span = white - black;
    const weights = filter ? LUMINANCE : saturated;
    return [...weights.map(weight => weight * gain * span), 0, black + lift * span];
  });
  return [...rows, 0, 0, 0, 1, 0];
}
