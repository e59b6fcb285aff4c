/*
 * Answers GraphQL documents posted over HTTP by a signed-in person. The name of the document's one
 * field decides whether the caller's badge is changed by a mark or just read, and the reply holds
 * the selected parts of that badge record.
 */
import { textOf } from '../http/fields';
import { type Route, type SignedInCall, signedIn } from '../http/routes';
import { badgeOf, changeBadge, seenMarks } from './badges';
import { parseDocument, select } from './graphqlDocument';

const failure = (message: string, errorType = 'ValidationError') => ({
  data: null,
  errors: [{ message, errorType }],
});

/** Answers the badge query and the seen marks; every mark also reaches the subscribers. */
function answerDocument({ world, person, body, headers }: SignedInCall) {
  if (!headers['x-api-key']) return failure('The API key is missing', 'UnauthorizedException');
  // Null variables would make a $name argument throw and the document unreadable; Object() turns
  // them into an empty record.
  const field = parseDocument(textOf(body.query), Object(body.variables));
  if (!field) return failure('The document cannot be read');
  const badge = badgeOf(world, person.username);
  const mark = seenMarks[field.name];
  if (!mark && field.name !== 'getAppBadgeInfo') return failure(`Unknown field ${field.name}`);
  const record = mark ? changeBadge(world, person, mark(badge, field.args)) : badge;
  return { data: { [field.name]: select(record, field.selection) } };
}

export const graphqlRoutes: Route[] = [signedIn('POST /graphql', answerDocument)];
