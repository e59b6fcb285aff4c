import { useEffect } from 'react';
import { frontNavigation } from '@/navigation/navigation';
import type { RouteName, RouteParams } from '@/navigation/routeParams';
import { desk } from '@/platform/desk';

/** Opens the page that the local service's desk names. */
export function useDeskPages() {
  useEffect(
    () =>
      desk.on('page', ({ name, params }) =>
        frontNavigation.navigate(name as RouteName, params as RouteParams[RouteName]),
      ),
    [],
  );
}
