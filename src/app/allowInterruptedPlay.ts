/**
 * A browser rejects `play()` when a pause overtakes it, and the video player drops that promise. Whoever awaits it
 * still hears the rejection, and a video that cannot be played says so with its error event.
 */
export function allowInterruptedPlay() {
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function playQuietly() {
    const started = play.call(this);
    started.catch(() => undefined);
    return started;
  };
}
