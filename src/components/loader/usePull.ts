import { useState } from 'react';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { useToast } from '@/state/notifications/toastHooks';

/** For a `RefreshControl`: it turns until `read` has ended, and says why nothing came. */
export function usePull(read: () => Promise<unknown>) {
  const toast = useToast();
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = useLastingCallback(() => {
    setRefreshing(true);
    void read()
      .catch(toast.fail)
      .finally(() => setRefreshing(false));
  });
  return { refreshing, onRefresh };
}
