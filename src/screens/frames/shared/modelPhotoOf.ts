import type { FrameSpecs } from '@/core/records/frameSpecRecords';

/** The product photo of a frame's model in its colour, else in the model's first. */
export function modelPhotoOf(
  { model = '', color = '' }: { model?: string; color?: string },
  specs: FrameSpecs,
) {
  const spec = specs[model];
  return spec?.photo?.[color] ?? spec?.photo?.[spec.colors?.[0] ?? ''];
}
