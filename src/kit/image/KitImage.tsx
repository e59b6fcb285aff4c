import type { Image, ImageSource } from 'expo-image';
import { deepEqual } from 'fast-equals';
import { useEffect, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/kit/display/Spinner';
import { markViewAsSensitive } from '@/kit/functionsService';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useLatest } from '@/kit/useLatest';
import { PictureView, type PictureViewProps } from './PictureView';

export interface KitImageProps extends Omit<PictureViewProps, 'source' | 'style' | 'ref'> {
  source?: ImageSource | number | null;
  style?: StyleProp<ImageStyle>;
  transform?: ImageStyle['transform'];
  withProgress?: boolean;
  ref?: (view: Image | null) => void;
  /** Called when the service answers that this picture may not be seen. */
  onImageForbiddenFetch?: (response: Response) => void;
}

const maxRetries = 5;
const progressThreshold = 100;

const urlOf = (source: KitImageProps['source']) =>
  typeof source === 'object' && source !== null ? source.uri : undefined;

/** Loads again a few times with growing pauses; "broken" is final until another picture is asked for. */
function useRetries(source: KitImageProps['source'], onForbidden?: (response: Response) => void) {
  const [attempt, setAttempt] = useState({ source, failures: 0, waiting: false });
  const current = deepEqual(attempt.source, source) ? attempt : { source, failures: 0, waiting: false };
  if (current !== attempt) setAttempt(current);
  const latest = useLatest(current);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pause.current), []);

  async function onError() {
    const uri = urlOf(source);
    if (!uri) return;
    // Without a response there is no network: the picture stays as it is.
    const response = await fetch(uri, { method: 'HEAD' }).catch(() => undefined);
    if (!response) return;
    if (latest.current === current) {
      const failures = response.status === 403 ? maxRetries + 1 : current.failures + 1;
      setAttempt({ source: current.source, failures, waiting: true });
      if (failures <= maxRetries) {
        pause.current = setTimeout(
          () => setAttempt(now => (now.source === current.source ? { ...now, waiting: false } : now)),
          failures * 100,
        );
      }
    }
    if (response.status === 403) onForbidden?.(response);
  }
  return { waiting: current.waiting, broken: current.failures > maxRetries, onError };
}

/** A cached picture that looks after its own failures. */
export function KitImage(props: KitImageProps) {
  const { source, style, transform, withProgress, ref, onImageForbiddenFetch, ...rest } = props;
  const { waiting, broken, onError } = useRetries(source, onImageForbiddenFetch);
  const [loading, setLoading] = useState(false);
  const delay = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(delay.current), []);

  if (broken) {
    return (
      <View style={[style as StyleProp<ViewStyle>, styles.broken]}>
        <LumoraIcon name="photo-broken" testID="PhotoBroken" color="mistBlue03" size={24} />
      </View>
    );
  }
  if (waiting) return <View style={style as StyleProp<ViewStyle>} />;

  const image = (
    <PictureView
      {...rest}
      ref={view => {
        markViewAsSensitive(view);
        ref?.(view);
      }}
      source={source}
      style={[withProgress ? StyleSheet.absoluteFill : style, transform && { transform }]}
      onLoadStart={() => {
        rest.onLoadStart?.();
        if (withProgress) delay.current = setTimeout(() => setLoading(true), progressThreshold);
      }}
      onLoadEnd={() => {
        rest.onLoadEnd?.();
        clearTimeout(delay.current);
        setLoading(false);
      }}
      onError={event => {
        rest.onError?.(event);
        void onError();
      }}
    />
  );
  if (!withProgress) return image;
  return (
    <View style={style as StyleProp<ViewStyle>}>
      {image}
      {loading && <Spinner size="small" color={color.mistBlue04} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  broken: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
});
