import { useStore } from 'react-redux';
import i18n from '@/i18n/i18n';
import { useShowToastError } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';

/** Most requests about events fail without a reason; a lost connection is the one that the phone knows itself. */
export function useShowFailure() {
  const { getState } = useStore<RootState>();
  const showError = useShowToastError();
  return (reason?: unknown) =>
    void showError(selectIsConnected(getState()) ? reason : i18n.t('common.noInternetConnection'));
}
