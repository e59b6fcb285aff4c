import type { RootState } from '../rootState';

export const token = (state: RootState) => state.user.token;
export const username = (state: RootState) => state.user.username;
export const userProfileId = (state: RootState) => state.user.userProfileId;
