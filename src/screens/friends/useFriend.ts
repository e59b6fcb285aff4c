import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectFriends } from '@/state/selectors';

/** Absent once the friendship has ended. */
export const useFriend = (username: string | undefined) =>
  useSelector((state: RootState) => selectFriends(state).find(friend => friend.username === username));
