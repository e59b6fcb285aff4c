/*
 * Serves the message and switch documents by file name, and lets the desk change the stored ones.
 * The desk routes merge the posted fields into the same objects that the reading route returns, so
 * the next read shows them and fields left out keep their value.
 */
import { type Call, open, type Route } from '../http/routes';
import { notFound } from '../http/serviceError';
import { personById } from '../world/findRecords';
import { documents, generalMessages, testSwitches } from './documents';

/** The documents are read without a token, so whoever signed in last with the same browser decides. */
function publishedDocument({ world, params, headers }: Call) {
  const file = params.file ?? '';
  // The language is optional: mobile_general_msgs_de.json captures de, while
  // mobile_general_msgs.json matches without a capture and gets English.
  const language = /^mobile_general_msgs(?:_(\w+))?\.json$/.exec(file);
  if (language) return generalMessages(language[1] ?? 'en');
  if (file === 'mobile_service_msgs.json') return world.store(documents).serviceMessage;
  if (file !== 'ab-testing.json') throw notFound(file);
  return testSwitches(world, personById(world, world.lastVisitors.get(headers['user-agent'] ?? '')));
}

export const systemMessageRoutes: Route[] = [
  open('GET /system-messages/mobile-messages/{file}', publishedDocument),
  open('GET /desk/switches', ({ world }) => world.store(documents).switches),
  open('POST /desk/switches', ({ world, body }) => Object.assign(world.store(documents).switches, body)),
  open('POST /desk/service-message', ({ world, body }) =>
    Object.assign(world.store(documents).serviceMessage, body),
  ),
];
