/**
 * Builds the settings of a video editor: its tools, its filter categories and its crop ratios.
 * Filters are listed by short names that get their prefixes in two steps, `duotone_` or `lut_`
 * first and `imgly_` in `category`. The media type and the platform affect nothing but the ratios.
 */
export interface CropRatio {
  width: number;
  height: number;
  name?: string;
  toggleable?: boolean;
}

const tools = [
  'Transform',
  'Filter',
  'Adjustment',
  'Focus',
  'Sticker',
  'Text',
  'Text Design',
  'Overlay',
  'Frame',
  'Brush',
];

/**
 * Kept as literals so that `Duotone` is the union of exactly these names; a new entry extends the
 * type and the filter category together.
 */
export const duotones = ['desert', 'peach', 'clash', 'plum', 'breezy', 'deepblue', 'frog', 'sunset'] as const;
export type Duotone = (typeof duotones)[number];

/** An editor would offer these by itself unless it is told that they are off. */
const categoriesTurnedOff = {
  bw: 'ad1920 bw x400 litho sepiahigh plate sin',
  vintage: 'blues front texas celsius cool',
  smooth: 'chest winter kdynamic fall lenin pola669',
  cold: 'elder orchid bleached bleachedblue breeze blueshadows',
  warm: 'sunset eighties evening k2 nogreen',
  legacy:
    'ancient cottoncandy classic colorful creamy fixie food fridge glam gobblin highcontrast highcarb k1 k6 keen lomo lomo100 lucid mellow neat pale pitched polasx pro400 quozi settled seventies soft steel summer tender twilight',
};

/**
 * The name "duotone" with the item "duotone_desert" gives "imgly_filter_category_duotone" holding
 * "imgly_duotone_desert".
 */
const category = (name: string, enable: boolean, items: string[]) => ({
  identifier: `imgly_filter_category_${name}`,
  enable,
  items: items.map(item => ({ identifier: `imgly_${item}` })),
});

/**
 * Both orientations are entries of their own, with toggling off: 16 and 9 give 16:9 and 9:16.
 */
const bothWays = (width: number, height: number): CropRatio[] => [
  { width, height, toggleable: false },
  { width: height, height: width, toggleable: false },
];

/**
 * Videos outside iOS go without the 16:10 pair, which leaves them five entries instead of seven.
 */
export const cropRatios = (mediaType: 'image' | 'video', isIOS: boolean): CropRatio[] => [
  { width: 1, height: 1, name: 'Square' },
  ...(isIOS || mediaType === 'image' ? bothWays(16, 10) : []),
  ...bothWays(16, 9),
  ...bothWays(4, 3),
];

/** What the phones' video editor may offer. The photo editor shares the filters and ratios, but has tools of its own. */
export const editorConfiguration = (mediaType: 'image' | 'video', isIOS: boolean) => ({
  parentTools: tools.map(name => ({ name, enable: true })),
  filter: {
    categories: [
      category(
        'duotone',
        true,
        duotones.map(name => `duotone_${name}`),
      ),
      ...Object.entries(categoriesTurnedOff).map(([name, tables]) =>
        category(
          name,
          false,
          tables.split(' ').map(table => `lut_${table}`),
        ),
      ),
    ],
  },
  transform: { showResetButton: true, allowFreeCrop: true, items: cropRatios(mediaType, isIOS) },
});

/**
 * Derived from the builder, so it follows each change to the object made there.
 */
export type EditorConfiguration = ReturnType<typeof editorConfiguration>;
