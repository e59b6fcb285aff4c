import { type CSSProperties, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CachedPictureProps } from './types';

const extras = [
  'placeholder',
  'transition',
  'tintColor',
  'blurRadius',
  'contentPosition',
  'onDisplay',
  'onLoadEnd',
  'ref',
] as const;

/** Whether a bare <img> can do all that is asked for. */
export const isPlain = (props: CachedPictureProps) => extras.every(name => !props[name]);

interface PlainPictureProps extends Omit<CachedPictureProps, 'source'> {
  uri: string | undefined;
}

/**
 * A picture in one render. The image view adds its <img> only in an effect and renders twice more until it has
 * loaded, which a grid multiplies.
 */
export function PlainPicture(props: PlainPictureProps) {
  const {
    uri,
    recyclingKey,
    contentFit = 'cover',
    accessibilityLabel = '',
    priority,
    onLoad,
    onError,
  } = props;
  const [failed, setFailed] = useState<string>();
  return (
    <View testID={props.testID} style={[styles.box, props.style]}>
      {!!uri && uri !== failed && (
        <img
          key={recyclingKey}
          src={uri}
          alt={accessibilityLabel}
          draggable={false}
          fetchPriority={priority === 'low' || priority === 'high' ? priority : undefined}
          style={{ ...fill, objectFit: contentFit }}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({ cacheType: 'none', source: { url: uri, width, height, mediaType: null } })
          }
          onError={() => {
            setFailed(uri);
            onError?.({ error: 'The picture could not be loaded' });
          }}
        />
      )}
    </View>
  );
}

const fill: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
