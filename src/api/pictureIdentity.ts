import { config } from '@/platform/appConfig';

/**
 * How the comments of one exchanged photo name a person: the photo's md5 stands for the frame mail domain. A user name
 * without that domain is used as it is.
 */
export const pictureIdentity = (username: string, md5: string): string =>
  username.replace(`@${config.frameMailDomain}`, () => `@${md5}`);
