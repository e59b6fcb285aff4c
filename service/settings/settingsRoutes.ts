/*
 * Lets a signed-in person read feature lists and limits, keep free-form details, choose how
 * friends and e-mailed pictures are handled, rate the service and plan upload reminders. Details
 * and choices are written straight onto the person record, while reminders lie in a store of the
 * world under person and device. A rating is checked but not stored.
 */
import { isTrue, requiredText, textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid } from '../http/serviceError';
import { ownPlaylist } from '../world/findRecords';
import type { World } from '../world/world';

interface UploadReminder {
  device_id: string;
  enabled: boolean;
  schedule: string;
  timezone: string;
  lastSeen: number;
}

const accountLimits = {
  max_video_length: 120,
  max_shared_playlist_limit: 100,
  max_google_photos: 1000,
  max_google_playlist: 5,
  max_guest_per_frame_limit: 50,
};

const serviceFeatures = [
  { name: 'mobile_photo_sdk', tier: 0 },
  { name: 'mobile_video_sdk', tier: 0 },
  { name: 'digital_succession', tier: 0 },
  { name: 'extended_video', tier: 1 },
];

/** Upload reminders by person and device. */
const reminders = (_world: World) => new Map<string, UploadReminder>();
/**
 * A person's number holds no space, so the first space ends it and two different pairs cannot
 * share a key.
 */
const reminderKey = (personId: number, deviceId: string) => `${personId} ${deviceId}`;

function setReminder({ world, person, body }: SignedInCall) {
  const device_id = requiredText(body, 'device_id');
  const schedule = textOf(body.schedule);
  // Only an enabled reminder needs a schedule of this shape: "30 18 * * 1,3" passes, "30 18 1 * *"
  // does not because the third field must be a star.
  if (isTrue(body.enabled) && !/^\d{1,2} \d{1,2} \* \* (\*|[0-6](,[0-6])*)$/.test(schedule)) {
    throw invalid('The schedule is not valid');
  }
  const reminder = {
    device_id,
    enabled: isTrue(body.enabled),
    schedule,
    timezone: textOf(body.timezone),
    lastSeen: Date.now(),
  };
  world.store(reminders).set(reminderKey(person.id, device_id), reminder);
  return reminder;
}

function setAllowList({ world, person, body }: SignedInCall) {
  if (body.ACTIVE_EMAIL_FILTER !== undefined) person.acceptsFriendsByHand = isTrue(body.ACTIVE_EMAIL_FILTER);
  if (body.EMAIL_DEFAULT_SLIDESHOW_ID !== undefined) {
    const id = Number(body.EMAIL_DEFAULT_SLIDESHOW_ID);
    // Zero, negative and non-numeric ids all clear the choice, since NaN > 0 is false too. The
    // stored 0 is read back as -1.
    person.defaultPlaylistId = id > 0 ? ownPlaylist(world, person, id).id : 0;
  }
  return { success: true };
}

function submitFeedback({ body }: SignedInCall) {
  const rating = Number(body.rating);
  // The negated range also refuses a missing rating, because NaN fails both comparisons.
  if (!(rating >= 1 && rating <= 5)) throw invalid('The rating must lie between 1 and 5');
  return { success: true };
}

export const settingsRoutes: Route[] = [
  signedIn('GET /api/v1/features', ({ person }) => ({ features: person.features, config: accountLimits })),
  signedIn('GET /api/v1/all-features', () => ({ features: serviceFeatures })),
  signedIn('GET /api/v1/users/details', ({ person, query }) => {
    const name = query.get('name') ?? '';
    // Without the own-property check a name such as "toString" would return an inherited function
    // instead of an empty text.
    return { [name]: Object.hasOwn(person.details, name) ? person.details[name] : '' };
  }),
  signedIn('POST /api/v1/users/details', ({ person, body }) => {
    const name = requiredText(body, 'name');
    // Details are kept as text, so true is stored as "true" and an object as its JSON.
    person.details[name] = typeof body.value === 'string' ? body.value : JSON.stringify(body.value ?? '');
    return { success: true, [name]: person.details[name] };
  }),
  signedIn('GET /api/v1/settings/allow-list', ({ person }) => ({
    ACTIVE_EMAIL_FILTER: person.acceptsFriendsByHand,
    EMAIL_DEFAULT_SLIDESHOW_ID: person.defaultPlaylistId || -1,
  })),
  signedIn('PUT /api/v1/settings/allow-list', setAllowList),
  signedIn('POST /api/v1/feedbacks', submitFeedback),
  signedIn('GET /api/v1/upload-reminders', ({ world, person, query }) => {
    const reminder = world.store(reminders).get(reminderKey(person.id, query.get('device_id') ?? ''));
    return { data: reminder ? [reminder] : [] };
  }),
  signedIn('POST /api/v1/upload-reminders', setReminder),
  signedIn('POST /api/v1/upload-reminders/{deviceId}/last-seen', ({ world, person, params }) => {
    const reminder = world.store(reminders).get(reminderKey(person.id, params.deviceId ?? ''));
    // An unknown device creates no reminder and still gets a success.
    if (reminder) reminder.lastSeen = Date.now();
    return { success: true };
  }),
];
