/*
 * Gives people and tests HTTP routes to steer the world around the application. A route changes
 * the desk or the world, and the desk writes events to the open streams, so listeners hear of a
 * change without asking. All routes share the one Desk they were made with, and therefore its
 * state, faults and logs. Pushes start as events of a world, which connectDesk has to join to the
 * desk before they reach a stream.
 */
import { pushKeys } from '../account/signInRoutes';
import { campaignCards } from '../contentCards/campaignCards';
import { isTrue, listOf, requiredText, textOf } from '../http/fields';
import { type Call, EventStream, open, type Route } from '../http/routes';
import { corsHeaders } from '../http/sendReply';
import { changeBadge } from '../notifications/badges';
import { findPerson, personById } from '../world/findRecords';
import type { World } from '../world/world';
import { type Desk, type Fault, newFrames } from './desk';
import { deskAccountRoutes } from './deskAccountRoutes';
import { deskFrameRoutes } from './deskFrameRoutes';
import { namedPerson } from './namedPerson';
import { samplePushRoutes } from './samplePushes';

interface DeskActions {
  desk: Desk;
  /** Starts again with the first people and pictures, or with those of a scenario. */
  reset: (scenario?: string) => void;
  /**
   * Called when the application is taken offline, before the new state is sent.
   */
  disconnect: () => void;
}

/** Push notifications of a world leave through the desk's event stream. */
export function connectDesk(desk: Desk, world: World) {
  world.events.on('push', ({ exceptKey, ...push }) => {
    const known = [...(world.store(pushKeys).get(push.username ?? '') ?? [])];
    // Keys a and b with exceptKey a leave only b. A named person without keys gives an empty set,
    // so only listeners without a key hear the push, while undefined sends it to every listener.
    desk.send('push', push, push.username ? new Set(known.filter(key => key !== exceptKey)) : undefined);
  });
}

function pushBadge(call: Call) {
  // The username only says whose badge it is, so it is kept out of the changes.
  const { username: _username, ...changes } = call.body;
  return changeBadge(call.world, namedPerson(call), changes);
}

/**
 * A username that matches somebody is replaced by the one on record, because the push keys are
 * looked up by it. An unknown one is kept as typed, and without one the push goes to every
 * listener.
 */
function pushNotification({ world, body }: Call) {
  const username = textOf(body.username);
  const notification = {
    ...(username && { username: findPerson(world, username)?.username ?? username }),
    title: textOf(body.title),
    body: textOf(body.body),
    data: Object(body.data) as Record<string, unknown>,
    opened: isTrue(body.opened),
  };
  world.events.emit('push', notification);
  return notification;
}

/** Starts the event stream on which the application's browser build hears pushes, permissions and connectivity. */
const eventStream = (desk: Desk, notificationKey: string | null) =>
  new EventStream(response => {
    response.writeHead(200, {
      ...corsHeaders,
      'content-type': 'text/event-stream',
      'cache-control': 'no-store',
      'x-accel-buffering': 'no',
    });
    // The headers have to be written first, since listen sends the current state at once.
    desk.listen(response, notificationKey);
  });

