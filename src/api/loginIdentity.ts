import { jwtDecode } from 'jwt-decode';
import type { LoginIdentity } from '@/core/records/accountRecords';
import i18n from '@/i18n/i18n';

type Claims = Omit<LoginIdentity, 'token'> & { identifier?: string };

function claimsOf(token: string): Claims {
  try {
    return jwtDecode<Claims>(token);
  } catch {
    throw new Error(i18n.t('common.errorOccured'));
  }
}

/** Fails on a token that is none. */
export function identityOf(token: string): LoginIdentity {
  const { username, email, firstName, lastName, userProfileId } = claimsOf(token);
  return { token, username, email, firstName, lastName, userProfileId };
}

/** The name of the token at the service, which revoking it needs. */
export const tokenIdentifier = (token: string) => claimsOf(token).identifier;
