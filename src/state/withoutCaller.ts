/**
 * The selectors and hooks that nothing calls today. They are part of the vocabulary of the store; any other export
 * without a caller fails the check.
 */
export { selectAccountArchiveStatus } from './account/accountSelectors';
export {
  selectMobLegibility,
  useSelectHasAddedPhotoSuccessTutorial,
  useSelectHasAddedPhotoUponOnboarding,
  useSelectHasUpgradedTiles,
  useSelectHasUpgradedWhatsNew,
  useSelectMobLegibility,
} from './account/appHooks';
export { isRehydrated, selectFacebook, selectInstagram, selectOnboarding } from './account/appSelectors';
export {
  selectUploadReminderClicked,
  selectUploadReminderHidden,
  useClearStore,
  useSelectAllUserFeatures,
  useSelectUserProfileId,
} from './account/userHooks';
export { selectorUserNotificationPermission } from './account/userStatsSelectors';
export {
  selectActivityFeedPhotos,
  useGetActivityFeedPhotos,
  useSelectActivityFeedData,
  useSelectActivityFeedPhotos,
  useSetActivityFeedSeen,
} from './activity/activityFeedHooks';
export {
  selectEventContributorsContent,
  selectEventCover,
  selectEventPlaylistIds,
  selectEventPlaylists,
  selectEvents,
  useCreateSelectOnboardingSteps,
} from './events/eventSelectors';
export {
  selectAllFrameSettings,
  selectColorSpecs,
  selectFrame,
  selectFrameSettings,
  selectFrameSpecs,
  useGetFrameState,
  useGetFrameStatus,
  useHideTutorial,
  useLoadFrameColors,
  useLoadFrameSettings,
  useLoadFrames,
  useLoadSharedFrameSettings,
  useSelectAllFrameSettings,
} from './frames/frameHooks';
export {
  selectCurrentFrameMemberRole,
  selectCurrentFramePlaylists,
  selectCurrentFramePlaylistsFiltered,
  selectCurrentFrameSpecs,
  selectFrameMemberRole,
  selectFrameMembers,
  selectFrameNeedUpdate,
  selectFrameStatusLoading,
  selectFrames,
  selectUnsharedFrame,
  selectUnsharedFrameCount,
  selectUnsharedFrameIds,
} from './frames/frameSelectors';
export { useGetFriendActivities } from './friends/friendHooks';
export {
  selectFrameGift,
  selectFrameGreetings,
  selectGiftContributor,
  selectGiftContributors,
  selectGiftCount,
  selectGiftPlaylistId,
  selectGiftSteps,
  selectGiftStepWithKey,
  useCreateSelectGiftIsCompletedById,
  useCreateSelectIsDoneGiftStepContent,
  useCreateSelectIsDoneGiftStepContributor,
  useCreateSelectIsDoneGiftStepDetail,
  useCreateSelectIsDoneGiftStepMessage,
  useCreateSelectIsDoneStep,
} from './gifts/giftSelectors';
export { useShowToast, useShowToastError, useToastErrorI18n, useToastI18n } from './notifications/toastHooks';
export {
  selectIsDoneAddSocialMediaPhotosTodo,
  selectIsDoneJoinMixMobileOnboarding,
  selectIsDoneSharedFrameMobileOnboarding,
  selectIsShowFrameOwnerMobileOnboarding,
  selectIsShowFrameShareTooltip,
  selectIsShowMixInvitedMobileOnboarding,
  selectIsShowNonFrameOwnerMobileOnboarding,
  selectIsShowSharedFrameInvitedMobileOnboarding,
  selectIsShowSharedPlaylistInvitedMobileOnboarding,
  selectIsTodoConnectGooglePhotosDone,
  selectIsTodoConnectGooglePhotosSkipped,
  selectIsTodoFacebookImportDone,
  selectIsTodoInstagramImportDone,
  selectIsTodoLikeDone,
  selectIsTodoLikeSkipped,
  selectIsTodoSharedFrameAddPlaylistDone,
  selectIsTodoSharedFrameAddPlaylistSkipped,
  selectIsTodoShareFrameDone,
  selectIsTodoShareFrameSkipped,
  selectIsTodoSharePlaylistSkipped,
  selectSharedPlaylistLikeCount,
  selectSharedPlaylistUploadCount,
} from './onboarding/onboardingSelectors';
export {
  selectGetSNSComment,
  selectSocialNames,
  useGetPlaylistContent,
  useGetPlaylistLikes,
  useGetSocialNames,
  useLikePlaylistContent,
  useUnlikePlaylistContent,
} from './playlists/playlistHooks';
export {
  selectEmailPlaylistIndex,
  selectGetPlaylistContentLoading,
  selectOrderedPlaylists,
  selectPlaylistById,
  selectPrintsNormalPlaylists,
  selectUserConfigMaxDynPlaylists,
} from './playlists/playlistSelectors';
export {
  useCreateSelectIsOnboardingTodoSkipped,
  useCreateSelectPlaylistMemberByPlaylistId,
} from './selectorHooks';
export { selectAbTesting } from './settings/abTestingSelectors';
export {
  useSetAccountSwitchSettings,
  useSetEmailShield,
  useSetLanguageLocally,
  useSetMobileLegibility,
} from './settings/accountSettingsHooks';
export { selectFacebookAuth, selectGoogleAuth, selectInstagramAuth } from './upload/socialAccountHooks';
