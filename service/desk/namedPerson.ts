/*
 * Finds the person a desk request names, by the username in the query or else the body; an unknown
 * one is not found.
 */
import { requiredText } from '../http/fields';
import type { Call } from '../http/routes';
import { notFound } from '../http/serviceError';
import { findPerson } from '../world/findRecords';

/** Whom a request of the desk is about. */
export function namedPerson({ world, body, query }: Call) {
  const person = findPerson(world, query.get('username') ?? requiredText(body, 'username'));
  if (!person) throw notFound('Person');
  return person;
}
