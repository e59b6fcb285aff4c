// @ts-check
import { call, element, make } from './controls.js';

const [WIDTH, HEIGHT, CODE_SIZE] = [480, 640, 300];
const PAINT_MS = 100;
const LOOK_MS = 1000;

/** A camera picture with the code of the TV that was opened last and plays nothing yet. */
function filmTelevision() {
  const canvas = make('canvas', { width: WIDTH, height: HEIGHT });
  const brush = canvas.getContext('2d');
  const stream = canvas.captureStream();
  const code = new Image();

  async function look() {
    /** @type {{ isCasting: boolean, link: string }[]} */
    const televisions = await call('/desk/televisions');
    const waiting = televisions.filter(({ isCasting }) => !isCasting).at(-1);
    const url = waiting ? `/qr-code?data=${encodeURIComponent(waiting.link)}` : '';
    if (code.getAttribute('src') !== url) code.src = url;
  }

  function paint() {
    if (!stream.active) for (const timer of timers) clearInterval(timer);
    if (!brush) return;
    brush.fillStyle = '#101719';
    brush.fillRect(0, 0, WIDTH, HEIGHT);
    if (code.complete && code.naturalWidth > 0)
      brush.drawImage(code, (WIDTH - CODE_SIZE) / 2, (HEIGHT - CODE_SIZE) / 2, CODE_SIZE, CODE_SIZE);
  }

  const timers = [setInterval(paint, PAINT_MS), setInterval(look, LOOK_MS)];
  look();
  return stream;
}

/**
 * Nobody can hold a browser up to its own second tab, so the desk stands in for the phone's camera.
 *
 * @param {HTMLIFrameElement} phone
 */
export function lendCamera(phone) {
  phone.addEventListener('load', () => {
    const devices = phone.contentWindow?.navigator.mediaDevices;
    if (!devices) return;
    const ownCamera = devices.getUserMedia.bind(devices);
    devices.getUserMedia = async wanted =>
      wanted?.video && element('sees-tv', HTMLInputElement).checked ? filmTelevision() : ownCamera(wanted);
  });
}
