/*
 * Changes the playing album or the volume in the service itself while the page shows one frame,
 * and checks how much the page draws again. Three rounds run in turn, each watching another
 * element through the spy in the page. The longest frame is judged over all three rounds, the
 * redrawing for each kind of change.
 */
import { changeSettings, changeState } from '../../service/frames/frameDevice';
import { openApplication, readSpy } from './support/openApplication';
import { report } from './support/report';

// The frame on the Frames tab reports twenty changes a second over the live channel.

const PER_SECOND = 20;
const SECONDS = 10;
const LONGEST_FRAME_MS = 50;

/**
 * The first callback has no earlier time and counts 0; each later one measures the gap since the
 * one before.
 */
const watchFrames = `(() => {
  window.longestFrame = 0;
  const next = before => requestAnimationFrame(now => {
    window.longestFrame = Math.max(window.longestFrame, now - (before ?? now));
    next(now);
  });
  next();
})()`;

async function main() {
  const { page, service, close } = await openApplication({ photosEach: 4 });
  const { world } = service;
  const frame = world.frames.find(({ name }) => name === 'Living Room');
  if (!frame) throw new Error('No frame to measure with');
  // The anchors keep Album 10 out, so just two albums remain to switch between.
  frame.playlistIds = world.playlists.filter(({ name }) => /^Album [12]$/.test(name)).map(({ id }) => id);
  await page.getByTestId('tabFrames').click();
  await page.getByTestId('frameTitle').click();
  await page.getByTestId('frameRow').filter({ hasText: frame.name }).click();
  await page.getByTestId('shownSlide').waitFor();
  // The settings of all frames follow the lists by two seconds.
  await page.waitForTimeout(4000);
  await page.evaluate(watchFrames);

  async function measure(watched: string, change: (step: number) => void) {
    await page.evaluate(
      `window.pageSpy.watched = '${watched}'; window.pageSpy.draws = 0; window.longestFrame = 0`,
    );
    const start = performance.now();
    for (let step = 1; step <= PER_SECOND * SECONDS; step += 1) {
      change(step);
      // Waits for a moment counted from the start, so delays do not add up: step 3 is due at 150
      // ms, and at 130 ms it waits 20.
      await new Promise(done => setTimeout(done, start + (step * 1000) / PER_SECOND - performance.now()));
    }
    return {
      draws: await readSpy(page, 'draws'),
      longest: await page.evaluate<number>('window.longestFrame'),
    };
  }
  // Odd steps take the second album, even ones the first, so no step repeats the last.
  const playOther = (step: number) =>
    changeState(world, frame, 'slideshow', frame.playlistIds[step % 2] ?? 0);
  const playing = await measure('playingPlaylist', playOther);
  const header = await measure('framesHeader', playOther);
  const volume = await measure('frameControls', step =>
    changeSettings(world, frame, 'frame', { volume: step % 10 }),
  );
  await close();

  const pace = `${PER_SECOND} changes a second for ${SECONDS} s`;
  const longest = Math.max(playing.longest, header.longest, volume.longest);
  report(
    pace,
    `longest frame ${Math.round(longest)} ms`,
    `at most ${LONGEST_FRAME_MS}`,
    longest <= LONGEST_FRAME_MS,
  );
  // The button must have drawn, since a header at zero would also pass if no change reached the
  // page.
  report(
    'of the album that plays',
    `${header.draws} components of the header drawn again`,
    `the button that names it draws ${playing.draws}; none allowed`,
    header.draws === 0 && playing.draws > 0,
  );
  report(
    'of the volume',
    `${volume.draws} components under the frame drawn again`,
    'none allowed',
    volume.draws === 0,
  );
}

void main();
