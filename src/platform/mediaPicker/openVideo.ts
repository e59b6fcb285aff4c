const LOAD_TIMEOUT = 10_000;

export const nextEvent = (target: EventTarget, name: string) =>
  new Promise<Event>(resolve => target.addEventListener(name, resolve, { once: true }));

/** A video element that knows its length and size; rejects when the browser cannot play the file. */
export async function openVideo(url: string): Promise<HTMLVideoElement> {
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.preload = 'auto';
  video.src = url;
  await new Promise<void>((resolve, reject) => {
    const fail = () => reject(new Error('The video cannot be played'));
    video.onloadeddata = () => resolve();
    video.onerror = fail;
    setTimeout(fail, LOAD_TIMEOUT);
  });
  // Recorded files name no length until somebody has looked for their end.
  if (video.duration === Number.POSITIVE_INFINITY) {
    video.currentTime = Number.MAX_SAFE_INTEGER;
    await nextEvent(video, 'durationchange');
    await seek(video, 0);
  }
  return video;
}

export async function seek(video: HTMLVideoElement, seconds: number) {
  if (video.currentTime === seconds) return;
  const arrived = nextEvent(video, 'seeked');
  video.currentTime = seconds;
  await arrived;
}
