export const FRAME_ORIENTATION = { PORTRAIT: 1, LANDSCAPE: 2 } as const;

/** Every value other than "on" counts as a sleeping frame. */
export const FRAME_POWER = { ON: 'on', OFF: 'off', SCREEN_SAVER: 'screenSaver' } as const;

/** What a frame reports as its playlist while it plays all that are assigned to it. */
export const ALL_PLAYLISTS = -1;

export const FRAME_COMMAND_CATEGORY = { REMOTE: 'remoteControl', CAROUSEL: 'carousel' } as const;

/** The keys of the remote control. */
export const FRAME_COMMAND_ACTION = {
  UP: 'up',
  DOWN: 'down',
  LEFT: 'left',
  RIGHT: 'right',
  OK: 'center',
  BACK: 'back',
  REMOTE_FRAME_SETTINGS: 'settings',
  SLIDESHOW: 'slideshow',
} as const;

/** The clock of the slideshow: with 12 hours, with 24 hours, or none. */
export const FRAME_CLOCK_ENABLED = 'enabled';
export const FRAME_CLOCK_24H = 'enabled24';
export const FRAME_CLOCK_DISABLED = 'disabled';

/** Quotas of an account whose permissions name none; storage in GB. */
export const MAX_STANDARD_FRAMES = 5;
export const MAX_STANDARD_STORAGE = 10;

export const FRAME_PAIRING_EVENT_TYPE = 'showPairingSerialPage';
