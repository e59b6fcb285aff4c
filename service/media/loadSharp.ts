/** Loaded when it is first needed: where it does not run, the service only lacks its pictures. */
export const loadSharp = async () => (await import('sharp')).default;
