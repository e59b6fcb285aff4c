export type FriendsPayloads = {};
