const {
  buildComplaint,
}: { buildComplaint(environment: object): string | undefined } = require('../buildValues');

const release = { BUILD_ENV: 'prod', SERVICE_ORIGIN: 'https://www.lumora.example' };

test.each([
  [{}],
  [{ SERVICE_ORIGIN: 'http://192.168.1.20:4100' }],
  [release],
  [{ ...release, SMART_TV_URL: '', APPSYNC_API_KEY: 'key', GOOGLE_IOS_URL_SCHEME: 'com.example' }],
])('%j can be built', environment => {
  expect(buildComplaint(environment)).toBeUndefined();
});

test.each([
  [{ BUILD_ENV: 'prod' }, 'SERVICE_ORIGIN'],
  [{ BUILD_ENV: 'qa', SERVICE_ORIGIN: '' }, 'SERVICE_ORIGIN'],
  [{ ...release, SERVICE_ORIGIN: 'http://www.lumora.example' }, 'SERVICE_ORIGIN'],
  [{ ...release, SERVICE_ORIGIN: 'https://localhost:4100' }, 'SERVICE_ORIGIN'],
  [{ ...release, MOBILE_API_URL: 'https://192.168.1.20/api' }, 'MOBILE_API_URL'],
  [{ ...release, LUMORA_TOS_URL_DE: 'http://www.lumora.example/agb' }, 'LUMORA_TOS_URL_DE'],
  [{ MOBILE_API_URL: ' ' }, 'MOBILE_API_URL'],
  [{ BUILD_NUMBER: '3.63.2' }, 'BUILD_NUMBER'],
  [{ EXPO_UPDATES_URL: 'https://updates.lumora.example' }, 'EXPO_UPDATES_CERTIFICATE'],
  [{ BRAZE_IOS_KEY: 'key' }, 'BRAZE_ENDPOINT'],
])('%j is refused with a word about %s', (environment, culprit) => {
  expect(buildComplaint(environment)).toContain(culprit);
});
