import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { tapPush } from './standIns/notifications';
import { arriveAt, eventually, press, runApplication, settle } from './support/application';

const service = runApplication();

async function fill(fields: Record<string, string>) {
  for (const [testId, text] of Object.entries(fields)) {
    fireEvent.changeText(await eventually(() => screen.getByTestId(testId)), text);
  }
  await settle();
}

test('a sign-up leads to the invitations, an accepted frame to its list, and pushes are heard', async () => {
  await press('Skip');
  await press('createMyAccount');
  await fill({ tiFirstName: 'June', tiLastName: 'Marsh', tiEmail: 'june.marsh@mail.example' });
  await press('continue');
  await arriveAt('SignUpUserAccount');
  await fill({ tiUsername: 'june.marsh', tiPassword: 'secret12' });
  await press('country');
  await eventually(() => screen.getByText('United States'));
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
