import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { selectFriends } from '@/state/selectors';

/** Absent once the friendship has ended. Whoever was asked by address goes by it until they sign up. */
export const useFriend = (username: string | undefined) =>
  useSelector((state: RootState) => {
    if (!username) return undefined;
    const friends = selectFriends(state);
    return (
      friends.find(friend => friend.username === username) ??
      friends.find(friend => friend.email === username)
    );
  });
