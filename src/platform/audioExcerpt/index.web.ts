import type { PlayExcerpt } from './types';

export const playExcerpt: PlayExcerpt = ({ url, startMs, endMs, onBuffering }) => {
  // The browser itself keeps to a time range in the fragment.
  const audio = new Audio(`${url}#t=${startMs / 1000}${endMs > 0 ? `,${endMs / 1000}` : ''}`);
  const listening = new AbortController();
  const { signal } = listening;
  audio.addEventListener('waiting', () => onBuffering(true), { signal });
  for (const event of ['playing', 'pause', 'error'])
    audio.addEventListener(event, () => onBuffering(false), { signal });

  onBuffering(true);
  audio.play().catch(() => !signal.aborted && onBuffering(false));
  return () => {
    listening.abort();
    audio.pause();
    audio.removeAttribute('src');
    audio.load();
    onBuffering(false);
  };
};
