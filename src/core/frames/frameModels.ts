import type { FrameModelSpec, FrameSpecs } from '@/core/records/frameSpecRecords';

const FALLBACK_MODEL = 'K09C-01';

/** Models of the line K15R are described under K15T; a model that is not described counts as a K09C. */
export function frameSpecOf(specs: FrameSpecs, model: string | undefined): FrameModelSpec | undefined {
  const code = model ?? '';
  const [, suffix] = code.split('-');
  const key = code.startsWith('K15R') && suffix !== undefined ? `K15T-${suffix}` : code;
  return specs[key] ?? specs[FALLBACK_MODEL];
}

/** True when the current version is the lower one; segments that are no numbers are passed over. */
export function checkSoftwareVersion(current: string | undefined, minimum: string | undefined): boolean {
  if (!current || !minimum) return false;
  const needed = minimum.split('.').map(segment => Number.parseInt(segment, 10));
  for (const [index, segment] of current.split('.').entries()) {
    const own = Number.parseInt(segment, 10);
    const least = needed[index] ?? Number.NaN;
    if (own < least) return true;
    if (own > least) return false;
  }
  return false;
}
