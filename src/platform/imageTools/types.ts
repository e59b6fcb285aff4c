export interface PixelSize {
  width: number;
  height: number;
}

export interface PixelArea extends PixelSize {
  x: number;
  y: number;
}

export interface RenderOptions {
  /** The whole picture unless given. */
  area?: PixelArea;
  size: PixelSize;
  format: 'jpeg' | 'png';
}

/** Both take a local file and count its pixels as the picture stands upright. */
export interface ImageTools {
  size(url: string): Promise<PixelSize>;
  /** Writes a new temporary file at full quality and resolves with its URL. */
  render(url: string, options: RenderOptions): Promise<string>;
}
