import { allowInterruptedPlay } from './allowInterruptedPlay';
import { dragWithMouse } from './browser/dragWithMouse';
import { hasSystemBars } from './browser/phoneEdges';
import { pressNearby } from './browser/pressNearby';
import { releaseAnimatedProps } from './browser/releaseAnimatedProps';
import { onlyTab } from './onlyTab';
import { pressWithSpace } from './pressWithSpace';

const PHONE = { width: 390, height: 844 };
const WIDEST_PHONE = 600;

/** In a wide window the application opens itself in a phone's size, which is what its screens are made for. */
function openInPhoneFrame() {
  const frame = document.createElement('iframe');
  frame.title = document.title;
  frame.src = location.href;
  frame.allow = 'camera; clipboard-write; fullscreen; geolocation';
  frame.style.cssText = `width:${PHONE.width}px;height:min(${PHONE.height}px,calc(100vh - 48px));border:10px solid #1c2326;border-radius:44px;box-shadow:0 24px 60px rgba(20,40,50,.25);background:#fff`;
  document.body.style.cssText =
    'margin:0;min-height:100vh;display:flex;align-items:center;justify-content:center;background:#edf2f4';
  document.body.replaceChildren(frame);
}

/** The largest packages that the first page needs; otherwise their code would run while the page is rendered. */
function runFirstCode() {
  require('react-dom/client');
  require('react-native-reanimated');
  require('@react-navigation/elements');
  require('./App');
}

/** Until everything is there, the page says that it is loading; one drawing is sooner done than two. */
async function start() {
  const isOnlyTab = onlyTab();
  // With it comes the loader of later code; the saved language already needs that.
  require('expo');
  await isOnlyTab;
  const { prepareStart }: typeof import('./prepareStart') = require('./prepareStart');
  const preparation = prepareStart();
  // The storage can answer only between two pieces of work.
  await new Promise(next => setTimeout(next));
  runFirstCode();
  await preparation;
  addEventListener('keydown', pressWithSpace);
  document.addEventListener('click', pressNearby, true);
  dragWithMouse();
  if (hasSystemBars) void import('./browser/drawSystemBars').then(({ drawSystemBars }) => drawSystemBars());
  allowInterruptedPlay();
  releaseAnimatedProps();
  require('./startApplication').startApplication();
}

const isFramed = window.self !== window.top;
if (!isFramed && window.innerWidth > WIDEST_PHONE) openInPhoneFrame();
// Loaded only here: the window around the frame must not run a second application.
else void start();
