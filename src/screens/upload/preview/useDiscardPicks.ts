import { useStore } from 'react-redux';
import { useOpenWork } from '@/components/dialogs/openWork';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { isRouteOpen, useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { orientation } from '@/platform/orientation';
import { useDiscardQuestion } from '@/screens/upload/editor/useDiscardQuestion';
import type { RootState } from '@/state/rootState';
import { dropPicks } from './dropPicks';

/** Asks before the picked items, and all that was done to them, are given up. */
export function useDiscardPicks(isEditing: boolean, closePreview: () => void) {
  const store = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const ask = useDiscardQuestion();
  function discard() {
    orientation.lockPortrait();
    // The screen beneath stands upright; it is shown after the turn.
    setTimeout(() => {
      // The steps that follow the preview lie above it. It may have closed with the screen that it was opened for.
      if (isRouteOpen('UploadPreview')) navigation.returnTo('UploadPreview');
      closePreview();
      dropPicks(store, { type: types.CLEAR_SELECTED_ASSETS });
    });
  }
  useOpenWork(() => isEditing, discard);
  return () => {
    analytics.logEvent('header_null_tapped');
    ask(closeSheet => {
      closeSheet();
      discard();
    });
  };
}
