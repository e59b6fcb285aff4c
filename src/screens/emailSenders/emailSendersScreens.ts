import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const emailSendersScreens = {
  EmailManageSenders: lateScreen(
    async () => (await import('./manage/EmailManageSenders')).EmailManageSenders,
  ),
  EmailManageSendersBlocked: lateScreen(
    async () => (await import('./manage/EmailManageSendersBlocked')).EmailManageSendersBlocked,
  ),
  EmailManageSendersContent: lateScreen(
    async () => (await import('./manage/EmailManageSendersContent')).EmailManageSendersContent,
  ),
  EmailRequestsAddFriend: lateScreen(
    async () => (await import('./manage/EmailRequestsAddFriend')).EmailRequestsAddFriend,
  ),
  EmailRequestsContent: lateScreen(
    async () => (await import('./requests/EmailRequestsContent')).EmailRequestsContent,
  ),
  EmailRequestsContentActivity: lateScreen(
    async () => (await import('./requests/EmailRequestsContentActivity')).EmailRequestsContentActivity,
  ),
  OnboardingEmailShield: lateScreen(
    async () => (await import('./OnboardingEmailShield')).OnboardingEmailShield,
  ),
} satisfies ScreenTable;
