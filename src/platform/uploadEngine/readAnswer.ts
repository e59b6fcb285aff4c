import type { TransportAnswer } from './types';

const fieldOf = (body: unknown, name: string): unknown => Reflect.get(Object(body), name);

export const isAccepted = ({ status }: TransportAnswer) => status >= 200 && status < 300;

/** Only the service's own word counts: the sign-in page of a Wi-Fi network has status 200, too. */
export const isStored = (answer: TransportAnswer) =>
  isAccepted(answer) && fieldOf(answer.body, 'success') === true;

export const isStorageFull = (answer: TransportAnswer | undefined) =>
  fieldOf(answer?.body, 'name') === 'StorageFullError';
