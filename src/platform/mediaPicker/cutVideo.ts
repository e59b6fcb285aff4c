import { nextEvent, openVideo, seek } from './openVideo';

type Recordable = HTMLVideoElement & { captureStream: () => MediaStream };

const mimeType = ['video/mp4', 'video/webm'].find(type => globalThis.MediaRecorder?.isTypeSupported(type));

export const canCutVideos = !!mimeType && 'captureStream' in HTMLVideoElement.prototype;

/** Plays the window and records it, which takes as long as it lasts. Undefined where a browser cannot record. */
export async function cutVideo(
  url: string,
  { startTime, endTime }: { startTime: number; endTime: number },
  signal: AbortSignal,
  onProgress: (progress: number) => void,
): Promise<Blob | undefined> {
  if (!canCutVideos) return undefined;
  const video = (await openVideo(url)) as Recordable;
  await seek(video, startTime);
  // Muted elements record without sound; nobody should hear the export either.
  video.muted = false;
  video.volume = 0;
  const recorder = new MediaRecorder(video.captureStream(), { mimeType });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const stopped = nextEvent(recorder, 'stop');
  const stop = () => {
    if (recorder.state !== 'inactive') recorder.stop();
    video.ontimeupdate = null;
    video.pause();
  };
  signal.addEventListener('abort', stop);
  video.onended = stop;
  video.ontimeupdate = () => {
    if (video.currentTime >= endTime) stop();
    else onProgress(Math.max(0, video.currentTime - startTime) / (endTime - startTime));
  };
  await video.play();
  recorder.start();
  // Time updates come four times a second; the timer ends the recording closer to its mark.
  setTimeout(stop, (endTime - startTime) * 1000);
  await stopped;
  return new Blob(parts, { type: mimeType });
}
