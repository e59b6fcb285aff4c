import { useSelector } from 'react-redux';
import { config } from '@/platform/appConfig';
import type { RootState } from '@/state/rootState';
import { selectIsZyrCastEnabled, selectUsername } from '@/state/selectors';

const selectIsCastOffered = (state: RootState) =>
  selectIsZyrCastEnabled(state) || config.castTestUsers.includes(selectUsername(state) ?? '');

/** Testers get the cast button whatever the service's switch says. */
export const useIsCastOffered = () => useSelector(selectIsCastOffered);
