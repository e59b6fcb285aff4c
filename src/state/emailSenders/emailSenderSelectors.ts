import type { EmailSenderRequest } from '@/core/records/emailSenderRecords';
import type { RootState } from '../rootState';

const nobody: EmailSenderRequest[] = [];

/** Absent until the waiting senders were read. */
export const selectEmailRequestsCount = (state: RootState) => state.emailShield.data?.requests?.data?.length;

export const selectEmailRequests = (state: RootState) => state.emailShield.data?.requests?.data ?? nobody;
export const selectAllowedSenders = (state: RootState) => state.emailShield.data.allowed;
export const selectBlockedSenders = (state: RootState) => state.emailShield.data.blocked;
