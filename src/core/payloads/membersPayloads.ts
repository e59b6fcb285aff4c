export type MembersPayloads = {};
