import { Paths } from 'expo-file-system';

const CONTAINER = /\/Containers\/Data\/Application\/[^/]+\//g;

/** Each update of the application brings an iPhone's files to another folder; kept URLs have to follow. */
export function withPresentContainer(text: string): string {
  const [present] = Paths.cache.uri.match(CONTAINER) ?? [];
  return present ? text.replaceAll(CONTAINER, present) : text;
}
