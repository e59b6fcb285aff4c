/** Reads one value of the build configuration; undefined when the build does not define it. */
export type BuildValue = (key: string) => string | undefined;
