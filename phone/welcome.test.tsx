import { setTimeout as wait } from 'node:timers/promises';
import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { frontNavigation } from '@/navigation/navigation';
import { seededIn } from '../journeys/routes/seeded';
import { gifts, inviteHelper } from '../service/gifts/gifts';
import { invite } from '../service/members/memberships';
import { openLink } from './standIns/linking';
import { SERVICE_ORIGIN } from './standIns/network';
import { tapPush } from './standIns/notifications';
import { arriveAt, eventually, press, reopen, runApplication, settle } from './support/application';

const service = runApplication();

async function fill(fields: Record<string, string>) {
  for (const [testId, text] of Object.entries(fields)) {
    fireEvent.changeText(await eventually(() => screen.getByTestId(testId)), text);
  }
  await settle();
}

async function describeJune(username: string, password: string, email = 'june.marsh@mail.example') {
  await press('createMyAccount');
  await fill({ tiFirstName: 'June', tiLastName: 'Marsh', tiEmail: email });
  await press('continue');
  await arriveAt('SignUpUserAccount');
  await fill({ tiUsername: username, tiPassword: password });
  await press('country');
  await eventually(() => screen.getByText('United States'));
}

test('a sign-up leads to the invitations, an accepted frame to its list, and pushes are heard', async () => {
  await press('Skip');
  await describeJune('june.marsh', 'secret12');
  service().desk.addFault({ path: '/register-user', loseResponse: true });
  await press('createMyAccount');
  await eventually(() => screen.getByText('No Internet Connection'));
  await reopen();
  await describeJune('marsh.june', 'secret34');
  await press('createMyAccount');
  await eventually(() => screen.getByDisplayValue('june.marsh'));
  // Longer than the pause in which a button ignores a second press.
  await wait(1000);
  // By the time that this arrives, the session has been renewed and its old token ended.
  service().desk.addFault({ path: '/gifts/my-invitations', delay: 8000 });
  await press('createMyAccount');

  await eventually(() => screen.getByText('Invitations 1/3'));
  await press('Accept');
  await eventually(() => screen.getByText('Invitations 1/2'));
  await press('decideLater');
  await arriveAt('MobileOnboardingDialog');
  await eventually(() => screen.getByText('Frame joined'));

  const payload = { zyrObject: 'gifting', details: { action: 'gifting-invite-contributor' } };
  act(() => tapPush({ title: 'Lumora', body: 'A gift', data: { zyrEvent: 'zyrDataUpdate', payload } }));
  await arriveAt('Frames');
});

/** Follows the link signed out, as from an e-mail, and then makes an account. */
async function signUpAfter(link: string, username: string, email: string) {
  act(() => frontNavigation.navigate('More'));
  await press('signOut');
  await press('logout');
  await arriveAt('Login');
  act(() => openLink(link));
  await describeJune(username, 'secret12', email);
  await press('createMyAccount');
}

test('whoever signs up after following an invitation answers it once, and comes to the list of what was joined', async () => {
  const { world } = service();
  const email = 'june@mail.example';
  const { memberId } = invite(world, seededIn(world, SERVICE_ORIGIN).playlist('Living Room'), email);
  await signUpAfter(`com.torvane.lumora://playlistinvite/${memberId}`, 'june', email);
  await press('Accept');
  await eventually(() => screen.getByText('Album joined'));
  act(() => frontNavigation.goBack());
  await arriveAt('Photos');
});

test('a link to a gift leads to its invitation, also while that is open', async () => {
  const { desk, world } = service();
  const [gift] = world.store(gifts);
  if (!gift) throw new Error('There is no gift');
  const { code } = inviteHelper(world, gift, 'june.at.work@mail.example');
  const link = `com.torvane.lumora://giftinvite/${code}`;
  await signUpAfter(link, 'june.at.home', 'june.at.home@mail.example');
  await eventually(() => screen.getByText('Accept'));
  await settle();
  desk.addFault({ method: 'GET', path: `/gifts/contributors/${code}`, delay: 1000 });
  act(() => openLink(link));
  await arriveAt('Invitation');
  await press('Accept');
  await arriveAt('GiftSetupSteps');
});
