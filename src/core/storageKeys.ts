/** The storage key inside a signed URL, without the marks of its small versions. */
export function getS3keyFromUrl(url: string): string {
  const key = /\d+\/\d+_[\s\S]*(?=\?)/.exec(url)?.[0];
  return key ? key.replace('_PREVIEW', '').replace('_MICRO_THUMBNAIL', '') : url;
}

export function getS3keyFromFilename(name: string): string {
  return name.replace(/(\.[^/.]+)+$/, '');
}

/** The full-size file of a photo lies under its owner's profile. */
export function replaceS3keyProfileId(key: string, profileId: number | string): string {
  return key && profileId ? key.replace(/\d+\/\d*/g, `${profileId}/${profileId}`) : key;
}

/** The part of a storage key that all copies of an item share; the comments on it are filed under it. */
export const getMD5 = (key = '') => key.replace(/^.*[/\\].*_/s, '').replace(/\.[^.]+$/, '');
