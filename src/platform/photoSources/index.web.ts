import { hasInstagram } from './hasInstagram';
import type { OfferedSources } from './types';

/** The sign-ins of Google and Facebook are played here and need no keys. */
export const offeredSources: OfferedSources = { google: true, facebook: true, instagram: hasInstagram };
