import type { ImageSource } from 'expo-image';
import { pictureCacheKey } from '@/core/signedUrl';
import { CachedPicture } from './CachedPicture';
import { useSteadyUrl } from './steadyUrl';
import type { CachedPictureProps } from './types';

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

export interface PictureSource extends ImageSource {
  /** What the picture is known by in the cache; without it, its URL less the signature. */
  cacheKey?: string;
}

export interface PictureViewProps extends Omit<CachedPictureProps, 'source' | 'placeholder' | 'contentFit'> {
  source?: PictureSource | number | null | undefined;
  /** A smaller version to show until the picture is there. */
  placeholder?: PictureSource | undefined;
  resizeMode?: ResizeMode | undefined;
}

const contentFit = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'none' } as const;

function withCacheKey(source: PictureSource): PictureSource {
  return source.uri ? { ...source, cacheKey: source.cacheKey ?? pictureCacheKey(source.uri) } : source;
}

/** A picture that stays when its URL is signed anew, and leaves at once when its cell gets another. */
export function PictureView(props: PictureViewProps) {
  const { source, placeholder, resizeMode = 'cover', onLoad, onError, ...rest } = props;
  const remote = typeof source === 'object' && source ? source : undefined;
  const { url, cacheKey, onLoaded, onFailed } = useSteadyUrl(remote?.uri, remote?.cacheKey);
  return (
    <CachedPicture
      {...rest}
      source={remote ? { ...remote, uri: url, cacheKey } : source}
      recyclingKey={cacheKey && pictureCacheKey(cacheKey)}
      placeholder={placeholder && withCacheKey(placeholder)}
      placeholderContentFit={contentFit[resizeMode]}
      contentFit={contentFit[resizeMode]}
      onLoad={event => {
        onLoaded();
        onLoad?.(event);
      }}
      onError={event => {
        if (!onFailed()) onError?.(event);
      }}
    />
  );
}
