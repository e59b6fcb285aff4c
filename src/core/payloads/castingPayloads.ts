/*
 * Types the payloads of the actions that list TV sessions, read and change their settings, and
 * link a playlist to a TV or end that link. Most entries are keyed by the TV's login token rather
 * than by a numeric id.
 */
import type { CastOptions, CastRequest, ListedTvSession, TvSettings } from '@/core/records/castRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface TvSettingsReport {
  tvLoginToken: string;
  settings?: TvSettings;
}

/**
 * Both fields are optional here for the outcomes, whereas the request to quit must give both.
 */
interface QuitRequest {
  tvLoginToken?: string;
  playlistId?: number;
}

export interface CastingPayloads {
  GET_TV_SESSIONS: Callbacks | undefined;
  GET_TV_SESSIONS_SUCCESS: ListedTvSession[] | undefined;
  GET_TV_SESSIONS_ERROR: ErrorPayload;
  GET_TV_SESSION_SETTINGS: { tvLoginToken: string } & Callbacks<TvSettingsReport>;
  GET_TV_SESSION_SETTINGS_SUCCESS: TvSettingsReport;
  GET_TV_SESSION_SETTINGS_ERROR: ErrorPayload;
  /** One option that the user changed. */
  SET_TV_SETTINGS: { playlistId?: number; token?: string } & CastOptions;
  /** The key is the TV's login token. */
  LINK_PLAYLIST_TO_TV: CastRequest & Callbacks<unknown>;
  /**
   * Any part of the original request may be missing, so check the token before using it as a key.
   */
  LINK_PLAYLIST_TO_TV_SUCCESS: Partial<CastRequest> & { linkedDevice?: string };
  LINK_PLAYLIST_TO_TV_ERROR: CastRequest & ErrorPayload;
  QUIT_TV_SESSION: { tvLoginToken: string; playlistId: number } & Callbacks;
  QUIT_TV_SESSION_SUCCESS: QuitRequest;
  QUIT_TV_SESSION_ERROR: QuitRequest & ErrorPayload;
}