export function deskRoutes({ desk, reset, disconnect }: DeskActions): Route[] {
  // Merges only the top level: a new permissions object replaces the old one whole. A caller that
  // changes a single permission has to spread the existing ones in, as the permissions route does.
  const changeState = (changes: Partial<Desk['state']>) => {
    desk.state = { ...desk.state, ...changes };
    desk.send('state', desk.state);
    return desk.state;
  };
  /** The marketing service knows no token, so whoever used this browser last decides. */
  const sendCards = ({ world, origin, headers }: Call) => {
    const visitor = personById(world, world.lastVisitors.get(headers['user-agent'] ?? ''));
    // The desk's own cards go to everybody. The campaign cards are added only if the visitor last
    // seen with this user agent is known and gets content cards.
    const cards = [...desk.cards, ...(visitor?.getsContentCards ? campaignCards(origin) : [])];
    desk.send('cards', { cards });
    return { cards };
  };
  return [
    ...deskAccountRoutes,
    ...deskFrameRoutes,
    ...samplePushRoutes,
    open('GET /desk/people', ({ world }) =>
      world.people.map(({ username, email, firstName, lastName, password, id, country, archive, about }) => ({
        id,
        about,
        username,
        email,
        firstName,
        lastName,
        password,
        country,
        archive,
      })),
    ),
    open('GET /desk/playlists', ({ world }) =>
      world.playlists.map(({ id, name, ownerId, type }) => ({ id, name, ownerId, type })),
    ),
    open('GET /desk/events', ({ query }) => eventStream(desk, query.get('key'))),
    open('GET /desk/state', () => desk.state),
    open('POST /desk/state', ({ body }) => changeState(body)),
    open('POST /desk/cards', call => {
      // A body without cards keeps the present ones and just sends them again, while an empty list
      // removes them.
      if (call.body.cards !== undefined) desk.cards = listOf(call.body.cards);
      return sendCards(call);
    }),
    open('POST /desk/found-frames', ({ body }) =>
      changeState({ foundFrames: newFrames.filter(({ txt }) => listOf(body.models).includes(txt.model)) }),
    ),
    open('POST /desk/memory-warning', () => {
      desk.send('memoryWarning', {});
      return { success: true };
    }),
    open('POST /desk/offline', ({ body }) => {
      const offline = isTrue(body.offline);
      // Only going offline calls disconnect; coming back merely changes the state.
      if (offline) disconnect();
      return changeState({ offline });
    }),
    open('POST /desk/permissions', ({ body }) =>
      changeState({ permissions: { ...desk.state.permissions, ...(body as Record<string, string>) } }),
    ),
    open('GET /desk/next', () => desk.pendingFaults()),
    open('POST /desk/next', ({ body }) => {
      // The checked path comes last so that it replaces the raw one from the body. Without times
      // in the body, the fault applies to one response.
      desk.addFault({ ...(body as Partial<Fault>), path: requiredText(body, 'path') });
      return desk.pendingFaults();
    }),
    open('DELETE /desk/next', () => {
      desk.clearFaults();
      return [];
    }),
    open('POST /desk/badge', pushBadge),
    open('POST /desk/push', pushNotification),
    open('POST /desk/link', ({ body }) => {
      const link = { url: requiredText(body, 'url') };
      desk.send('link', link);
      return link;
    }),
    open('POST /desk/page', ({ body }) => {
      const page = {
        name: requiredText(body, 'name'),
        params: Object(body.params) as object,
        closesOthers: body.closesOthers === true,
      };
      desk.send('page', page);
      return page;
    }),
    open('POST /desk/expire-tokens', ({ world }) => {
      world.tokens.revokeAll();
      return { success: true };
    }),
    open('POST /desk/reset', ({ body }) => {
      // Faults and state are cleared before the world starts again. Only the three fields named
      // here go back to their first values; others in the state, such as shopSecret, stay as they
      // are.
      desk.clearFaults();
      changeState({ offline: false, permissions: {}, foundFrames: newFrames });
      reset(textOf(body.scenario));
      return { success: true };
    }),
    open('GET /desk/requests', () => desk.requests),
    open('DELETE /desk/requests', () => {
      // Empties the array in place, because the desk's field is readonly.
      desk.requests.length = 0;
      return [];
    }),
    open('GET /desk/log', () => desk.reports),
    open('POST /desk/log', call => {
      desk.report(call.body);
      // The application asks for its cards by logging this name. They reach it through the event
      // stream, not in this answer.
      if (call.body.name === 'requestContentCardsRefresh') sendCards(call);
      return { success: true };
    }),
    open('DELETE /desk/log', () => {
      desk.reports.length = 0;
      return [];
    }),
  ];
}
