import type { BackgroundWork } from './types';

/** A page goes on in a hidden tab by itself, and cannot once it is closed. */
export const backgroundWork: BackgroundWork = {
  begin: () => () => undefined,
};
