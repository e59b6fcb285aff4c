import type { ImageProgressEventData } from 'expo-image';
import { type ComponentType, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { type ColorValueOrName, color, resolveColor } from '@/kit/theme/colorPalette';
import { useLatest } from '@/kit/useLatest';
import { selectIsConnected } from '@/state/selectors';
import { BounceIconBar } from './BounceIconBar';

export interface LoadOperations {
  onLoadStart(): void;
  onProgress(event: ImageProgressEventData): void;
  onLoad(): void;
  onError(): void;
}

interface ImageLoadOverlayProps {
  isProgress: boolean;
  isAnimatedProgress: boolean;
  BrokenComponent?: ComponentType | undefined;
  reloadImage: () => void;
  progressSize?: number | undefined;
  progressColor?: ColorValueOrName | undefined;
  ref: Ref<LoadOperations>;
}

type Phase = 'idle' | 'loading' | 'broken';

/** Long enough for a picture from the cache, which needs no spinner. */
const SPINNER_DELAY = 100;

/** Loads the picture again as soon as the connection that was missing is back. */
function ConnectionListener({ reloadImage }: { reloadImage: () => void }) {
  const isConnected = useSelector(selectIsConnected);
  const reload = useLatest(reloadImage);
  useEffect(() => (isConnected ? undefined : () => reload.current()), [isConnected]);
  return null;
}

function BrokenThumbnail() {
  return (
    <View style={[styles.area, styles.broken]}>
      <LumoraIcon name="photo-broken" color="mistBlue03" testID="PhotoBroken" />
    </View>
  );
}

/** What lies over a picture while it loads and after it failed; it re-renders without the picture. */
export function ImageLoadOverlay(props: ImageLoadOverlayProps) {
  const { isProgress, isAnimatedProgress, BrokenComponent, reloadImage, ref } = props;
  const [phase, setPhase] = useState<Phase>('idle');
  const [progress, setProgress] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useImperativeHandle(ref, () => {
    const enter = (next: Phase, delay = 0) => {
      clearTimeout(timer.current);
      if (delay) timer.current = setTimeout(() => setPhase(next), delay);
      else setPhase(next);
    };
    return {
      onLoadStart() {
        enter('idle');
        setProgress(0);
        if (isProgress) enter('loading', isAnimatedProgress ? 0 : SPINNER_DELAY);
      },
      onProgress: ({ loaded, total }) => setProgress(total > 0 ? Math.round((loaded / total) * 100) : 0),
      onLoad: () => enter('idle'),
      onError: () => enter('broken'),
    };
  }, [isProgress, isAnimatedProgress]);

  if (phase === 'broken') {
    return (
      <>
        {BrokenComponent ? (
          <View style={styles.area}>
            <BrokenComponent />
          </View>
        ) : (
          <BrokenThumbnail />
        )}
        <ConnectionListener reloadImage={reloadImage} />
      </>
    );
  }
  if (phase !== 'loading') return null;
  return (
    <View style={styles.area}>
      {isAnimatedProgress ? (
        <BounceIconBar progress={progress} />
      ) : (
        <Spinner size={props.progressSize ?? 30} color={resolveColor(props.progressColor ?? 'blue')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
  broken: { backgroundColor: color.mistBlue01 },
});
