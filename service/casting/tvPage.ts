/*
 * Builds the page that a TV keeps open, with its styles and script inline. The script registers
 * the TV, shows the link with its token as a code, and then polls for the programme. A new
 * `linkedAt` starts the slides and music, and an unlinked answer stops them. A 404 means that the
 * token is gone, so the page registers again and shows a fresh code. Slides follow each other on a
 * timer, and one that loads after its cast has been replaced is dropped because `current` no
 * longer matches.
 */
import { htmlPage } from '../http/htmlPage';

/**
 * Slides lie on top of each other and start transparent; the class `on` fades the new one in over
 * 1.2 seconds. The script removes the older slides 1.3 seconds after the new one is added, so a
 * longer fade needs a longer wait there, or the old picture would vanish before the new one covers
 * it.
 */
const HEAD = `<style>
body{max-width:none;height:100vh;box-sizing:border-box;background:#101719;color:#fff;display:grid;place-items:center;text-align:center;overflow:hidden}
#code{width:260px;border-radius:12px}#link{font-size:14px;opacity:.7;word-break:break-all}
#show>*{position:fixed;inset:0;width:100%;height:100%;object-fit:contain;opacity:0;transition:opacity 1.2s}#show>.on{opacity:1}
</style>`;

// The TV asks what to play every two seconds and starts over when another cast begins.
const SCRIPT = `<script type="module">
const host = '/smart-tv-host/v1';
const code = document.querySelector('#code'), start = document.querySelector('#start'), show = document.querySelector('#show');
const music = new Audio();
music.loop = true;
let token = '', current = 0, timer = 0;

async function register() {
  const response = await fetch(host + '/televisions', { method: 'POST', headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ name: new URLSearchParams(location.search).get('name') ?? '' }) });
  token = (await response.json()).token;
  const link = location.origin + '/link?token=' + token;
  code.src = '/qr-code?data=' + encodeURIComponent(link);
  document.querySelector('#link').textContent = link;
}

function stop() {
  clearInterval(timer);
  music.pause();
  show.replaceChildren();
  start.hidden = false;
  current = 0;
}

function play(programme) {
  stop();
  current = programme.linkedAt;
  start.hidden = true;
  const slides = [...programme.slides];
  if (programme.shuffle) slides.sort(() => Math.random() - 0.5);
  music.src = programme.musicUrl;
  music.play().catch(() => {});
  let index = 0;
  const next = () => {
    if (slides.length === 0) return;
    const slide = slides[index++ % slides.length];
    const medium = slide.mediaType === 'photo'
      ? Object.assign(new Image(), { alt: '' })
      : Object.assign(document.createElement('video'), { autoplay: true, loop: true, muted: programme.volume === 0 });
    medium.onload = medium.onloadeddata = () => {
      if (current !== programme.linkedAt) return;
      show.append(medium);
      requestAnimationFrame(() => medium.classList.add('on'));
      setTimeout(() => { while (show.children.length > 1) show.firstChild.remove(); }, 1300);
    };
    medium.src = slide.videoUrl ?? slide.originalUrl;
  };
  next();
  timer = setInterval(next, programme.transitionInterval * 1000);
}

setInterval(async () => {
  if (!token) return;
  const response = await fetch(host + '/programme?token=' + token).catch(() => undefined);
  if (response?.status === 404) { await register(); return stop(); }
  if (!response?.ok) return;
  const programme = await response.json();
  if (!programme.linked) { if (current) stop(); }
  else if (programme.linkedAt !== current) play(programme);
}, 2000);
await register();
</script>`;

/** The application of a TV: a code to scan, then the photos and videos of the playlist that was linked. */
export const tvPage = () =>
  htmlPage(
    'Lumora TV',
    `<div id="start"><h1>Scan this code with the Lumora app</h1><img id="code" alt="Code to scan"><p id="link"></p></div><div id="show"></div>${SCRIPT}`,
    { head: HEAD },
  );
