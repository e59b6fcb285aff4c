import { requiredText } from '../http/fields';
import { type Call, open, Reply, type Route, type SignedInCall, signedIn } from '../http/routes';
import { notFound } from '../http/serviceError';
import { portraitFile } from '../media/drawPortrait';
import { signedUrl } from '../media/mediaUrls';
import { storagePolicy, storedFile } from '../upload/storage';
import { fullName } from '../world/findRecords';
import type { Person } from '../world/records';

const INITIALS_COLOURS = 'background=dfe7eb&color=466a77';

/** Somebody's picture, or the URL of their initials. */
export function avatarUrl(origin: string, person: Person) {
  if (person.avatarKey) return signedUrl(origin, person.avatarKey);
  if (person.portrait) return `${origin}/portraits/${person.portrait}.jpg`;
  return `${origin}/initials?${INITIALS_COLOURS}&name=${encodeURIComponent(fullName(person))}`;
}

async function portraitPicture({ params }: Call) {
  const bytes = await portraitFile(params.file?.replace(/\.jpg$/, '') ?? '');
  if (!bytes) throw notFound('Picture');
  return new Reply(200, bytes, {
    'content-type': 'image/jpeg',
    'cache-control': 'public, max-age=3600',
  });
}

function activate({ world, person, body, origin }: SignedInCall) {
  const file = storedFile(world, requiredText(body, 'uploadId'));
  if (file?.ownerId !== person.id) throw notFound('Upload');
  person.avatarKey = file.key;
  return { url: avatarUrl(origin, person) };
}

function initialsPicture(query: URLSearchParams) {
  const colour = (name: string, fallback: string) =>
    /^[0-9a-f]{3,8}$/i.test(query.get(name) ?? '') ? query.get(name) : fallback;
  const words = (query.get('name') ?? '').split(/\s+/).filter(Boolean);
  const initials = [words[0], words.length > 1 ? words.at(-1) : '']
    .map(word => [...(word ?? '')][0] ?? '')
    .join('')
    .toUpperCase()
    .replace(/[<&>]/g, '');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200">
<rect width="200" height="200" fill="#${colour('background', 'dfe7eb')}"/>
<text x="100" y="126" font-family="Helvetica, Arial, sans-serif" font-size="76" text-anchor="middle" fill="#${colour('color', '466a77')}">${initials}</text></svg>`;
}

export const avatarRoutes: Route[] = [
  signedIn('GET /api/v3/avatar', ({ person, origin }) => ({ url: avatarUrl(origin, person) })),
  signedIn('GET /api/v3/avatar/upload-policy', ({ world, person, origin }) =>
    storagePolicy(world, origin, { ownerId: person.id, kind: 'avatar' }),
  ),
  signedIn('POST /api/v3/avatar/activate', activate),
  signedIn('DELETE /api/v3/avatar', ({ person }) => {
    delete person.avatarKey;
    delete person.portrait;
    return { success: true };
  }),
  open('GET /portraits/{file}', portraitPicture),
  open(
    'GET /initials',
    ({ query }) => new Reply(200, initialsPicture(query), { 'content-type': 'image/svg+xml' }),
  ),
];
