import type { OnboardingKind } from '@/core/featureConstants';
import { frontNavigation } from './navigation';
import type { RouteParams } from './routeParams';

/** The getting-started to-dos that the user has started; the screens that complete one read it here. */
export interface MobileOnboardingSession {
  /** The key of the to-do being carried out. */
  mobileOnboarding?: string;
  /** The fields below hold the onboarding kind from whose list the to-do was started. */
  addPhoto?: OnboardingKind;
  connectGooglePhotos?: OnboardingKind;
  sharePlaylistTodo?: OnboardingKind;
  shareFrameTodo?: OnboardingKind;
  sharedPlaylistAddPhoto?: OnboardingKind;
  sfOnboardingAddPlaylist?: OnboardingKind;
  sharedFrameAddPlaylist?: OnboardingKind;
  /** The key of the to-do whose tooltip the assignment list or sheet shows. */
  activeOnboardingTodoToggle?: string;
  activeOnboardingTodoActionSheet?: string;
}

/** Long enough to see what the step has made. */
const PAUSE_MS = 1000;

let session: Readonly<MobileOnboardingSession> = {};
let opening: ReturnType<typeof setTimeout> | undefined;

/** The hand-over between the getting-started list and the screens on which its steps are carried out. */
export const gettingStarted = {
  get session() {
    return session;
  },

  /** A step leads away from the list; it takes the place of the one before. */
  begin(step: MobileOnboardingSession) {
    session = step;
  },

  /** Changes the step that is under way; a field given as undefined is forgotten. */
  update(fields: MobileOnboardingSession) {
    const entries = Object.entries({ ...session, ...fields });
    session = Object.fromEntries(entries.filter(([, value]) => value !== undefined));
  },

  isUnderWay: () => Object.keys(session).length > 0,

  /** The step has ended or was given up. */
  end() {
    session = {};
  },

  /** Opens the list over whatever is in front by then. The list opens once, however many ask for it meanwhile. */
  openListSoon(params: RouteParams['MobileOnboardingDialog'], pauseMs = PAUSE_MS) {
    clearTimeout(opening);
    opening = setTimeout(() => frontNavigation.navigate('MobileOnboardingDialog', params), pauseMs);
  },

  /** The same, with the choice of photo sources over the list. */
  openSourcesSoon(params: RouteParams['SocialMediaImport'], pauseMs = PAUSE_MS) {
    clearTimeout(opening);
    opening = setTimeout(() => {
      frontNavigation.navigate('MobileOnboardingDialog', params);
      frontNavigation.navigate('SocialMediaImport', params);
    }, pauseMs);
  },

  /** At sign-out: the next person gets neither the step nor its list. */
  reset() {
    clearTimeout(opening);
    session = {};
  },
};
