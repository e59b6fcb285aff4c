import { afterInvitations } from './afterInvitations';

const frame = { hasAcceptedFrameInvite: true };
const album = { hasAcceptedPlaylistInvite: true };
const gifts = (acceptedGiftCount: number, acceptedGiftId?: number) => ({ acceptedGiftCount, acceptedGiftId });
const list = (onboardingType: string, onboardingKey?: string) => ({ onboardingType, onboardingKey });

test.each([
  ['a frame and an album', { ...frame, ...album }, '', list('mix_invited_onboarding', 'joinFrameTodo')],
  ['a frame and a gift', { ...frame, ...gifts(1, 7) }, '', list('sf_invited_onboarding', 'joinFrameTodo')],
  ['an album, from a list', album, 'fromList', list('sp_invited_onboarding', 'joinPlaylistTodo')],
  ['one gift', gifts(1, 7), 'emptied fromList', { giftId: 7 }],
  ['one gift without an id', gifts(1), '', undefined],
  ['two gifts, and none is left', gifts(2, 7), 'emptied', list('nfo_onboarding')],
  ['nothing, and none is left', {}, 'emptied', list('nfo_onboarding')],
  ['nothing, the list having been done long ago', {}, 'emptied experienced', undefined],
  ['nothing, from a list', {}, 'emptied fromList', undefined],
  ['nothing yet', {}, '', undefined],
])('after accepting %s', (_name, accepted, leaving, next) => {
  const [isEmptied, isFromList] = [leaving.includes('emptied'), leaving.includes('fromList')];
  const offered = leaving.includes('experienced') ? undefined : 'nfo_onboarding';
  expect(afterInvitations(accepted, { isEmptied, isFromList, offered })).toEqual(next);
});
