/**
 * Makes the icon font from the drawings in src/assets/icons: `npx tsx scripts/buildIconFont.ts`.
 * A font knows only filled shapes, so strokes are turned into their outlines first.
 */
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import initPathKit, { type PathKit, type SkPath } from 'pathkit-wasm/bin/pathkit.js';
import svgtofont from 'svgtofont';
import { type GlyphName, iconGlyphMap } from '../src/kit/icons/iconGlyphMap';
import { windContours } from './windContours';

const root = join(__dirname, '..');
const fontName = 'LumoraIcons';

type Attributes = Record<string, string>;

const readAttributes = (tag: string): Attributes =>
  Object.fromEntries(
    [...tag.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name = '', value = '']) => [name, value]),
  );

/** Rectangles and circles as path data; the drawings use no other basic shapes. */
function pathData(element: string, shape: Attributes): string {
  const number = (name: string) => Number(shape[name] ?? 0);
  if (element === 'path') return shape.d ?? '';
  if (element === 'circle') {
    const [cx, cy, r] = [number('cx'), number('cy'), number('r')];
    return `M${cx - r} ${cy}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;
  }
  const [x, y, width, height, r] = [
    number('x'),
    number('y'),
    number('width'),
    number('height'),
    number('rx'),
  ];
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return [
    `M${x + r} ${y}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}${corner(-r, r)}`,
    `h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}z`,
  ].join('');
}

/** The area that one element paints: its fill and its stroke together. */
function paintedArea(kit: PathKit, element: string, style: Attributes): SkPath {
  const shape = kit.FromSVGString(pathData(element, style));
  const area = kit.NewPath();
  if (style.fill !== 'none') {
    const inside = shape.copy();
    inside.setFillType(style['fill-rule'] === 'evenodd' ? kit.FillType.EVENODD : kit.FillType.WINDING);
    area.op(inside, kit.PathOp.UNION);
  }
  if (style.stroke && style.stroke !== 'none') {
    const width = Number(style['stroke-width']);
    shape.stroke({ width, join: kit.StrokeJoin.ROUND, cap: kit.StrokeCap.ROUND, miter_limit: 4 });
    area.op(shape, kit.PathOp.UNION);
  }
  return area;
}

function outline(kit: PathKit, svg: string): string {
  const [head = '', ...elements] = [...svg.matchAll(/<(?:svg|path|circle|rect)[^>]*>/g)].map(([tag]) => tag);
  const inherited = readAttributes(head);
  const glyph = kit.NewPath();
  for (const tag of elements) {
    const element = /<(\w+)/.exec(tag)?.[1] ?? '';
    const own = readAttributes(tag);
    // Only the look is inherited; the picture's own size is not the shape's.
    const { width, height, ...look } = inherited;
    glyph.op(paintedArea(kit, element, { ...look, ...own }), kit.PathOp.UNION);
  }
  glyph.simplify();
  return windContours(glyph.toSVGString());
}

async function build() {
  const wasmFile = createRequire(__filename).resolve('pathkit-wasm/bin/pathkit.wasm');
  const kit = await initPathKit({ wasmBinary: readFileSync(wasmFile) });
  const work = mkdtempSync(join(tmpdir(), 'icons-'));
  const drawings = join(work, 'drawings');
  mkdirSync(drawings);
  for (const name of Object.keys(iconGlyphMap)) {
    const svg = readFileSync(join(root, 'src/assets/icons', `${name}.svg`), 'utf8');
    // A hundred times the size, because the font rounds coordinates to whole units.
    const path = `<path transform="scale(100)" d="${outline(kit, svg)}"/>`;
    writeFileSync(
      join(drawings, `${name}.svg`),
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2400 2400">${path}</svg>`,
    );
  }
  await svgtofont({
    src: drawings,
    dist: join(work, 'font'),
    fontName,
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'woff2', 'svg', 'symbol.svg'],
    svgicons2svgfont: { fontHeight: 2400, descent: 300, normalize: false },
    svg2ttf: { ts: 0 },
    getIconUnicode: name => [String.fromCodePoint(iconGlyphMap[name as GlyphName]), 0],
  });
  copyFileSync(join(work, 'font', `${fontName}.ttf`), join(root, 'src/assets/fonts', `${fontName}.ttf`));
  rmSync(work, { recursive: true });
}

void build();
