/** The outside sources that this build can sign in to; the others are offered nowhere. */
export type OfferedSources = Readonly<Record<'google' | 'facebook' | 'instagram', boolean>>;
