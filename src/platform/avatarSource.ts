import { config } from './appConfig';

/**
 * The picture of a person, or drawn initials for somebody without one. The URL of a picture stays the
 * same when the picture changes, so the time is added unless `previousUri` shows that the URL is new.
 * @public
 */
export function getSourceAvatar(uri?: string | null, previousUri = '', separator = '?', name = '') {
  if (!uri) {
    if (!name) return undefined;
    const query = `background=dfe7eb&color=466a77&name=${encodeURIComponent(name)}`;
    return { uri: `${config.urls.initialsAvatar}?${query}` };
  }
  const isKnown = previousUri === '' || previousUri === uri;
  return {
    uri: isKnown ? `${uri}${separator}time=${Date.now()}` : uri,
    headers: { Pragma: 'no-cache' },
  };
}

/** Drawn initials stand for "no picture": the application writes them itself, in its own letters. */
export function isInitialsPicture(uri: string): boolean {
  const { initialsAvatar } = config.urls;
  return initialsAvatar !== '' && uri.includes(initialsAvatar);
}
