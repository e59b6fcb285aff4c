import { randomUUID } from 'node:crypto';
import sharp, { type Sharp } from 'sharp';
import { pathOf, toScript } from './device';
import { Directory, File, Paths } from './fileSystem';

export const SaveFormat = { JPEG: 'jpeg', PNG: 'png' };
export const FlipType = { Horizontal: 'horizontal', Vertical: 'vertical' };

/** Decoded pictures lie in native memory until they are released; the script's collector does not feel their weight. */
export const bitmaps = { held: new Set<object>(), mostAtOnce: 0 };

function hold(holder: object) {
  bitmaps.held.add(holder);
  bitmaps.mostAtOnce = Math.max(bitmaps.mostAtOnce, bitmaps.held.size);
}

class ImageRef {
  constructor(
    readonly content: Buffer,
    readonly width: number,
    readonly height: number,
  ) {
    hold(this);
  }

  async saveAsync({ compress = 1, format = 'jpeg' }: { compress?: number; format?: 'jpeg' | 'png' } = {}) {
    if (!bitmaps.held.has(this)) throw new Error('The picture was released');
    const folder = new Directory(Paths.cache, 'ImageManipulator');
    folder.create({ intermediates: true, idempotent: true });
    const { uri } = new File(folder, `${randomUUID()}.${format === 'png' ? 'png' : 'jpg'}`);
    const quality = Math.round(compress * 100);
    await toScript(sharp(this.content).toFormat(format, { quality }).toFile(pathOf(uri)));
    return { uri, width: this.width, height: this.height };
  }

  release() {
    bitmaps.held.delete(this);
  }
}

class Context {
  private readonly steps: ((picture: Sharp) => Sharp)[] = [];

  constructor(private readonly source: string | ImageRef) {
    hold(this);
  }

  resize = ({ width, height }: { width?: number; height?: number }) =>
    this.add(picture => picture.resize(width, height, { fit: 'fill' }));
  rotate = (degrees: number) => this.add(picture => picture.rotate(degrees));
  flip = (way: string) =>
    this.add(picture => (way === FlipType.Horizontal ? picture.flop() : picture.flip()));
  crop = ({ originX, originY, ...size }: Record<'originX' | 'originY' | 'width' | 'height', number>) =>
    this.add(picture => picture.extract({ left: originX, top: originY, ...size }));

  renderAsync = () => toScript(this.render());

  private async render() {
    const { source } = this;
    let content =
      typeof source === 'string' ? await sharp(pathOf(source)).rotate().toBuffer() : source.content;
    for (const step of this.steps) content = await step(sharp(content)).toBuffer();
    const { width, height } = await sharp(content).metadata();
    return new ImageRef(content, width, height);
  }

  release() {
    bitmaps.held.delete(this);
  }

  private add(step: (picture: Sharp) => Sharp) {
    this.steps.push(step);
    return this;
  }
}

export const ImageManipulator = { manipulate: (source: string | ImageRef) => new Context(source) };
