import { type BezelOrientation, bezelDimensions, type FrameModel } from './frameModels';

interface Material {
  tone: string;
  /** Drawn along each board, from the coarsest to the finest. */
  textures: Texture[];
  /** How much light the edges and the face throw back, from 0 to 1. */
  gloss: number;
}

interface Texture {
  /** Along the board and across it. */
  frequency: [number, number];
  color: string;
  /** The opacity for each level of the noise; several peaks turn it into growth rings. */
  levels: string;
}

const wood = (tone: string, dark: string, light: string): Material => ({
  tone,
  gloss: 0.3,
  textures: [
    { frequency: [0.0016, 0.022], color: light, levels: '0 0 0.1 0.55 0.8' },
    {
      frequency: [0.0013, 0.03],
      color: dark,
      levels: '0 0 0 0.1 0.55 0.05 0.2 0.65 0.05 0.3 0.6 0.1 0.4 0 0',
    },
    { frequency: [0.02, 0.55], color: dark, levels: '0 0 0.05 0.45 0.8' },
  ],
});

const brushedMetal = (tone: string, streaks: number): Material => ({
  tone,
  gloss: 0.8,
  textures: [
    {
      frequency: [0.0022, 0.002],
      color: '#fff',
      levels: `0 0 ${streaks / 3} ${streaks * 1.6} ${streaks * 2}`,
    },
    { frequency: [0.004, 0.7], color: '#fff', levels: `0 0 ${streaks / 4} ${streaks} ${streaks * 2}` },
    { frequency: [0.003, 0.45], color: '#000', levels: `0 0 ${streaks / 4} ${streaks} ${streaks * 2}` },
  ],
});

const lacquer: Material = { tone: '#f3f4f4', gloss: 1, textures: [] };

const materials: Partial<Record<string, Material>> = {
  black: brushedMetal('#1f2226', 0.13),
  silver: brushedMetal('#b9bec4', 0.24),
  white: lacquer,
  walnut: wood('#68432a', '#2c190d', '#96673f'),
  oak: wood('#c69c68', '#84592f', '#e4c494'),
};

/** The light comes from the upper left: how much darker the top, right, bottom and left side are. */
const SHADES = [0, 0.09, 0.14, 0.04];
/** A mount's cut edge faces inwards, so the light reaches the lower and the right one. */
const CUT_TONES = ['#cfc9bb', '#fbfaf6', '#ffffff', '#ddd8cc'];
const CUT = 7;

/** Each side is drawn lying along the top edge, with its mitres, and then turned into place. */
function eachSide(width: number, height: number, draw: (length: number, side: number) => string) {
  const corners = [`0 0`, `${width} 0`, `${width} ${height}`, `0 ${height}`];
  return corners
    .map(
      (corner, side) =>
        `<g transform="translate(${corner}) rotate(${side * 90})">${draw(side % 2 ? height : width, side)}</g>`,
    )
    .join('');
}

const strip = (length: number, from: number, to: number) =>
  `M${from} ${from}H${length - from}L${length - to} ${to}H${to}Z`;

function board({ tone, textures, gloss }: Material, rail: number, length: number, side: number) {
  const shape = strip(length, 0, rail);
  const figure = textures.map(({ frequency, color, levels }, layer) => {
    const id = `figure${side}-${layer}`;
    return `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency="${frequency.join(' ')}" numOctaves="2" seed="${3 + side * 7 + layer}"/>
<feComponentTransfer result="noise"><feFuncA type="table" tableValues="${levels}"/></feComponentTransfer>
<feFlood flood-color="${color}"/><feComposite in2="noise" operator="in"/></filter>
<rect width="${length}" height="${rail}" filter="url(#${id})"/>`;
  });
  const isLit = side === 0 || side === 3;
  const edge = (from: number, to: number, facesLight: boolean) =>
    `<path d="${strip(length, from, to)}" fill="${facesLight ? '#fff' : '#000'}" opacity="${facesLight ? 0.12 + gloss * 0.28 : 0.2}"/>`;
  return `<clipPath id="board${side}"><path d="${shape}"/></clipPath><g clip-path="url(#board${side})">
<path d="${shape}" fill="${tone}"/>${figure.join('')}
<path d="${shape}" fill="url(#profile)"/><path d="${shape}" opacity="${SHADES[side]}"/>
${edge(2, 7, isLit)}${edge(rail - 6, rail, !isLit)}<path d="${strip(length, 0, 2)}" opacity="0.22"/></g>
<path d="M0 0L${rail} ${rail}" stroke="#000" stroke-opacity="0.22" stroke-width="1.5"/>`;
}

/** The shadow that whatever lies outside of `inset` throws inwards. */
const innerShadow = (length: number, side: number, inset: number, depth: number) =>
  `<path d="${strip(length, inset, inset + depth)}" fill="url(#shadow)" opacity="${[1, 0.45, 0.3, 0.75][side]}"/>`;

/** The border of a frame. Where its screen is there is only the glass. */
export function bezelSvg(model: FrameModel, color: string, orientation: BezelOrientation) {
  const { width, height } = bezelDimensions(model, orientation);
  const { border, mount } = model;
  const material = materials[color] ?? lacquer;
  const rail = Math.round(border * (1 - mount));
  const around = (draw: (length: number, side: number) => string) => eachSide(width, height, draw);
  // One piece beneath the four sides, so that no light falls through their joints.
  const ring = (inset: number, fill: string) =>
    `<rect x="${inset / 2}" y="${inset / 2}" width="${width - inset}" height="${height - inset}" fill="none" stroke="${fill}" stroke-width="${inset}"/>`;
  const paper = around(
    (length, side) =>
      `<path d="${strip(length, border - CUT, border)}" fill="${CUT_TONES[side]}"/>${innerShadow(length, side, rail, 22)}`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs>
<linearGradient id="profile" x2="0" y2="1"><stop stop-color="#fff" stop-opacity="0.1"/><stop offset="0.4" stop-color="#fff" stop-opacity="0"/><stop offset="0.6" stop-opacity="0"/><stop offset="1" stop-opacity="0.07"/></linearGradient>
<linearGradient id="shadow" x2="0" y2="1"><stop stop-opacity="0.34"/><stop offset="0.4" stop-opacity="0.1"/><stop offset="1" stop-opacity="0"/></linearGradient>
<linearGradient id="glass" x2="0.6" y2="1"><stop stop-color="#fff" stop-opacity="0.14"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
<clipPath id="outline"><rect width="${width}" height="${height}" rx="7"/></clipPath></defs><g clip-path="url(#outline)">
<path d="M0 0H${width * 0.62}L${width * 0.24} ${height}H0Z" fill="url(#glass)"/>
${around((length, side) => innerShadow(length, side, border, 14))}
${mount ? ring(border, '#f5f2ea') + paper : ''}${ring(rail, material.tone)}
${around((length, side) => board(material, rail, length, side))}</g></svg>`;
}
