/*
 * Maps the route names of the friends area to screens whose modules are imported through
 * `lateScreen`, while `satisfies` checks the table and keeps its exact keys.
 */
import { lateScreen } from '@/navigation/lateScreen';
import type { ScreenTable } from '@/navigation/screenTable';

export const friendsScreens = {
  AddFriend: lateScreen(async () => (await import('./edit/AddFriend')).AddFriend),
  FriendActivities: lateScreen(
    async () => (await import('./conversation/FriendActivities')).FriendActivities,
  ),
  FriendSettings: lateScreen(async () => (await import('./edit/FriendSettings')).FriendSettings),
  Friends: lateScreen(async () => (await import('./list/Friends')).Friends),
} satisfies ScreenTable;
