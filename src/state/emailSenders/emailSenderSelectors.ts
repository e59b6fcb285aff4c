import type { RootState } from '../rootState';

/** Absent until the waiting senders were read. */
export const selectEmailRequestsCount = (state: RootState) => state.emailShield.data?.requests?.data?.length;
