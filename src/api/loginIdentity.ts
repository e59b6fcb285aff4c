import { jwtDecode } from 'jwt-decode';
import type { LoginIdentity } from '@/core/records/accountRecords';
import { unreadableResponse } from './failures';

type Claims = Omit<LoginIdentity, 'token'> & { identifier?: string };

function claimsOf(token: string): Claims {
  try {
    return jwtDecode<Claims>(token);
  } catch {
    throw unreadableResponse();
  }
}

/** Fails on a token that is none, or that does not say whose it is. */
export function identityOf(token: string): LoginIdentity {
  const { username, email, firstName, lastName, userProfileId } = claimsOf(token);
  if (typeof username !== 'string' || !Number.isInteger(userProfileId)) throw unreadableResponse();
  return { token, username, email, firstName, lastName, userProfileId };
}

/** The name of the token at the service, which revoking it needs. */
export const tokenIdentifier = (token: string) => claimsOf(token).identifier;
