import { type ComponentType, createElement } from 'react';
import type { RouteName } from './routeParams';

/** The screens of one domain, by route. */
export type ScreenTable = Partial<Record<RouteName, ComponentType>>;

/** Comes with the application because a start leads to it: a fetched one would follow an empty screen. */
export const firstScreen =
  (find: () => ComponentType): ComponentType =>
  props =>
    createElement(find(), props);
