import { combineReducers, type Reducer } from 'redux';
import type { Action } from '@/core/action';
import { LOGOUT_SUCCESS, SUBMIT_LOGIN_SUCCESS } from '@/core/actionTypes';
import { analytics } from './account/analyticsSlice';
import { app } from './account/appSlice';
import { avatar } from './account/avatarSlice';
import { loading } from './account/loadingSlice';
import { nav } from './account/navSlice';
import { network } from './account/networkSlice';
import { prompts } from './account/promptsSlice';
import { user } from './account/userSlice';
import { activityFeed } from './activity/activityFeedSlice';
import { userActivities } from './activity/userActivitiesSlice';
import { albums } from './albums/albumsSlice';
import { emailShield } from './emailSenders/emailShieldSlice';
import { events } from './events/eventsSlice';
import { form } from './forms/formSlice';
import { framePairing } from './frameSetup/framePairingSlice';
import { frames } from './frames/framesSlice';
import { addFriend } from './friends/addFriendSlice';
import { friendActivities } from './friends/friendActivitiesSlice';
import { friends } from './friends/friendsSlice';
import { gifting } from './gifts/giftingSlice';
import { sharedPlaylists } from './members/sharedPlaylistsSlice';
import { badges } from './notifications/badgesSlice';
import { braze } from './notifications/brazeSlice';
import { redirect } from './notifications/redirectSlice';
import { systemMessage } from './notifications/systemMessageSlice';
import { onboarding } from './onboarding/onboardingSlice';
import { upgrades } from './onboarding/upgradesSlice';
import { playlists } from './playlists/playlistsSlice';
import type { RootState } from './rootState';
import { abtesting } from './settings/abtestingSlice';
import { digitalSuccession } from './settings/digitalSuccessionSlice';
import { locale } from './settings/localeSlice';
import { settings } from './settings/settingsSlice';
import { uploadReminder } from './settings/uploadReminderSlice';
import { assets } from './upload/assetsSlice';
import { facebook } from './upload/facebookSlice';
import { google } from './upload/googleSlice';
import { instagram } from './upload/instagramSlice';
import { shareExtension } from './upload/shareExtensionSlice';
import { upload } from './upload/uploadSlice';
import { captions } from './viewer/captionsSlice';
import { socialData } from './viewer/socialDataSlice';

/** The slices see each action in this order. */
const slices: { [Key in keyof RootState]: Reducer<RootState[Key], Action> } = {
  app,
  user,
  locale,
  form,
  google,
  settings,
  frames,
  gifting,
  upload,
  assets,
  friends,
  addFriend,
  friendActivities,
  framePairing,
  shareExtension,
  userActivities,
  nav,
  albums,
  playlists,
  sharedPlaylists,
  network,
  badges,
  avatar,
  loading,
  onboarding,
  socialData,
  redirect,
  prompts,
  uploadReminder,
  systemMessage,
  abtesting,
  analytics,
  emailShield,
  upgrades,
  captions,
  activityFeed,
  digitalSuccession,
  facebook,
  instagram,
  braze,
  events,
};

const combined: (state: RootState | undefined, action: Action) => RootState = combineReducers(slices);

const isOtherPerson = (state: RootState | undefined, action: Action) =>
  action.type === SUBMIT_LOGIN_SUCCESS &&
  !!state?.user.username &&
  state.user.username !== action.payload.user.username;

/**
 * An action that no slice handles leaves the identical root record. A sign-in under another name never merges over
 * what is there: it begins with the sign-out of the last person.
 */
export const reducer = (state: RootState | undefined, action: Action): RootState =>
  combined(isOtherPerson(state, action) ? combined(state, { type: LOGOUT_SUCCESS }) : state, action);
