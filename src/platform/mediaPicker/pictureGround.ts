import { isIOS } from '../os';

/** What the transparent parts of a picture become when it is sent; each system's JPEG encoder has its own way. */
export const pictureGround: string = isIOS ? '#fff' : '#000';
