/**
 * The URL of a picture of one moment, in seconds; rejects when the video cannot be opened. A browser draws it
 * at most `height` high.
 */
export type TakeVideoStill = (videoUrl: string, moment?: number, height?: number) => Promise<string>;
