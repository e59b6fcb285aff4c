import { config } from '@/platform/appConfig';

const { instagramClientId, instagramClientSecret, urls } = config;

export const hasInstagram =
  !!instagramClientId && !!urls.instagramRedirectUrl && !!(urls.instagramExchange || instagramClientSecret);
