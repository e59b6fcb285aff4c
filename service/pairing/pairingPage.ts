/*
 * Builds the page on which a frame is connected by its serial number. The markup is nearly empty;
 * a script in the page fills in the texts and reports started, failed or success to the
 * surrounding React Native web view. On submit it looks up the frame's model and colour among the
 * found frames, then posts them with the token. A 401 closes the page as unauthorized, another
 * refusal shows the service's message, and success takes the frame off the found list before
 * closing.
 */
import { htmlPage } from '../http/htmlPage';

/**
 * The script takes these apart by position, as title, serial label, connect, fail, end and failure
 * message, so each language needs all six in this order. The fragment #/input/abc/XY12#&lang=de
 * gives the token abc, the serial XY12 and the German texts; a missing or unknown language gives
 * the English ones.
 */
const texts = {
  en: [
    'Connect your frame',
    'Serial number',
    'Connect',
    'Simulate a failure',
    'End the session',
    'The frame could not be connected.',
  ],
  de: [
    'Rahmen verbinden',
    'Seriennummer',
    'Verbinden',
    'Fehler nachstellen',
    'Sitzung beenden',
    'Der Rahmen konnte nicht verbunden werden.',
  ],
  es: [
    'Conecta tu marco',
    'Número de serie',
    'Conectar',
    'Simular un fallo',
    'Terminar la sesión',
    'No se pudo conectar el marco.',
  ],
  fr: [
    'Connectez votre cadre',
    'Numéro de série',
    'Connecter',
    'Simuler un échec',
    'Terminer la session',
    "Le cadre n'a pas pu être connecté.",
  ],
  it: [
    'Collega la cornice',
    'Numero di serie',
    'Collega',
    'Simula un errore',
    'Termina la sessione',
    'Impossibile collegare la cornice.',
  ],
  ja: [
    'フレームを接続',
    'シリアル番号',
    '接続',
    '失敗を再現',
    'セッションを終了',
    'フレームを接続できませんでした。',
  ],
};

// Token and serial number stand in the fragment: #/input/<token>/<serial>#&lang=<code>
const SCRIPT = `<script type="module">
const texts = ${JSON.stringify(texts)};
const [, token = '', serial = '', language = 'en'] =
  /^#\\/input\\/([^/#]*)\\/?([^#]*)(?:#&lang=(\\w+))?/.exec(location.hash) ?? [];
const [title, label, connect, fail, end, failure] = texts[language] ?? texts.en;
const form = document.forms[0], status = document.querySelector('[role=status]');
document.documentElement.lang = language;
document.querySelector('h1').textContent = title;
document.querySelector('label span').textContent = label;
form.serial.value = decodeURIComponent(serial);
form.pair.textContent = connect;
form.fail.textContent = fail;
form.end.textContent = end;

const tell = status => globalThis.ReactNativeWebView?.postMessage(JSON.stringify({ prefix: 'FRAME_PAIRING', payload: { status } }));
const close = result => location.assign('mobile/close.html#' + result);
const refuse = text => { tell('failed'); status.textContent = text; };

form.fail.onclick = () => refuse(failure);
form.end.onclick = () => close("unauthorized'");
form.onsubmit = async event => {
  event.preventDefault();
  const chosen = form.serial.value.trim().toUpperCase();
  tell('started');
  status.textContent = '…';
  const { foundFrames = [] } = await fetch('/desk/state').then(answer => answer.json());
  const isChosen = frame => frame.txt?.serialNumber === chosen;
  const { model, color } = foundFrames.find(isChosen)?.txt ?? {};
  const response = await fetch('/pairing/frames', {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: 'Bearer ' + token },
    body: JSON.stringify({ serial: chosen, model, color }),
  });
  if (response.status === 401) return close("unauthorized'");
  if (!response.ok) return refuse((await response.json()).message);
  tell('success');
  // A connected frame no longer offers itself on the network.
  await fetch('/desk/state', { method: 'POST', headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ foundFrames: foundFrames.filter(frame => !isChosen(frame)) }) });
  close('success||' + chosen);
};
</script>`;

/**
 * The script finds the controls by their names serial, pair, fail and end, and the status line by
 * its role, so these must change together. The last two buttons have the type button, since
 * otherwise a click would submit the form.
 */
export const pairingPage = () =>
  htmlPage(
    'Lumora',
    `<h1></h1><form><label><span></span><input name="serial" required autocomplete="off" autocapitalize="characters"></label>
<p role="status"></p><button type="submit" name="pair"></button>
<button type="button" class="plain" name="fail"></button><button type="button" class="plain" name="end"></button></form>${SCRIPT}`,
  );
