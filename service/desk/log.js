// @ts-check
/** @import { LoggedRequest } from './desk' */
/** @import { DeskLogEntry } from '../../src/platform/desk/types' */
import { call, element, make } from './controls.js';

/**
 * The service keeps more entries than this; the limit is only for the page.
 */
const SHOWN_ENTRIES = 300;

const entries = element('entries');
const showsRequests = element('shows-requests', HTMLInputElement);

/** @param {number} at */
const timeOf = at => new Date(at).toLocaleTimeString([], { hour12: false });

/** @param {LoggedRequest} request */
const requestLine = ({ at, method, url, status, milliseconds }) =>
  make('li', {
    className: status === 0 || status >= 400 ? 'bad' : '',
    textContent: `${timeOf(at)} ${status || '---'} ${method} ${url} ${milliseconds} ms`,
  });

/** @param {DeskLogEntry & { at: number }} report */
const reportLine = ({ at, channel, name, data }) =>
  make('li', {
    textContent: `${timeOf(at)} ${channel} ${name} ${data === undefined ? '' : JSON.stringify(data)}`,
  });

/**
 * Pairs the address of the chosen log with the function that formats its entries, so loading and
 * clearing follow the same choice.
 */
const shownLog = () =>
  showsRequests.checked
    ? { path: '/desk/requests', line: requestLine }
    : { path: '/desk/log', line: reportLine };

async function showLog() {
  // Both are taken before the call, so the entries get the format of their own log even if the
  // choice changes while the answer is on its way.
  const { path, line } = shownLog();
  const logged = await call(path);
  // The service appends, so the last 300 are the newest. Reversing puts the newest on top, where
  // addLine also puts new lines.
  entries.replaceChildren(...logged.slice(-SHOWN_ENTRIES).reverse().map(line));
}

/** @param {HTMLLIElement} line */
function addLine(line) {
  entries.prepend(line);
  // With 300 lines shown, a new one pushes the oldest to index 300, where it is removed. A shorter
  // list has nothing there.
  entries.children[SHOWN_ENTRIES]?.remove();
}

/** @param {LoggedRequest} request */
export const logRequest = request => showsRequests.checked && addLine(requestLine(request));

/** @param {DeskLogEntry & { at: number }} report */
export const logReport = report => showsRequests.checked || addLine(reportLine(report));

for (const choice of document.getElementsByName('log')) choice.addEventListener('change', showLog);
// Deletes only the log that is shown, then loads it again.
element('clear-log').addEventListener('click', () =>
  call(shownLog().path, undefined, 'DELETE').then(showLog),
);
showLog();
