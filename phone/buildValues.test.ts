import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { releaseEnvironment as release } from './support/releaseEnvironment';

type Complaint = (environment: object) => string | undefined;

const { buildComplaint, remoteComplaint }: Record<'buildComplaint' | 'remoteComplaint', Complaint> =
  require('../buildValues');

test.each([
  [{}],
  [{ SERVICE_ORIGIN: 'http://192.168.1.20:4100' }],
  [release],
  [{ ...release, SMART_TV_URL: '', APP_STORE_ID: '', GOOGLE_IOS_URL_SCHEME: 'com.example' }],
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
  [{ ...release, BUCKET_PREFIX: undefined }, 'BUCKET_PREFIX'],
  [{ ...release, APPSYNC_API_KEY: 'local-key' }, 'APPSYNC_API_KEY'],
  [{ MOBILE_API_URL: ' ' }, 'MOBILE_API_URL'],
  [{ BUILD_NUMBER: '3.63.2' }, 'BUILD_NUMBER'],
  [{ EXPO_UPDATES_URL: 'https://updates.lumora.example' }, 'EXPO_UPDATES_CERTIFICATE'],
  [{ BRAZE_IOS_KEY: 'key' }, 'BRAZE_ENDPOINT'],
])('%j is refused with a word about %s', (environment, culprit) => {
  expect(buildComplaint(environment)).toContain(culprit);
});

test.each([
  [{}, undefined],
  [{ SERVICE_ORIGIN: 'http://192.168.1.20:4100', MOBILE_API_URL: 'http://localhost:4100/api' }, undefined],
  [{ MOBILE_APP_PAGE_URL: 'https://www.lumora.example/app' }, undefined],
  [{ MOBILE_API_URL: 'https://www.lumora.example/api' }, 'MOBILE_API_URL'],
  [release, 'BUILD_ENV'],
])('with %j, what would lead journeys away from the local service is %s', (environment, culprit) => {
  const complaint = remoteComplaint(environment);
  if (culprit) expect(complaint).toContain(culprit);
  else expect(complaint).toBeUndefined();
});

/** Runs the bundler's configuration as Expo does, which reads ours once before it knows .env. */
function bundlerWith(values: object) {
  const script = `
    require('./app.config');
    Object.assign(process.env, ${JSON.stringify(values)});
    const { transformer } = require('./metro.config');
    transformer.getTransformOptions([], { platform: 'web' }).then(
      () => console.log(process.env.EXPO_PUBLIC_IS_RELEASE),
      ({ message }) => console.log(message),
    );`;
  return execFileSync(process.execPath, ['-e', script], { cwd: join(__dirname, '..'), encoding: 'utf8' });
}

test.each([
  [{}, 'false'],
  [release, 'true'],
  [{ MULTIPASS_US_SECRET: 'secret' }, 'MULTIPASS_US_SECRET'],
])('with %j in .env a browser build says %s', (values, word) => {
  expect(bundlerWith(values)).toContain(word);
});
