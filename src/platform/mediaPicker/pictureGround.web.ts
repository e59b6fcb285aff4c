/** What the transparent parts of a picture become when it is sent. */
export const pictureGround: string = '#fff';
