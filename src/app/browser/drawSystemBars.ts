/*
 * Builds one fixed layer that imitates the edges of a phone. Markup and styles are put together
 * once on load, in sizes that depend on the platform; the exported call adds them to the body and
 * starts a clock that renews itself. The layer takes no pointer events, so clicks reach the
 * application beneath. Each further call would add another layer and another clock.
 */
import { isIOS } from '@/platform/os';
import { phoneInsets } from './phoneEdges';

const MINUTE_MS = 60_000;

const symbols = `
  <svg width="66" height="13" viewBox="0 0 66 13" fill="currentColor">
    <path d="M0 8h3v4H0zM4.5 6h3v6h-3zM9 3.5h3V12H9zM13.5 1h3v11h-3z" />
    <path d="M29 12l-7.5-8a11 11 0 0 1 15 0z" />
    <rect x="42" y="1" width="21" height="11" rx="3.5" fill="none" stroke="currentColor" opacity=".5" />
    <rect x="44" y="3" width="14" height="7" rx="1.8" />
    <path d="M64.2 4.5a2.2 2.2 0 0 1 0 4z" opacity=".5" />
  </svg>`;

const camera = isIOS
  ? 'top: 0; width: 150px; height: 31px; border-radius: 0 0 20px 20px'
  : 'top: 10px; width: 17px; height: 17px; border-radius: 50%';

/**
 * The status bar is as high as the upright top inset, since it is hidden in landscape; that inset
 * is 0 without `hasSystemBars`.
 */
const rules = `
  #systemBars { position: fixed; inset: 0; z-index: 10000; pointer-events: none; color: #14191c }
  [data-bar-style="light-content"] #systemBars { color: #fff }
  #statusBar {
    display: flex; align-items: center; justify-content: space-between; padding: 0 26px 0 ${isIOS ? 44 : 28}px;
    height: ${phoneInsets(false).top}px; font: 600 ${isIOS ? 16 : 14}px system-ui, sans-serif; transition: color 0.2s;
  }
  #statusBar::after, #systemBars::after { content: ''; position: absolute; left: 50%; translate: -50% }
  #statusBar::after { background: #1a2226; ${camera} }
  #systemBars::after { bottom: 8px; width: ${isIOS ? 134 : 108}px; height: 5px; border-radius: 3px; background: #8b9498 }
  @media (orientation: landscape) { #statusBar { display: none } }`;

/** Status bar, camera and home indicator, over everything that the application draws. */
export function drawSystemBars() {
  const bars = Object.assign(document.createElement('div'), { id: 'systemBars', ariaHidden: 'true' });
  bars.innerHTML = `<style>${rules}</style><div id="statusBar">${symbols}</div>`;
  const clock = document.createElement('time');
  // The style element comes first, so the last child is the status bar; the clock goes in before
  // the symbols.
  bars.lastElementChild?.prepend(clock);
  document.body.append(bars);
  const tick = () => {
    const now = new Date();
    clock.textContent = `${now.getHours()}:${String(now.getMinutes()).padStart(2, '0')}`;
    // Waits only for the rest of the minute: at 20 seconds past, that is 40,000 ms. Measuring anew
    // each time keeps late timers from adding up.
    setTimeout(tick, MINUTE_MS - (now.getTime() % MINUTE_MS));
  };
  tick();
}
