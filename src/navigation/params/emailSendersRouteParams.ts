export interface EmailSendersRouteParams {
  EmailRequestsContentActivity:
    | {
        email?: string;
        requestIds?: (string | number)[];
        notificationId?: string;
        shouldGoBackToActivity?: boolean;
      }
    | undefined;
  EmailRequestsContent: { email?: string; requestIds?: (string | number)[] } | undefined;
  EmailManageSendersContent:
    | { email?: string; contentGroupId?: number; feature?: unknown; playlistId?: number }
    | undefined;
  OnboardingEmailShield: undefined;
  EmailManageSenders: { contentGroupId?: number; feature?: unknown; playlistId?: number } | undefined;
  EmailManageSendersBlocked: undefined;
  EmailRequestsAddFriend: { source?: string; email?: string; mobileLegibilityDisabled?: boolean } | undefined;
}
