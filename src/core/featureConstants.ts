/** Names of account features, as the service lists them. */
export const EXTENDED_VIDEO = 'extended_video';
export const IMGLY_PHOTO_SDK = 'mobile_photo_sdk';
export const IMGLY_VIDEO_SDK = 'mobile_video_sdk';
export const DIGITAL_SUCCESSION = 'digital_succession';

/** The getting-started lists; a user is offered one of them at most. */
export const FO_ONBOARDING = 'fo_onboarding';
export const NFO_ONBOARDING = 'nfo_onboarding';
export const MIX_INVITED_ONBOARDING = 'mix_invited_onboarding';
export const SF_INVITED_ONBOARDING = 'sf_invited_onboarding';
export const SP_INVITED_ONBOARDING = 'sp_invited_onboarding';

export type OnboardingKind =
  | typeof FO_ONBOARDING
  | typeof NFO_ONBOARDING
  | typeof MIX_INVITED_ONBOARDING
  | typeof SF_INVITED_ONBOARDING
  | typeof SP_INVITED_ONBOARDING;

/** Marks that are kept with the account, so that they follow the user to every device. */
export const MOBILE_ONBOARDING_FIRST_FRAME_PAIRED = 'firstFramePaired';
export const MOBILE_ONBOARDING_ASSIGNED_PLAYLIST_TO_FRAME = 'firstAssignedPlaylistToFrame';
export const MOBILE_ONBOARDING_FIRST_PLAYLIST_INVITE_RECEIVED = 'firstPlaylistInviteReceived';
export const MOBILE_ONBOARDING_FO_DONE = 'foDoneWithOnboarding';
/** Only an explicit false opens the list of users without a frame. */
export const MOBILE_ONBOARDING_NFO_DONE = 'nfoDoneWithOnboarding';
export const MOBILE_ONBOARDING_SP_INVITED_DONE = 'spInvitedDoneWithOnboarding';
export const MOBILE_ONBOARDING_SF_INVITED_DONE = 'sfInvitedDoneWithOnboarding';
export const MOBILE_ONBOARDING_MIX_INVITED_DONE = 'mixInvitedDoneWithOnboarding';
export const MOBILE_ONBOARDING_SP_UPLOAD = 'nfoSharedPlaylistUpload';
export const MOBILE_ONBOARDING_SP_LIKE = 'nfoSharedPlaylistLike';
export const MOBILE_ONBOARDING_SP_JOIN = 'spSharedPlaylistJoin';
export const MOBILE_ONBOARDING_SF_JOIN = 'sfSharedFrameJoin';
export const MOBILE_ONBOARDING_MIX_JOIN = 'mixSharedJoin';
export const ZYRCAST_INTRO = 'zyrcastIntro';
export const ZYRCAST_SCAN_GUIDE = 'zyrcastScanGuide';
export const ZYRCAST_CAST_TOOLTIP = 'zyrcastCastTooltip';
export const RECENTLY_UNARCHIVED = 'recentlyUnarchived';

/** One key for each step of the getting-started lists; also the route parameter of the screen that carries it out. */
export const PAIR_FRAME_TODO = 'pairFrameTodo';
export const ADD_PHOTO_TODO = 'addPhotoTodo';
export const SHARE_PLAYLIST_TODO = 'sharePlaylistTodo';
export const SHARED_FRAME_TODO = 'sharedFrameTodo';
/** The mark of this name holds the key of the source that was used last. */
export const ADD_SOCIAL_MEDIA_PHOTOS_TODO = 'addSocialMediaPhotosTodo';
export const CONNECT_GOOGLE_PHOTOS_TODO = 'connectGooglePhotosTodo';
/** The marks of the two imports count the imported items. */
export const FACEBOOK_IMPORT_TODO = 'facebookImportTodo';
export const INSTAGRAM_IMPORT_TODO = 'instagramImportTodo';
export const SHARED_PLAYLIST_ADD_PHOTO_TODO = 'sharedPlaylistAddPhotoTodo';
export const SHARED_FRAME_ADD_PLAYLIST_TODO = 'sharedFrameAddPlaylistTodo';
export const JOIN_PLAYLIST_TODO = 'joinPlaylistTodo';
export const JOIN_FRAME_TODO = 'joinFrameTodo';
export const LIKE_TODO = 'likeTodo';

/** A step's key with this ending is the mark of a step that the user skipped. */
export const TODO_SKIPPED_SUFFIX = '_skipped';
export const CONNECT_GOOGLE_PHOTOS_TODO_SKIPPED = `${CONNECT_GOOGLE_PHOTOS_TODO}${TODO_SKIPPED_SUFFIX}`;
export const SHARE_PLAYLIST_TODO_SKIPPED = `${SHARE_PLAYLIST_TODO}${TODO_SKIPPED_SUFFIX}`;
export const ADD_SOCIAL_MEDIA_PHOTOS_TODO_SKIPPED = `${ADD_SOCIAL_MEDIA_PHOTOS_TODO}${TODO_SKIPPED_SUFFIX}`;
export const SHARED_FRAME_TODO_SKIPPED = `${SHARED_FRAME_TODO}${TODO_SKIPPED_SUFFIX}`;
export const SHARED_FRAME_ADD_PLAYLIST_TODO_SKIPPED = `${SHARED_FRAME_ADD_PLAYLIST_TODO}${TODO_SKIPPED_SUFFIX}`;
export const LIKE_TODO_SKIPPED = `${LIKE_TODO}${TODO_SKIPPED_SUFFIX}`;

/** How the upload preview shows its items … */
export const UPLOAD_PREVIEW_MULTI = 'UPLOAD_PREVIEW_MULTI';
export const UPLOAD_PREVIEW_SINGLE = 'UPLOAD_PREVIEW_SINGLE';
/** … with or without its editing controls … */
export const UP_EDITING = 'UPLOAD_PREVIEW_EDITING';
export const UP_VIEW_ONLY = 'UPLOAD_PREVIEW_VIEW_ONLY';
/** … and what the items are for. */
export { UP_INTENT_DEFAULT, UP_INTENT_EVENT, UP_INTENT_GIFTING } from './records/uploadRecords';

/** The most items that the favourites playlist takes. */
export const MAX_FAVORITES = 2000;
export const MIME_TYPE_VIDEO = 'video/mp4';
export const zIndexRedDot = 9898;
