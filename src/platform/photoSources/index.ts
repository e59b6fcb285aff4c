import { buildValue } from '@/platform/buildConfig';
import { hasInstagram } from './hasInstagram';
import type { OfferedSources } from './types';

export const offeredSources: OfferedSources = {
  google: !!buildValue('GOOGLE_IOS_URL_SCHEME') && !!buildValue('WEB_CLIENT_ID'),
  facebook: !!buildValue('FACEBOOK_APP_ID'),
  instagram: hasInstagram,
};
