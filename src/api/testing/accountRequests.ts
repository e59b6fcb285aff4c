/*
 * Lists calls to the account side of `Lumora` together with the answer expected from each. The
 * outer keys name a member, the inner ones its method, and a row is a pair of a function and the
 * expected value or matcher. The functions ask for `token()` when they run, not when the table is
 * loaded. A row that depends on something, such as a beneficiary or a posted picture, sets it up
 * inside its own function, through the helpers above the table or through requests to the desk.
 */
import { Lumora } from '../lumora';
import { SERVICE_HOST } from './localBuild';
import {
  anything,
  ask,
  found,
  having,
  listOf,
  number,
  person,
  playlist,
  postFile,
  type Rows,
  serviceOrigin,
  text,
  token,
  uploadPolicy,
  url,
} from './serviceUnderTest';

/**
 * Shared by `login`, `checkToken` and `renewToken`, so all three have to answer with the same
 * account. The name and e-mail are exact, while the token and the profile id are described only by
 * their kind, because the service chooses them.
 */
const identity = having({
  token: text,
  username: 'hannah@frames.lumora.example',
  email: 'hannah.brooks@mail.example',
  firstName: 'Hannah',
  userProfileId: number,
});

/**
 * Spread into the `login` request, next to the username and password.
 */
const device = { deviceId: 'phone', platform: 'android', model: 'Phone', version: '3.63.2' };

/**
 * Serves as input and as expectation: what `addBeneficiary` sends is what `getBeneficiaries` has
 * to list, with an id added. A change here therefore alters both sides at once.
 */
const beneficiary = { firstName: 'Ruth', lastName: 'Brooks', email: 'ruth.brooks@mail.example' };

/**
 * Gives the rows a beneficiary as the service has stored it. Updating and removing pass the whole
 * record back, and it includes an id that the plain `beneficiary` above lacks.
 */
async function contact() {
  // Has to finish before the list is read, or the list might not contain the new entry yet. Each
  // use of `contact` sends this request again.
  await Lumora.digitalSuccession.addBeneficiary(token(), [beneficiary]);
  // Takes the first contact of the list, whichever it is, so a row must not rely on it being the
  // one just added.
  return found((await Lumora.digitalSuccession.getBeneficiaries(token())).contacts?.[0]);
}

/**
 * Runs the first two steps of changing an avatar and returns the id that the third,
 * `activateAvatar`, needs. The id comes with the policy and not with the answer to the posted
 * file.
 */
async function postedAvatar() {
  const policy = await Lumora.avatar.getUploadPolicy(token());
  // The file is posted before the id is returned, so `activateAvatar` is called for an upload that
  // has already taken place.
  await postFile(policy.uploadPolicy);
  return policy.uploadId ?? '';
}

/** Opens the consent page and takes the code out of its link. */
async function instagramCode() {
  // The address becomes a value inside another address, so its colon and slashes are encoded.
  const back = encodeURIComponent(`${serviceOrigin()}/instagram/done`);
  const page = await fetch(`${SERVICE_HOST}/instagram/oauth/authorize?redirect_uri=${back}`);
  // The code ends at the first character that is not a letter, a digit, an underscore or a hyphen,
  // which cuts it off from whatever follows in the link. If the page has no code, the optional
  // chaining hands `undefined` to `found`.
  return found(/code=([\w-]+)/.exec(await page.text())?.[1]);
}

