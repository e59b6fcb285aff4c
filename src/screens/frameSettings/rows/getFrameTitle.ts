import { toTitleCase } from '@/core/formatText';
import type { FrameColorNames, FrameModelSpec } from '@/core/records/frameSpecRecords';

/** Model and colour, both in the language or, where the model has no name in it, both as the service spells them. */
export function getFrameTitle(
  color: string,
  spec: FrameModelSpec,
  colors: FrameColorNames,
  language: string,
) {
  const model = spec.locales?.[language];
  const words = model ? [model, colors[color]?.[language] ?? color] : [spec.name, color];
  return toTitleCase(words.filter(Boolean).join(' '));
}
