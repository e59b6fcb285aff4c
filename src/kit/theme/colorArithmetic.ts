export type ColorValue = `#${string}` | `rgb${string}` | 'transparent';

type Channels = [red: number, green: number, blue: number];

function readChannels(colour: string): Channels {
  const digits = colour.replace(/^#/, '');
  const full = digits.length < 6 ? [...digits].map(digit => digit + digit).join('') : digits;
  const channel = (start: number) => Number.parseInt(full.slice(start, start + 2), 16);
  return [channel(0), channel(2), channel(4)];
}

/** Raises every channel by the same share of the whole range. */
export function lighten(colour: string, percent: number): ColorValue {
  const amount = Math.round((255 * percent) / 100);
  const shifted = readChannels(colour).map(channel => Math.min(255, Math.max(0, channel + amount)));
  return `#${shifted.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}

export function darken(colour: string, percent: number): ColorValue {
  return lighten(colour, -percent);
}

/** The percentage says how transparent the result is, not how opaque. */
export function transparentize(colour: string, percent: number): ColorValue {
  return `rgba(${readChannels(colour).join(', ')}, ${(100 - percent) / 100})`;
}
