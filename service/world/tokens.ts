import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { Person } from './records';

export interface TokenClaims {
  identifier: string;
  username: string;
  email: string;
  firstName: string;
  lastName: string;
  userProfileId: number;
  iat: number;
  exp: number;
  /** Counts the times this service has ended every session at once. */
  generation: number;
}

// Fixed, so that people stay signed in while the service restarts during development.
const SIGNING_KEY = 'lumora-local-service';
const TOKEN_DAYS = 90;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export const signText = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest('base64url');

function sameText(one: string, other: string) {
  return one.length === other.length && timingSafeEqual(Buffer.from(one), Buffer.from(other));
}

/** The session tokens of one service: issued here, checked here, ended one by one or all at once. */
export class Tokens {
  private readonly revoked = new Set<string>();
  private generation = 0;

  issue(person: Person): string {
    const { username, email, firstName, lastName, id } = person;
    const iat = Math.floor(Date.now() / 1000);
    const claims: TokenClaims = {
      identifier: randomUUID(),
      username,
      email,
      firstName,
      lastName,
      userProfileId: id,
      iat,
      exp: iat + TOKEN_DAYS * 86400,
      generation: this.generation,
    };
    const unsigned = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    return `${unsigned}.${signText(unsigned)}`;
  }

  read(token: string): TokenClaims | undefined {
    const [header, payload, signature] = token.split('.');
    if (!header || !payload || !signature || !sameText(signText(`${header}.${payload}`), signature))
      return undefined;
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as TokenClaims;
    const ended =
      this.revoked.has(`${claims.userProfileId}:${claims.identifier}`) ||
      claims.generation !== this.generation;
    return ended || claims.exp * 1000 < Date.now() ? undefined : claims;
  }

  /** Ends one session; an identifier that belongs to somebody else ends nothing. */
  revoke(personId: number, identifier: string) {
    this.revoked.add(`${personId}:${identifier}`);
  }

  revokeAll() {
    this.generation += 1;
  }
}
