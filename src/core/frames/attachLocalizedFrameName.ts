import { toTitleCase } from '@/core/formatText';
import type { FrameColorNames, FrameSpecs } from '@/core/records/frameSpecRecords';

interface NamedFrame {
  model?: string;
  color?: string;
  modelName?: string;
}

/** Names a frame by model and colour in the user's language, where both are known there. */
export function attachLocalizedFrameName<Frame extends NamedFrame>(
  frame: Frame,
  frameSpecs: FrameSpecs,
  languageCode: string,
  colorSpecs: FrameColorNames,
): Frame & { modelName: string } {
  const spec = frameSpecs[frame.model ?? ''];
  const model = spec?.locales?.[languageCode];
  const hasPhoto = frame.color !== undefined && spec?.photo?.[frame.color] !== undefined;
  const colorKey = (hasPhoto ? frame.color : spec?.colors?.[0]) ?? frame.color ?? '';
  // The list of models names the colours in English.
  const color = colorSpecs[colorKey]?.[languageCode] || (languageCode === 'en' ? colorKey : '');
  return { ...frame, modelName: toTitleCase(model && color ? `${model} ${color}` : frame.modelName) };
}
