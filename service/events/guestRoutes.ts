/*
 * Serves the page on which a guest joins a hosted event, and draws QR codes as PNG. A GET renders
 * the form; a POST checks the event's status and password, finds or adds the guest and only then
 * stores a photo. That photo goes into the event's waiting list when the host moderates, otherwise
 * straight into the playlist. Refusals come back as the same form with a notice and the error's
 * status.
 */
import { pathNumber, requiredText, textOf } from '../http/fields';
import { escapeHtml, htmlPage } from '../http/htmlPage';
import { type Call, open, Reply, type Route } from '../http/routes';
import { notAllowed, notFound, ServiceError } from '../http/serviceError';
import { addPictures } from '../playlists/playlistItems';
import { storeUpload } from '../upload/storeUpload';
import { findPerson, fullName, personById } from '../world/findRecords';
import { type EventRecord, findEvent } from './hostedEvents';

function joinForm({ details }: EventRecord, notice = '', status = 200) {
  // An unset start is left out, because formatting it would print "Invalid Date". The filter below
  // drops blank parts, so no stray commas appear.
  const time = details.startAt ? new Date(details.startAt).toLocaleString('en-US') : '';
  return htmlPage(
    details.name,
    `<h1>${escapeHtml(details.name)}</h1><p>${escapeHtml([time, details.address, details.city].filter(Boolean).join(', '))}</p>
<p>${escapeHtml(details.coverMessage)}</p>${notice && `<p role="status"><strong>${escapeHtml(notice)}</strong></p>`}
<form method="post" enctype="multipart/form-data">
<label>Your e-mail address<input name="email" type="email" required></label>
<label>Your name<input name="name"></label>
<label>Album password<input name="password" type="password"${details.isPasswordProtected ? ' required' : ''}></label>
<label>Photo<input name="file" type="file" accept="image/*"></label>
<button type="submit">Join the album</button></form>`,
    { status },
  );
}

/**
 * The lower-cased address identifies a guest, so joining twice returns the existing record and
 * ignores a newly typed name.
 */
function guestOf({ world, body }: Call, event: EventRecord) {
  const email = requiredText(body, 'email').toLowerCase();
  const known = event.guests.find(guest => guest.email === email);
  if (known?.status === 'banned') throw notAllowed('The host has closed this album for you');
  if (known) return known;
  const account = findPerson(world, email);
  // A blank name falls back to the full name of the account with this address, then to the address
  // itself.
  const name = textOf(body.name).trim() || (account ? fullName(account) : email);
  const guest = { id: world.nextId(), email, name, status: 'active' as const };
  event.guests.push(guest);
  return guest;
}

async function join(call: Call) {
  const { world, body, files } = call;
  const event = findEvent(world, pathNumber(call, 'eventId'));
  const { details, waiting } = event;
  if (event.status !== 'open') throw notAllowed('This album is closed');
  if (details.isPasswordProtected && body.password !== details.passwordHash)
    throw notAllowed('The album password is not right');
  const guest = guestOf(call, event);
  const host = personById(world, event.ownerId);
  const playlist = world.playlists.find(({ id }) => id === event.playlistId);
  // The guest is on the list by now, so joining without a photo, or with an empty file, still
  // succeeds.
  if (!files.file?.bytes.length) return joinForm(event, 'Welcome! You can add photos now.');
  if (!host || !playlist) throw notFound('Album');
  const file = { file: files.file, albumId: 0, caption: '', metadata: '' };
  const picture = await storeUpload(world, host, file);
  if (details.isModerated) {
    // The upload was stored for the host, so the entry keeps the address of the guest who sent it.
    waiting.push({ id: world.nextId(), pictureId: picture.id, senderEmail: guest.email });
    return joinForm(event, 'Thank you! The host looks at your photo before everybody sees it.');
  }
  // A guest without an account cannot be named as the one who adds the picture, so the host stands
  // in.
  addPictures(world, findPerson(world, guest.email) ?? host, playlist, [picture]);
  return joinForm(event, 'Thank you! Your photo is in the album.');
}

async function qrCode({ query }: Call) {
  const [{ default: makeCode }, { default: sharp }] = await Promise.all([
    import('qrcode-generator'),
    import('sharp'),
  ]);
  // Type 0 lets the library pick the smallest code that holds the data; M is the medium level of
  // error correction.
  const code = makeCode(0, 'M');
  code.addData(query.get('data') ?? '');
  code.make();
  const svg = code.createSvgTag({ cellSize: 12, margin: 24 });
  return new Reply(200, await sharp(Buffer.from(svg)).png({ palette: true }).toBuffer(), {
    'content-type': 'image/png',
  });
}

/** What guests of an event see: the page behind its code, and the code itself. */
export const guestRoutes: Route[] = [
  open('GET /join/{eventId}', call => joinForm(findEvent(call.world, pathNumber(call, 'eventId')))),
  open('POST /join/{eventId}', call =>
    join(call).catch((error: unknown) => {
      // A 404 has to pass through: without an event there is no form to show, and the lookup below
      // would throw again.
      if (!(error instanceof ServiceError) || error.status === 404) throw error;
      return joinForm(findEvent(call.world, pathNumber(call, 'eventId')), error.message, error.status);
    }),
  ),
  open('GET /qr-code', qrCode),
];
