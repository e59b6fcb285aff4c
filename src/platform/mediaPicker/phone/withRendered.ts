import { ImageManipulator, type ImageManipulatorContext, type ImageRef } from 'expo-image-manipulator';

/** Decoded pictures lie in native memory, whose weight the collector does not feel: each is released by hand. */
export async function withRendered<Result>(
  source: string | ImageRef,
  edit: ((context: ImageManipulatorContext) => void) | undefined,
  use: (picture: ImageRef) => Promise<Result>,
): Promise<Result> {
  const context = ImageManipulator.manipulate(source);
  edit?.(context);
  const picture = await context.renderAsync().finally(() => context.release());
  return use(picture).finally(() => picture.release());
}
