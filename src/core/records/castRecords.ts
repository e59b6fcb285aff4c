export interface CastOptions {
  /** Seconds. */
  duration?: number;
  transitionType?: string;
  /** Seconds a slide. */
  transitionInterval?: number;
  /** The key of a background track, not its URL. */
  musicUrl?: string;
  /** 0 to 100; 0 mutes the videos. */
  volume?: number;
  shuffle?: boolean;
  muted?: boolean;
}

export interface CastRequest extends CastOptions {
  /** From the code that the TV shows; it names the session everywhere. */
  tvLoginToken: string;
  playlistId: number;
  phoneName?: string;
}

/** One session as the service lists it. */
export interface ListedTvSession extends CastOptions {
  token: string;
  playlistId?: number;
  /** Seconds since 1970. */
  linkedAt?: number;
  endAt?: number;
  name?: string;
}

/** What is known of one session, from the service, the TV and the phone's own choices. */
export interface TvSession extends Omit<ListedTvSession, 'token'> {
  key: string;
  token: string;
}

/** The options as the TV runs them; its music is a URL. */
export type TvSettings = CastOptions & { name?: string };
