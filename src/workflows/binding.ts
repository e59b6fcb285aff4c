import type { SagaIterator } from 'redux-saga';
import type { ActionName, ActionOf } from '@/core/action';
import * as types from '@/core/actionTypes';

/**
 * - latest: a newer action of the type ends the running handler, and the caller of that hears `Replaced`; one that
 *   `joins` waits for its response instead
 * - latestByKey: the same, but only among actions with the same `key`; one without a key is never cancelled
 * - every: any number run side by side
 * - queued: one after another, in the order of arrival
 * - leading: an action that arrives while one is handled is passed over, and its caller hears `Replaced`, too
 */
export type BindingKind = 'latest' | 'latestByKey' | 'every' | 'queued' | 'leading';

export interface Binding {
  type: string;
  kind: BindingKind;
  handler: (action: never) => SagaIterator;
  /** Where `latestByKey` finds the key, if not in the action's `key`. */
  keyOf?: (action: never) => string;
}

type PayloadOf<Name extends ActionName> = NonNullable<ActionOf<Name>['payload']>;

const binding =
  (kind: BindingKind) =>
  <Name extends ActionName>(name: Name, handler: (action: ActionOf<Name>) => SagaIterator): Binding => ({
    // biome-ignore lint/performance/noDynamicNamespaceImportAccess: nearly every type is bound, none could be left out
    type: types[name],
    kind,
    handler,
  });

export const latest = binding('latest');
export const latestByKey = binding('latestByKey');
export const every = binding('every');
export const queued = binding('queued');
export const leading = binding('leading');

/** `latest` among the actions whose payloads name the same thing in these fields. */
export const latestPer = <Name extends ActionName>(
  fields: (keyof PayloadOf<NoInfer<Name>>)[],
  name: Name,
  handler: (action: ActionOf<Name>) => SagaIterator,
): Binding => {
  const keyOf = ({ payload }: { payload?: Record<string, unknown> }) =>
    `of ${JSON.stringify(fields.map(field => payload?.[field as string]))}`;
  return { ...latestByKey(name, handler), keyOf };
};

/** `latest` among the actions that concern the same thing, where no field of the payload tells it. */
export const latestBy = <Name extends ActionName>(
  keyOf: (action: ActionOf<NoInfer<Name>>) => string,
  name: Name,
  handler: (action: ActionOf<Name>) => SagaIterator,
): Binding => ({ ...latestByKey(name, handler), keyOf });
