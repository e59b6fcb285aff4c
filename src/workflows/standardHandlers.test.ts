import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SagaIterator } from 'redux-saga';
import { Lumora } from '@/api/lumora';
import { bindings } from '@/app/bindings';
import * as types from '@/core/actionTypes';
import { analytics } from '@/platform/analytics';
import { runHandler } from './testing/runHandler';

// The table lists what each request that needs no more than one call does. Every field of a payload holds its own
// name, so that a row reads like source text.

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

async function run(request: string, fields: string[], reply: () => Promise<unknown>) {
  const calls: string[] = [];
  const responses: string[] = [];
  replaceFacade(call => {
    calls.push(call);
    return reply();
  });
  const callback =
    (name: string) =>
    (...values: unknown[]) =>
      responses.push(writeCall(name, values));
  const payload = {
    ...Object.fromEntries(fields.map(field => [field, field])),
    resolve: callback('resolve'),
    reject: callback('reject'),
  };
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
  return [calls.join(', '), actions.join(', '), responses.join(', ')];
}

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['logEvent', 'logAction'] as const) {
    jest.spyOn(analytics, method).mockReturnValue(undefined);
  }
});

const [, ...rows] = readFileSync(join(__dirname, 'standardHandlers.tsv'), 'utf8').trimEnd().split('\n');

test.each(rows.map(row => row.split('\t')))('%s', async (request = '', payload = '', call, ...outcomes) => {
  const fields = payload.split(' ').filter(Boolean);
  const [sent, answered, sentOnFailure, answeredOnFailure] = outcomes;
  expect(await run(request, fields, () => Promise.resolve(response))).toEqual([call, sent, answered]);
  const failed = await run(request, fields, () => Promise.reject('error'));
  expect(failed).toEqual([call, sentOnFailure, answeredOnFailure]);
});
