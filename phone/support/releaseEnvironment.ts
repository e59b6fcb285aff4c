/** The least that a release has to set. */
export const releaseEnvironment = {
  BUILD_ENV: 'prod',
  SERVICE_ORIGIN: 'https://www.lumora.example',
  APP_STORE_ID: '42',
  BUCKET_PREFIX: 'lumora-',
  FRAME_MAIL_DOMAIN: 'frames.example',
  APPSYNC_API_KEY: 'key',
  SUPPORT_EMAIL: 'help@lumora.example',
};
