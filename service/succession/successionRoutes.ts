/*
 * Lets signed-in people keep a list of contacts who are to receive their photos, and lets those
 * contacts see who named them and reach the albums they inherit. Contact lists and transfers lie
 * in two stores keyed by the id of the person who made the plan, so the view from the other side
 * is found by searching the lists for an e-mail address that leads to the caller. Albums are
 * inherited only while the benefactor's transfer is complete. The desk route starts or completes a
 * transfer, and its owner can cancel it while it is waiting.
 */
import { namedPerson } from '../desk/namedPerson';
import { requiredText, textOf } from '../http/fields';
import { open, type Route, type SignedInCall, signedIn } from '../http/routes';
import { invalid, notFound } from '../http/serviceError';
import { findPerson, personById } from '../world/findRecords';
import type { Person } from '../world/records';
import type { World } from '../world/world';
import { type Contact, completeTransfer, contacts, contactsOf, startTransfer, transfers } from './transfers';

const MAX_CONTACTS = 5;

/**
 * Shared by adding and editing. The id is left out because addContact draws a new one, while the
 * PUT route keeps the one the contact has.
 */
function readContact({ body }: SignedInCall): Omit<Contact, 'id'> {
  const email = requiredText(body, 'email');
  if (!/.@.+\../.test(email)) throw invalid('The e-mail address is not valid');
  return {
    email,
    firstName: requiredText(body, 'firstName'),
    lastName: textOf(body.lastName),
    relationship: textOf(body.relationship),
  };
}

function addContact(call: SignedInCall) {
  const { world, person } = call;
  const list = contactsOf(world, person);
  const contact = { id: world.nextId(), ...readContact(call) };
  // The list does not hold the new contact yet, so four entries still leave room for a fifth and
  // five do not.
  if (list.length >= MAX_CONTACTS) throw invalid(`You can name ${MAX_CONTACTS} people`);
  if (list.some(({ email }) => email.toLowerCase() === contact.email.toLowerCase()))
    throw invalid('This person is named already');
  // Stores a new array, because contactsOf returns an unattached empty one for a person without an
  // entry and a push to that would be lost.
  world.store(contacts).set(person.id, [...list, contact]);
  return contact;
}

function ownContact({ world, person }: SignedInCall, id: unknown) {
  // The id comes as text from a path and in whatever form the client chose from a body. A missing
  // or unreadable one becomes NaN, which equals no id and ends in not found.
  const contact = contactsOf(world, person).find(entry => entry.id === Number(id));
  if (!contact) throw notFound('Contact');
  return contact;
}

/** The people who named this person. */
const benefactorsOf = (world: World, person: Person) =>
  [...world.store(contacts)].flatMap(([id, list]) => {
    // Compares accounts, not text, so a contact whose address has no account matches nobody. Only
    // the first match in a list is taken, and a benefactor therefore appears once at most.
    const contact = list.find(({ email }) => findPerson(world, email) === person);
    const benefactor = personById(world, id);
    return contact && benefactor ? [{ benefactor, contact }] : [];
  });

/** Albums whose owner's transfer is complete belong to the people they named. */
const inheritedAlbums = (world: World, person: Person) =>
  benefactorsOf(world, person)
    .filter(({ benefactor }) => world.store(transfers).get(benefactor.id)?.status === 'complete')
    .flatMap(({ benefactor }) => world.albums.filter(({ ownerId }) => ownerId === benefactor.id));

const ROOT = '/api/v3/digitalsuccession';

export const successionRoutes: Route[] = [
  signedIn(`GET ${ROOT}/contact`, ({ world, person }) => ({ contacts: contactsOf(world, person) })),
  signedIn(`POST ${ROOT}/contact`, addContact),
  signedIn(`PUT ${ROOT}/contact`, call => Object.assign(ownContact(call, call.body.id), readContact(call))),
  signedIn(`DELETE ${ROOT}/contact/{id}`, call => {
    // Throws for an unknown id before anything changes. It returns the very object from the stored
    // list, which lets the filter below compare by identity.
    const contact = ownContact(call, call.params.id);
    const others = contactsOf(call.world, call.person).filter(entry => entry !== contact);
    call.world.store(contacts).set(call.person.id, others);
    // With nobody left to receive the photos, the plan is withdrawn.
    if (others.length === 0) call.world.store(transfers).delete(call.person.id);
    return { success: true };
  }),
  signedIn(`GET ${ROOT}/me`, ({ world, person }) => ({
    contacts: benefactorsOf(world, person).map(({ benefactor, contact }) => ({
      id: benefactor.id,
      firstName: benefactor.firstName,
      lastName: benefactor.lastName,
      email: benefactor.email,
      relationship: contact.relationship,
    })),
  })),
  signedIn(`GET ${ROOT}/transfer`, ({ world, person }) => ({
    details: world.store(transfers).get(person.id) ?? {},
  })),
  signedIn(`DELETE ${ROOT}/transfer/cancel/{cancelToken}`, ({ world, person, params }) => {
    const transfer = world.store(transfers).get(person.id);
    // No transfer, a completed one and a wrong token all give the same answer. A completed
    // transfer can't be cancelled because the copies have been handed out by then.
    if (transfer?.status !== 'waiting' || transfer.cancelToken !== params.cancelToken)
      throw notFound('Transfer');
    world.store(transfers).delete(person.id);
    return { success: true };
  }),
  signedIn(`GET ${ROOT}/albums`, ({ world, person }) => ({
    albums: inheritedAlbums(world, person).map(({ id, title }) => ({ id, name: title })),
  })),
  signedIn('GET /api/v1/albums/{albumId}/download', ({ world, person, params }) => {
    const own = world.albums.filter(({ ownerId }) => ownerId === person.id);
    // The caller's own albums come first, then the inherited ones. An album of somebody else is in
    // neither list and ends in not found.
    const album = [...own, ...inheritedAlbums(world, person)].find(({ id }) => id === Number(params.albumId));
    if (!album) throw notFound('Album');
    return { success: true, message: `A link to ${album.title} is on its way to ${person.email}` };
  }),
  open('POST /desk/succession', call => {
    const { world, body } = call;
    const person = namedPerson(call);
    // Days that are missing, zero or unreadable become undefined, so the default of 30 in
    // startTransfer applies; 7 stays 7.
    return body.status === 'complete'
      ? completeTransfer(world, person)
      : startTransfer(world, person, Number(body.days) || undefined);
  }),
];
