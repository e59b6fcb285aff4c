/** The address of a picture that shows how the video begins; rejects when the video cannot be opened. */
export type TakeVideoStill = (videoAddress: string) => Promise<string>;
