import { Reply } from './routes';

/** Changes whose response is read. Any other may be confirmed without a word. */
const READ_CHANGES = [
  'auth/signin',
  'archive',
  'd/v2/app/config',
  'd/user/profile/edit',
  'd/album/create/json',
  'd/google-photos/playlist',
  'users/deletion-request',
  'users/link-smart-tv',
  'feedbacks',
  'playlists',
  'member/add',
  'frames/\\d+/unpair',
  'photos/(receivers|upload|upload-by-url)',
  'gifts(/\\d+/(greetings|contributors))?',
  'host/events',
].join('|');
const isRead = new RegExp(`/(v\\d/)?(${READ_CHANGES})/?$`);

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Some pictures are never listed, although their album counts them. */
const isListed = ({ dbId, id }: Fields) => Number(dbId ?? id) % 50 !== 7;

/** The same record with other names and kinds of fields. */
function inOtherWords(name: string, value: unknown) {
  if (Array.isArray(value)) return name === 'photos' || name === 'slides' ? value.filter(isListed) : value;
  if (!isRecord(value)) return value;
  const { picture_count, pictureCount, ...record } = value;
  if (picture_count !== undefined) record.pictureCount = picture_count;
  if (pictureCount !== undefined) record.picture_count = pictureCount;
  if ('cover_urls' in record && 'on_frames' in record) {
    record.eventHostId = String(record.eventHostId ?? 0);
    if (record.sharing === null) delete record.sharing;
  }
  if (typeof record.pk === 'number') record.pk = String(record.pk);
  if (typeof record.orientation === 'number') record.orientation = String(record.orientation);
  if (String(record.url).includes('/initials?')) delete record.url;
  return record;
}

/** URLs whose signature does not say when it ends. */
const signedByPolicy = (text: string) =>
  text.replace(/expires=(\d+)&signature=([\w-]+)/g, (_found, expires: string, signature: string) => {
    const policy = Buffer.from(expires).toString('base64url');
    return `Policy=${policy}&Signature=${signature}&Key-Pair-Id=local`;
  });

/** The response in another form in which the application has to understand it. */
export function inOtherForm(method: string, pathname: string, result: unknown) {
  if (!pathname.startsWith('/api/') || result instanceof Reply) return result;
  if (method !== 'GET' && !isRead.test(pathname)) return new Reply(200);
  const text = signedByPolicy(JSON.stringify(result ?? {}, inOtherWords));
  return text === '{}' ? new Reply(200) : JSON.parse(text);
}
