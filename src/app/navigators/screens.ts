import { type ComponentType, lazy } from 'react';
import type { RouteName } from '@/navigation/routeParams';

/** A screen's code is fetched when it is first opened. */
const screen = (load: () => Promise<ComponentType>) => lazy(async () => ({ default: await load() }));

/** The screens by route; a route that is missing here opens a plain page that says so. */
export const screens: Partial<Record<RouteName, ComponentType>> = {};
