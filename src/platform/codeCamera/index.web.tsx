import jsQR from 'jsqr';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { CodeCamera as CodeCameraType } from './types';

const READ_EVERY_MS = 250;
/** Enough for a code across the room, and quick to decode. */
const LONGEST_SIDE = 800;
const cover = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

function readCode(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context || video.readyState < video.HAVE_CURRENT_DATA || !video.videoWidth) return undefined;
  const scale = Math.min(1, LONGEST_SIDE / Math.max(video.videoWidth, video.videoHeight));
  canvas.width = video.videoWidth * scale;
  canvas.height = video.videoHeight * scale;
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  const { data, width, height } = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, width, height)?.data;
}

function switchOff(stream: MediaStream | undefined) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}

// The browser half of expo-camera fetches its decoder from an outside host; this one is in the bundle.
export const CodeCamera: CodeCameraType = ({ scan, onCode, onError, style }) => {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCode);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isShown = true;
    async function switchOn() {
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (isShown && video.current) video.current.srcObject = stream;
      else switchOff(stream);
    }
    switchOn().catch(() => isShown && fail());
    return () => {
      isShown = false;
      switchOff(stream);
    };
  }, []);

  useEffect(() => {
    if (!scan) return undefined;
    const canvas = document.createElement('canvas');
    const timer = setInterval(() => {
      const text = video.current && readCode(video.current, canvas);
      if (text) report(text);
    }, READ_EVERY_MS);
    return () => clearInterval(timer);
  }, [scan]);

  return (
    <View testID="codeCamera" aria-hidden style={style}>
      <video ref={video} autoPlay muted playsInline style={cover} />
    </View>
  );
};
