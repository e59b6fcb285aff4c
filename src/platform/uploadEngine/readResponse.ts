import type { TransportResponse } from './types';

const fieldOf = (body: unknown, name: string): unknown => Reflect.get(Object(body), name);

export const isAccepted = ({ status }: TransportResponse) => status >= 200 && status < 300;

/** Only the service's own word counts: the sign-in page of a Wi-Fi network has status 200, too. */
export const isStored = (response: TransportResponse) =>
  isAccepted(response) && fieldOf(response.body, 'success') === true;

export const isStorageFull = (response: TransportResponse | undefined) =>
  fieldOf(response?.body, 'name') === 'StorageFullError';
