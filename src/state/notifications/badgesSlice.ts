/*
 * Merges badge updates into one flat state until logout resets it. Fields listed in `jsonFields`
 * pass through `readJson` on their way in; other fields are stored as they arrive.
 */
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import type { BadgeUpdate } from '@/core/records/notificationRecords';

export interface BadgesState extends BadgeUpdate {
  photosTab: boolean;
  playlistThumbnail: boolean;
  playlistContent: boolean;
}

const initialState: BadgesState = {
  photosTab: false,
  playlistThumbnail: false,
  playlistContent: false,
  playlistLastSeenTimestamp: '',
};

/** The service writes some fields as JSON text; what cannot be read, or reads as nothing, stays as it came. */
function readJson(value: unknown): unknown {
  if (!value) return value;
  try {
    // Falsy results fall back to the text: 'null' stays 'null' and '0' stays '0', while '{"a":1}'
    // becomes an object.
    return JSON.parse(value as string) || value;
  } catch {
    return value;
  }
}

const jsonFields = ['playlistUpdate', 'playlistLike', 'playlistLastSeenTimestamp'] as const;

export function badges(state: BadgesState = initialState, action: Action): BadgesState {
  switch (action.type) {
    case types.SET_PHOTOS_TAB_BADGE: {
      const next = { ...state, ...action.payload };
      for (const field of jsonFields) {
        // Only fields the payload carries are read, so a held value is not parsed a second time.
        if (field in action.payload) next[field] = readJson(action.payload[field]);
      }
      return next;
    }
    case types.LOGOUT_SUCCESS:
      return initialState;
    default:
      return state;
  }
}
