/** What the service knows of each frame model; the drawings are made from the same numbers. */
export interface FrameModel {
  name: string;
  series: string;
  colors: string[];
  features: string[];
  /** The long and the short side of the frame, in pixels of its bezel picture. */
  size: [number, number];
  /** The width of the border around the screen. */
  border: number;
  /** The share of the border that is a paper mount inside the wood or plastic. */
  mount: number;
}

const PICTURE_CONTROLS = ['volume', 'brightness', 'saturation', 'contrast', 'hue'];

const touch15 = (colors: string[]): FrameModel => ({
  name: 'Lumora Touch 15',
  series: 'touch',
  colors,
  features: ['touch', 'custom_remote_button', ...PICTURE_CONTROLS],
  size: [1200, 840],
  border: 116,
  mount: 0.55,
});

export const frameModels: Record<string, FrameModel> = {
  'K15T-01': touch15(['black', 'white', 'walnut']),
  'K15T-02': touch15(['white', 'black']),
  'K15T-03': touch15(['walnut', 'oak']),
  // The application knows the model with loudspeakers by "Cobalt" in its name.
  'K13B-01': {
    name: 'Lumora Cobalt 13',
    series: 'cobalt',
    colors: ['black', 'walnut', 'silver'],
    features: ['motion_sensor', 'custom_remote_button', ...PICTURE_CONTROLS],
    size: [1120, 760],
    border: 84,
    mount: 0,
  },
  'K10S-01': {
    name: 'Lumora Classic 10',
    series: 'classic',
    colors: ['white', 'black', 'oak'],
    features: ['motion_sensor', ...PICTURE_CONTROLS],
    size: [1000, 690],
    border: 78,
    mount: 0,
  },
  'K09C-01': {
    name: 'Lumora Compact 9',
    series: 'compact',
    colors: ['black', 'white'],
    features: ['microphone', 'volume', 'brightness'],
    size: [900, 640],
    border: 62,
    mount: 0,
  },
};

export const colorNames: Record<string, Record<string, string>> = {
  black: { en: 'Black', de: 'Schwarz', es: 'Negro', fr: 'Noir', it: 'Nero', ja: 'ブラック' },
  white: { en: 'White', de: 'Weiß', es: 'Blanco', fr: 'Blanc', it: 'Bianco', ja: 'ホワイト' },
  silver: { en: 'Silver', de: 'Silber', es: 'Plata', fr: 'Argent', it: 'Argento', ja: 'シルバー' },
  walnut: { en: 'Walnut', de: 'Nussbaum', es: 'Nogal', fr: 'Noyer', it: 'Noce', ja: 'ウォールナット' },
  oak: { en: 'Oak', de: 'Eiche', es: 'Roble', fr: 'Chêne', it: 'Rovere', ja: 'オーク' },
};

export const orientations = ['portrait', 'landscape'] as const;
export type BezelOrientation = (typeof orientations)[number];

/** The name of a bezel picture, under which its dimensions are listed too. */
export const bezelName = (model: string, color: string, orientation: BezelOrientation) =>
  `${model.toLowerCase()}-${color}-${orientation}`;

export function findBezel(name: string) {
  for (const [code, model] of Object.entries(frameModels)) {
    for (const color of model.colors) {
      const orientation = orientations.find(entry => bezelName(code, color, entry) === name);
      if (orientation) return { model, color, orientation };
    }
  }
  return undefined;
}

export function bezelDimensions({ size: [long, short], border }: FrameModel, orientation: BezelOrientation) {
  const [width, height] = orientation === 'landscape' ? [long, short] : [short, long];
  return { width, height, top: border, bottom: border, left: border, right: border };
}
