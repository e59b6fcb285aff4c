import { decodeText } from '@/core/decodeText';

export interface SavableItem {
  videoUrl?: string | undefined;
  originalUrl?: string | undefined;
  previewUrl?: string | undefined;
  filename?: string | undefined;
  category?: string | undefined;
  mediaType?: string | undefined;
  uniqueHtmlId?: string | undefined;
}

export type MediaKind = 'photo' | 'video';

export interface FileToSave {
  url: string;
  kind: MediaKind;
  fileName: string;
}

function nameOf({ filename, category, originalUrl = '', mediaType, uniqueHtmlId = '' }: SavableItem): string {
  if (filename) return decodeText(filename);
  if (category !== 'zyr') return `${uniqueHtmlId.split(/[-:]+/).at(-3) ?? ''}.jpg`;
  // A signature may hold slashes of its own.
  const name = originalUrl.replace(/\?.*/s, '').split('/').at(-1) ?? '';
  return mediaType === 'video' ? `${name.split(/[_.]+/).at(-2) ?? ''}.mp4` : name;
}

/** The best version of an item, and what to call it. */
export const fileToSave = (item: SavableItem): FileToSave => ({
  url: item.videoUrl || item.originalUrl || item.previewUrl || '',
  kind: item.videoUrl ? 'video' : 'photo',
  fileName: nameOf(item),
});

/**
 * A name from outside that stays in its folder. The path is a URL on phones, where "%", "?" and "#" have a meaning,
 * and the photo library tells a file's kind by its extension.
 */
export function safeFileName(name: string, kind: MediaKind): string {
  const plain = (name.split(/[/\\]/).at(-1) ?? '').replace(/\p{Cc}/gu, '').replace(/[%?#]/g, '_');
  const extension = /\.\w{2,5}$/.exec(plain)?.[0];
  const stem = plain.slice(0, plain.length - (extension?.length ?? 0)).replace(/^[.\s]+/, '');
  return (stem || 'default') + (extension ?? (kind === 'video' ? '.mp4' : '.jpg'));
}
