/*
 * Serves the pairing page and its closing page, and takes the serial number that connects a frame
 * to the signed-in person. The request is checked and answered at once, while makeFrame runs later
 * through the world's timer.
 */
import { FRAME_LIMIT_REACHED, hasReachedFrameLimit } from '../account/limits';
import { makeFrame } from '../frames/makeFrame';
import { requiredText, textOf } from '../http/fields';
import { htmlPage } from '../http/htmlPage';
import { open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid } from '../http/serviceError';
import { pairingPage } from './pairingPage';

/** Milliseconds until a connected frame has reported to the service. */
const FIRST_REPORT = 2000;

function pair({ world, person, body }: SignedInCall) {
  // Upper case comes before both checks, so "ab-12c" becomes "AB-12C", fits the pattern with its
  // six characters and is compared with known serials in one spelling.
  const serial = requiredText(body, 'serial').toUpperCase();
  if (!/^[A-Z0-9-]{6,}$/.test(serial)) throw invalid('This serial number is not valid');
  if (world.frames.some(frame => frame.serial === serial)) throw invalid('This frame is connected already');
  if (hasReachedFrameLimit(world, person)) throw invalid(FRAME_LIMIT_REACHED);
  const frame = {
    serial,
    name: 'My Frame',
    location: '',
    model: textOf(body.model) || 'K15T-01',
    color: textOf(body.color) || 'black',
  };
  // The success answer does not wait for this step, so it carries no frame id.
  world.later(FIRST_REPORT, () => makeFrame(world, person, frame));
  return { success: true };
}

export const pairingRoutes: Route[] = [
  open('GET /pairing/app/v2', pairingPage),
  open('GET /pairing/app/v2/mobile/close.html', () => htmlPage('Lumora', '')),
  signedIn('POST /pairing/frames', pair),
];
