/*
 * Runs the camera from permission to the first accepted code. The camera is mounted once access is
 * allowed and the screen transition has ended; a curtain covers it until its closing animation
 * calls back. Texts from the camera go through readTvCode, and the first TV code stops scanning
 * and passes its token up. After a minute without a code scanning pauses under the idle overlay,
 * though the camera stays mounted.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsTransitionOver } from '@/components/useIsTransitionOver';
import { color } from '@/kit/theme/colorPalette';
import { CodeCamera } from '@/platform/codeCamera';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/state/notifications/toastHooks';
import { IdleOverlay } from './IdleOverlay';
import { Initializer, type InitializerHandle } from './Initializer';
import { PermissionDeniedButton } from './PermissionDeniedButton';
import { readTvCode } from './readTvCode';
import { useCameraAccess } from './useCameraAccess';

const IDLE_AFTER_MS = 60_000;

/** Reads the code on a TV and hands over its login token, once. */
export function QrScanner({ onScan }: { onScan: (token: string) => void }) {
  const toast = useToast();
  const { access, requestPermission, onCameraError } = useCameraAccess();
  const isTransitionOver = useIsTransitionOver();
  // Mounting waits for the transition too, so the camera does not start in the middle of the
  // screen's animation.
  const hasCamera = access === 'allowed' && isTransitionOver;

  const curtain = useRef<InitializerHandle>(null);
  const [isUncovered, setIsUncovered] = useState(false);
  // The changed key mounts a fresh curtain in the same render, and refs are attached before
  // effects run, so close reaches the new curtain and not the old one.
  useEffect(() => {
    if (hasCamera) curtain.current?.close(() => setIsUncovered(true));
    else setIsUncovered(false);
  }, [hasCamera]);

  const [isIdle, setIsIdle] = useState(false);
  // The minute counts from the moment access is allowed. Becoming active clears isIdle, which runs
  // this effect again and starts a full new minute.
  useEffect(() => {
    if (access !== 'allowed' || isIdle) return undefined;
    const timer = setTimeout(() => setIsIdle(true), IDLE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [access, isIdle]);

  // The camera may report again before the next render has switched it off.
  const hasAccepted = useRef(false);
  const [isAccepted, setIsAccepted] = useState(false);
  // Unreadable links get a toast and scanning goes on; texts of kind 'other' are passed over
  // silently, since any unrelated code may come into view.
  function read(text: string) {
    if (hasAccepted.current) return;
    const code = readTvCode(text);
    if (code.kind === 'invalid') toast.fail('Invalid QR');
    if (code.kind !== 'tv') return;
    hasAccepted.current = true;
    setIsAccepted(true);
    haptics.trigger('impactLight');
    onScan(code.token);
  }

  return (
    <View style={styles.area}>
      {hasCamera && (
        <CodeCamera
          scan={!isAccepted && !isIdle}
          onCode={read}
          onError={onCameraError}
          style={StyleSheet.absoluteFill}
        />
      )}
      {/* A curtain that has begun to close is replaced by a whole one when the camera goes. */}
      {!isUncovered && <Initializer key={String(hasCamera)} ref={curtain} />}
      <IdleOverlay isIdle={isIdle} onActive={() => setIsIdle(false)} />
      {access === 'refused' && <PermissionDeniedButton requestPermission={requestPermission} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, marginHorizontal: -1, overflow: 'hidden', backgroundColor: color.black },
});
