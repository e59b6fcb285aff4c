import { FRAME_ORIENTATION } from '@/core/frames/frameConstants';
import type { BezelDimensions, FrameSpecs } from '@/core/records/frameSpecRecords';

export interface BezelGeometry {
  frameWidth: number;
  frameHeight: number;
  frameScreenWidth: number;
  frameScreenHeight: number;
  paddingTop: number;
  paddingBottom: number;
  paddingLeft: number;
  paddingRight: number;
}

export const sideUp = (orientation: number | undefined) =>
  orientation === FRAME_ORIENTATION.LANDSCAPE ? 'landscape' : 'portrait';

/** For a frame whose own bezel is not known. */
export const fallbackBezel = {
  landscape: { width: 1508, height: 1051, top: 142, bottom: 142, left: 146, right: 144 },
  portrait: { width: 963, height: 1382, top: 132, bottom: 138, left: 132, right: 132 },
} satisfies Record<string, BezelDimensions>;

/** The URL of the bezel image; a colour that the model does not come in takes the model's first. */
export function getBezel(model: string, color: string, orientation: number, specs: FrameSpecs) {
  const { bezel, colors } = specs[model] ?? {};
  const images = bezel?.[color] ?? bezel?.[colors?.[0] ?? ''];
  return images?.[sideUp(orientation)];
}

/** The service lists the dimensions of a bezel under the name of its image file. */
export const bezelNameOf = (url: string) => url.slice(url.lastIndexOf('/') + 1).split('.')[0] ?? '';

interface BezelLayout {
  bezelDimensions: BezelDimensions | undefined;
  orientation: number;
  /** The length of the frame's long side. */
  frameMaxSize?: number;
  /** How far the screen reaches under the bezel, so that no gap shows at its inner edge. */
  bezelAllowance?: number;
}

export function getFrameScreenDimension(layout: BezelLayout): BezelGeometry {
  const { bezelDimensions, orientation, frameMaxSize = 0, bezelAllowance = 0 } = layout;
  const { width = 1, height = 1, top = 0, bottom = 0, left = 0, right = 0 } = bezelDimensions ?? {};
  const scale = frameMaxSize / (sideUp(orientation) === 'landscape' ? width : height);
  const inset = (border: number) => border * scale - bezelAllowance;
  const frameWidth = width * scale;
  const frameHeight = height * scale;
  return {
    frameWidth,
    frameHeight,
    frameScreenWidth: frameWidth - inset(left) - inset(right),
    frameScreenHeight: frameHeight - inset(top) - inset(bottom),
    paddingTop: inset(top),
    paddingBottom: inset(bottom),
    paddingLeft: inset(left),
    paddingRight: inset(right),
  };
}
