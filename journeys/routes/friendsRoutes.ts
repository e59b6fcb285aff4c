/*
 * Opens both friend screens on ruth, identified by username, not by id.
 */
import type { RouteSamples, Seeded } from './seeded';

const withRuth = ({ person }: Seeded) => ({ friend: { username: person('ruth').username } });

export const friendsRoutes: RouteSamples = { FriendActivities: withRuth, FriendSettings: withRuth };