/** Sign-in, the account and what the service keeps with it. */
export const accountRequests: Rows = {
  abTesting: {
    getAbTestingConfig: [
      () => Lumora.abTesting.getAbTestingConfig(),
      having({ fo_mobile_onboarding: 1, printsTabName: 1 }),
    ],
  },
  analytics: {
    logAnalytics: [() => Lumora.analytics.logAnalytics(token(), { event_name: 'open', data: {} }), anything],
  },
  app: {
    getMinimumAppVersions: [
      () => Lumora.app.getMinimumAppVersions(),
      having({ minimum_os_version_ios: text, minimum_mobile_app_version_android: text }),
    ],
  },
  auth: {
    login: [() => Lumora.auth.login({ ...device, username: 'hannah', password: 'lumora123' }), identity],
    logout: [() => Lumora.auth.logout({ token: token(), identifier: 'other' }), undefined],
    revokeToken: [() => Lumora.auth.revokeToken({ token: token(), identifier: 'other' }), anything],
    unarchiveAccount: [() => Lumora.auth.unarchiveAccount(token('walter')), { status: 'unarchiving' }],
    getAccountArchiveStatus: [
      () => Lumora.auth.getAccountArchiveStatus(token('walter')),
      { status: 'archived' },
    ],
    getAccountArchiveStatusLogin: [
      () => Lumora.auth.getAccountArchiveStatusLogin(token()),
      { status: 'active' },
    ],
    getConfig: [
      () => Lumora.auth.getConfig(token()),
      having({ user_accepted_tnc: true, latest_tnc_version: text, max_slides_on_slideshow: 2000 }),
    ],
    acceptTnC: [() => Lumora.auth.acceptTnC(token(), '3'), { success: true }],
    retrievePassword: [() => Lumora.auth.retrievePassword('hannah.brooks@mail.example'), anything],
    checkToken: [() => Lumora.auth.checkToken(token()), identity],
    renewToken: [() => Lumora.auth.renewToken(token()), identity],
    checkEmailIsUsed: [() => Lumora.auth.checkEmailIsUsed('hannah.brooks@mail.example'), true],
    checkUsernameIsUsed: [() => Lumora.auth.checkUsernameIsUsed('nobody'), false],
    signUp: [
      () =>
        Lumora.auth.signUp({
          firstName: 'June',
          lastName: 'Park',
          email: 'june.park@mail.example',
          country: 'United States',
          username: 'june',
          password: 'lumora123',
          locale: 'en_US',
          createDefaultPlaylist: true,
        }),
      anything,
    ],
    getGoogleToken: [() => Lumora.auth.getGoogleToken(token()), having({ valid: true, googleId: text })],
    updateServerGoogleToken: [
      () => Lumora.auth.updateServerGoogleToken(token(), 'a@photos.example', 'code'),
      anything,
    ],
    logoutFromGoogle: [() => Lumora.auth.logoutFromGoogle(token()), true],
    checkGoogleAccessToken: [() => Lumora.auth.checkGoogleAccessToken('local-google-token'), true],
    loginToFacebook: [
      () => Lumora.auth.loginToFacebook(),
      having({ accessToken: text, userInfo: having({ id: text, name: text, email: text }) }),
    ],
    logoutFromFacebook: [
      () => Lumora.auth.loginToFacebook().then(() => Lumora.auth.logoutFromFacebook()),
      true,
    ],
    loginToInstagram: [
      async () => Lumora.auth.loginToInstagram(await instagramCode()),
      having({ token: text, id: text, username: text }),
    ],
  },
  avatar: {
    getUploadPolicy: [() => Lumora.avatar.getUploadPolicy(token()), uploadPolicy],
    getAvatar: [() => Lumora.avatar.getAvatar(token()), { url }],
    activateAvatar: [async () => Lumora.avatar.activateAvatar(token(), await postedAvatar()), anything],
    deleteAvatar: [() => Lumora.avatar.deleteAvatar(token()), true],
  },
  digitalSuccession: {
    getBeneficiaries: [
      async () => (await contact()) && Lumora.digitalSuccession.getBeneficiaries(token()),
      having({ contacts: listOf({ ...beneficiary, id: number }) }),
    ],
    addBeneficiary: [() => Lumora.digitalSuccession.addBeneficiary(token(), [beneficiary]), anything],
    updateBeneficiary: [
      async () =>
        Lumora.digitalSuccession.updateBeneficiary(token(), [{ ...(await contact()), firstName: 'Ruthie' }]),
      listOf({ firstName: 'Ruthie' }),
    ],
    removeBeneficiary: [
      async () => Lumora.digitalSuccession.removeBeneficiary(token(), [await contact()]),
      anything,
    ],
    getBenefactors: [
      async () => (await contact()) && Lumora.digitalSuccession.getBenefactors(token('ruth')),
      having({ contacts: listOf({ firstName: 'Hannah' }) }),
    ],
    transferDetails: [
      () =>
        ask('/desk/succession', { username: 'hannah' }).then(() =>
          Lumora.digitalSuccession.transferDetails(token()),
        ),
      having({ details: having({ status: 'waiting', transferDate: text }) }),
    ],
    cancelTransfer: [
      () =>
        ask('/desk/succession', { username: 'hannah' }).then(transfer =>
          Lumora.digitalSuccession.cancelTransfer(token(), transfer),
        ),
      anything,
    ],
    albumDetails: [
      async () => {
        // The three steps build on each other and are awaited one by one: Hannah gets a
        // beneficiary, the desk moves her succession on, and then the albums are read. Started
        // together, the last could be answered before the others took effect.
        await contact();
        // Names the status `complete`, unlike the rows for `transferDetails` and `cancelTransfer`,
        // which leave it out. Without a status the details are expected to say `waiting`.
        await ask('/desk/succession', { username: 'hannah', status: 'complete' });
        // Uses Ruth's token and not Hannah's, because the albums are looked at from the side of
        // the person who receives them.
        return Lumora.digitalSuccession.albumDetails(token('ruth'));
      },
      having({ albums: listOf({ id: number, name: "Ruth's Garden" }) }),
    ],
    availableAlbums: [
      () => Lumora.digitalSuccession.availableAlbums(token()),
      listOf({ id: number, title: text }),
    ],
    downloadAlbum: [
      async () => {
        // The id is read from the account instead of being written into the table, so the row
        // holds whatever ids the service gives out. It does need at least one album: an empty list
        // leaves `album` undefined.
        const [album] = await Lumora.albums.getAlbums(token());
        return Lumora.digitalSuccession.downloadAlbum(token(), { albumId: found(album).id });
      },
      anything,
    ],
  },
  feedback: {
    submitFeedback: [
      () => Lumora.feedback.submitFeedback(token(), 'hannah', { starValue: 5, feedback: 'Lovely' }),
      true,
    ],
  },
  notification: {
    reset: [() => Lumora.notification.reset(token(), person().username), anything],
  },
  onboarding: {
    getSharedFrameOnboarding: [() => Lumora.onboarding.getSharedFrameOnboarding(token()), {}],
    setSharedFrameOnboarding: [
      () => Lumora.onboarding.setSharedFrameOnboarding(token(), { frameShare: true }),
      anything,
    ],
    getMobileOnboarding: [
      () => Lumora.onboarding.getMobileOnboarding(token()),
      { firstFramePaired: true, zyrcastCastTooltip: true },
    ],
    setMobileOnboarding: [() => Lumora.onboarding.setMobileOnboarding(token(), {}), anything],
  },
  settings: {
    getSettings: [
      () => Lumora.settings.getSettings(token()),
      { autoAcceptFriend: false, defaultPlaylistId: number },
    ],
    setSettings: [() => Lumora.settings.setSettings(token(), { defaultPlaylistId: playlist().id }), anything],
    changeUserSettings: [
      () => Lumora.settings.changeUserSettings(token(), { data: { country: 'Germany' } }),
      anything,
    ],
    getSystemFeatures: [() => Lumora.settings.getSystemFeatures(), anything],
  },
  systemMessage: {
    getSystemMessage: [
      () => Lumora.systemMessage.getSystemMessage(),
      having({ severity: text, title: text, message: text, expire: null }),
    ],
    getSystemCutoffMessage: [
      () => Lumora.systemMessage.getSystemCutoffMessage('de'),
      having({ 'printed-gift-store-banner': anything }),
    ],
  },
  uploadReminder: {
    postUploadReminderDeviceTracker: [
      () => Lumora.uploadReminder.postUploadReminderDeviceTracker(token()),
      anything,
    ],
    getUploadReminderState: [
      async () => {
        // The schedule is a cron expression, 18:30 on Sundays and Thursdays. The same text stands
        // in the expected answer below, so the two have to be changed together.
        const reminder = { enabled: true, schedule: '30 18 * * 0,4' };
        // Stores the state before reading it, so the result doesn't depend on what was there. The
        // row for `setUploadReminderState` switches the reminder off, and without this line the
        // answer would depend on which of the two ran first.
        await Lumora.uploadReminder.setUploadReminderState(token(), reminder);
        // Asks the service again and doesn't trust the answer to the change, so the row shows that
        // the reminder was really kept.
        return Lumora.uploadReminder.getUploadReminderState(token());
      },
      having({ enabled: true, schedule: '30 18 * * 0,4' }),
    ],
    setUploadReminderState: [
      () => Lumora.uploadReminder.setUploadReminderState(token(), { enabled: false, schedule: '' }),
      anything,
    ],
  },
  user: {
    getProfile: [
      () => Lumora.user.getProfile(token()),
      having({ country: 'United States', stats: having({ paired_frames: 3 }), permissions: anything }),
    ],
    setProfile: [() => Lumora.user.setProfile(token(), { first_name: 'Hanna' }), { success: true }],
    getUserConfig: [
      () => Lumora.user.getUserConfig(token()),
      having({ features: expect.arrayContaining(['gifting']), config: having({ max_video_length: number }) }),
    ],
    getAllUserFeatures: [
      () => Lumora.user.getAllUserFeatures(token()),
      having({ features: listOf({ name: text, tier: number }) }),
    ],
    getUserDetail: [() => Lumora.user.getUserDetail(token(), 'none'), { none: '' }],
    setUserDetail: [() => Lumora.user.setUserDetail(token(), { name: 'a', value: 'b' }), anything],
    deleteAccount: [() => Lumora.user.deleteAccount(token('daniel'), person('daniel').id, 'lumora123'), true],
  },
  userActivities: {
    getUserActivities: [
      () => Lumora.userActivities.getUserActivities(token()),
      { activities: listOf({ timestamp: number, username: text, message: text }) },
    ],
  },
};
