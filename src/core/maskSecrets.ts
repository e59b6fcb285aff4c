const MASK = '…';
const SECRET_NAME = '(?:token|password|secret|signature|authorization|authcode|policy|credential)[\\w-]*';
/** In quotes, which are escaped where JSON stands inside JSON, or bare up to the next separator. */
const VALUE = String.raw`\\"(?:(?!\\").)*\\"|"(?:[^"\\]|\\.)*"|'[^']*'|[^\s&,;"'{}[\]\\]+`;

const NAMED_SECRET = new RegExp(String.raw`(${SECRET_NAME}\\?["']?\s*[:=]\s*)(?:${VALUE})`, 'gi');
const AUTHORISATION = /\b(Bearer|Basic) [\w.~+/=-]+/g;
const SESSION_TOKEN = /\beyJ[\w-]*\.[\w-]+\.[\w-]*/g;

/** A text for a log that leaves the phone: without tokens, passwords and authorisation values. */
export const maskSecrets = (text: string) =>
  text.replace(AUTHORISATION, `$1 ${MASK}`).replace(SESSION_TOKEN, MASK).replace(NAMED_SECRET, `$1${MASK}`);
