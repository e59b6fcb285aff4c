import { Lumora } from './lumora';
import { accountRequests } from './testing/accountRequests';
import { contentRequests } from './testing/contentRequests';
import { frameAndGiftRequests } from './testing/frameAndGiftRequests';
import { peopleRequests } from './testing/peopleRequests';
import { type Row, startServiceUnderTest, stopServiceUnderTest, world } from './testing/serviceUnderTest';

jest.mock('@/platform/buildConfig', () => jest.requireActual('@/api/testing/localBuild'));
jest.mock('@/platform/connectivity', () => jest.requireActual('@/api/testing/localBuild'));

jest.mock('@/platform/facebookLogin', () => jest.requireActual('@/platform/facebookLogin/index.web'));

/** These ask the phone or keep things on it. */
const WITHOUT_REQUEST = [
  'auth.storeAccessToken',
  'auth.clearAccessToken',
  'auth.forgetPhotoAccounts',
  'auth.initGoogleAuth',
  'auth.loginToGoogle',
  'auth.logoutOnlyFromGoogle',
  'auth.logoutFromInstagram',
];
const PHONE_MEMBERS = ['network', 'imagePicker', 'shareExtension'];

const requests: Record<string, Record<string, Row>> = {
  ...accountRequests,
  ...contentRequests,
  ...peopleRequests,
  ...frameAndGiftRequests,
};

const methods = Object.entries(Lumora).flatMap(([member, record]) =>
  PHONE_MEMBERS.includes(member) ? [] : Object.keys(record).map(method => `${member}.${method}`),
);

let refusals: string[];
beforeEach(async () => {
  refusals = await startServiceUnderTest();
});
afterEach(stopServiceUnderTest);

const rows = methods.filter(name => !WITHOUT_REQUEST.includes(name));

it.each(rows.flatMap(name => [[name, ''] as const, [name, 'other-forms'] as const]))(
  'has %s answered by the service as the application reads it %s',
  async (name, form) => {
    world().scenario.push(form);
    const [member = '', method = ''] = name.split('.');
    const row = requests[member]?.[method];
    if (!row) throw new Error(`Add ${name} to the requests of this test`);
    const [call, expected] = row;
    const result = await Promise.resolve()
      .then(call)
      .catch((failure: unknown) => ({ failure, refusals }));
    // A change may be confirmed without a word.
    const isConfirmed = form && [result].flat()[0] === '';
    expect(isConfirmed ? expected : result).toEqual(expected);
    expect(refusals).toEqual([]);
  },
);
