import type { Store } from 'redux';
import { storeAccessToken } from '@/api/accessToken';
import { identityOf } from '@/api/loginIdentity';
import { SIGNED_OUT_MARKER } from '@/core/account/signedOutMarker';
import type { Action } from '@/core/action';
import { secureStore } from '@/platform/secureStore';
import type { Credentials } from '@/platform/secureStore/types';
import type { RootState } from '@/state/rootState';
import type { SavedSlices } from './encoding';

const PHOTO_SOURCES = 'photo-sources';
const sources = ['google', 'facebook', 'instagram'] as const;

async function readPhotoTokens(): Promise<Record<string, string | undefined>> {
  const stored = await secureStore.getInternet(PHOTO_SOURCES).catch(() => undefined);
  try {
    return stored ? JSON.parse(stored.password) : {};
  } catch {
    return {};
  }
}

/** Earlier versions saved the token with the rest of the state; from there it moves to the secure store. */
function sessionToken(session: Credentials | undefined, saved: unknown): string | undefined {
  if (session) return session.password === SIGNED_OUT_MARKER ? undefined : session.password;
  if (typeof saved !== 'string') return undefined;
  storeAccessToken(saved);
  return saved;
}

/** On a full phone the token of whoever has signed in last may stand beside the state of the person before. */
function isTokenOf(user: SavedSlices[string], token: string) {
  try {
    return identityOf(token).username === user.username;
  } catch {
    return false;
  }
}

function withToken(user: SavedSlices[string], session: Credentials | undefined) {
  const token = sessionToken(session, user.token);
  return { ...user, token: token && isTokenOf(user, token) ? token : undefined };
}

/**
 * The saved state holds no tokens; they come back from the secure store before the first screen is chosen. Both
 * are read at the same time: reading starts here, and the result puts the tokens into what was saved. It fails when
 * the session could not be read, which is not the same as none being there; the next call reads anew.
 */
export function readSecrets() {
  const read = () => Promise.all([secureStore.getGeneric(), readPhotoTokens()]);
  let early: ReturnType<typeof read> | undefined = read();
  early.catch(() => undefined);
  return async function withSecrets(slices: SavedSlices): Promise<SavedSlices> {
    // What could not be read at the start, as before the phone was first unlocked, may be readable by now.
    const reading = early?.catch(read) ?? read();
    early = undefined;
    const [session, photoTokens] = await reading;
    const restored = { ...slices };
    if (slices.user) restored.user = withToken(slices.user, session);
    for (const name of sources) {
      const slice = restored[name];
      const accessToken = photoTokens[name];
      if (slice && accessToken) {
        restored[name] = { ...slice, auth: { ...(slice.auth as object), accessToken } };
      }
    }
    return restored;
  };
}

const photoTokensOf = (state: RootState) =>
  JSON.stringify(Object.fromEntries(sources.map(name => [name, state[name].auth?.accessToken])));

/** Keeps the tokens of the connected photo sources in the secure store. */
export function watchPhotoTokens(store: Store<RootState, Action>) {
  let known = photoTokensOf(store.getState());
  let { username: owner } = store.getState().user;
  store.subscribe(() => {
    const state = store.getState();
    const present = photoTokensOf(state);
    // Some may be stored that could not be read at the start.
    const hasLeft = !!owner && owner !== state.user.username;
    owner = state.user.username;
    if (present === known && !hasLeft) return;
    known = present;
    const write =
      present === '{}'
        ? secureStore.resetInternet(PHOTO_SOURCES)
        : secureStore.setInternet(PHOTO_SOURCES, 'tokens', present);
    // Without the stored copy the sources ask for a new sign-in after a restart.
    write.catch(() => undefined);
  });
}
