import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SagaIterator } from 'redux-saga';
import { Lumora } from '@/api/lumora';
import { bindings } from '@/app/bindings';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { runHandler } from './testing/runHandler';

// The table lists what each request that needs no more than one call does. After a change that is meant, such as a
// field with another name, `REWRITE=1 npx jest standardHandlers` writes the rows anew, for the diff to be read.

const TABLE = join(__dirname, 'standardHandlers.tsv');

const nameOf = new Map(Object.entries(types).map(([name, type]) => [type as string, name]));

/** Whether a handler expects a list or a record, it finds nothing in it. */
const response: unknown[] = [];

function write(value: unknown): string {
  if (value === response) return 'response';
  if (Array.isArray(value)) return `[${value.map(write).join(', ')}]`;
  if (typeof value !== 'object' || value === null) return String(value);
  if ('errors' in value) return `formError(${write((value.errors as { _error?: unknown })._error)})`;
  const fields = Object.entries(value)
    .filter(([, inner]) => inner !== undefined && typeof inner !== 'function')
    .map(([name, inner]) => (name === inner ? name : `${name}: ${write(inner)}`));
  return `{${fields.join(', ')}}`;
}

const writeCall = (name: string, args: unknown[]) => `${name}(${args.map(write).join(', ')})`;

/** Puts one function in the place of everything that the facade can ask for. */
function replaceFacade(ask: (call: string) => Promise<unknown>) {
  for (const [member, methods] of Object.entries(Lumora as unknown as Record<string, object>)) {
    for (const method of Object.keys(methods)) {
      const replacement = (...args: unknown[]) => ask(writeCall(`${member}.${method}`, args));
      Object.assign(methods, { [method]: replacement });
    }
  }
}

/** Every field holds its own name, so that a row reads like source text; all of them at once read as "...". */
const payloadWith = (callbacks: Record<string, unknown>) =>
  new Proxy(callbacks, {
    get: (_, field) => (typeof field === 'string' ? (callbacks[field] ?? field) : undefined),
    ownKeys: () => [...Object.keys(callbacks), '...'],
    getOwnPropertyDescriptor: (_, field) => ({
      value: callbacks[String(field)] ?? field,
      enumerable: true,
      configurable: true,
      writable: true,
    }),
  });

async function run(request: string, reply: () => Promise<unknown>) {
  const calls: string[] = [];
  const answers: string[] = [];
  replaceFacade(call => {
    calls.push(call);
    return reply();
  });
  const callback =
    (name: string) =>
    (...values: unknown[]) =>
      answers.push(writeCall(name, values));
  const payload = payloadWith({ resolve: callback('resolve'), reject: callback('reject') });
  const handler = bindings.find(({ type }) => nameOf.get(type) === request)?.handler;
  const { sent } = runHandler(
    handler as (action: unknown) => SagaIterator,
    { payload },
    {
      user: { token: 'token', username: 'username', userProfileId: 7 },
    },
  );
  await jest.advanceTimersByTimeAsync(10_000);
  const actions = sent.map(({ type, payload: carried }) =>
    carried === undefined ? nameOf.get(type) : `${nameOf.get(type)} ${write(carried)}`,
  );
  return { call: calls.join(', '), sends: actions.join(', '), answers: answers.join(', ') };
}

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['logEvent', 'logAction'] as const) {
    jest.spyOn(analytics, method).mockReturnValue(undefined);
  }
});

const [head = '', ...rows] = readFileSync(TABLE, 'utf8').trimEnd().split('\n');
const found: string[] = [];

afterAll(() => {
  if (process.env.REWRITE && found.length === rows.length)
    writeFileSync(TABLE, `${[head, ...found].join('\n')}\n`);
});

test.each(rows.map(row => row.split('\t')))('%s', async (request = '', call, ...outcomes) => {
  const served = await run(request, () => Promise.resolve(response));
  const refused = await run(request, () => Promise.reject('error'));
  found.push([request, ...Object.values(served), refused.sends, refused.answers].join('\t'));
  if (process.env.REWRITE) return;
  const [sends, answers, sendsOnFailure, answersOnFailure] = outcomes;
  expect({ served, refused }).toEqual({
    served: { call, sends, answers },
    refused: { call, sends: sendsOnFailure, answers: answersOnFailure },
  });
});
