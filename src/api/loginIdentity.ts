import { jwtDecode } from 'jwt-decode';
import type { LoginIdentity } from '@/core/records/accountRecords';

type Claims = Omit<LoginIdentity, 'token'> & { identifier?: string };

/** Fails on a token that is none. */
export function identityOf(token: string): LoginIdentity {
  const { username, email, firstName, lastName, userProfileId } = jwtDecode<Claims>(token);
  return { token, username, email, firstName, lastName, userProfileId };
}

/** The name of the token at the service, which revoking it needs. */
export const tokenIdentifier = (token: string) => jwtDecode<Claims>(token).identifier;
