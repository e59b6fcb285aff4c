import { useRef, useState } from 'react';

type ContentId = string | number;

interface LikeChange<Item> {
  /** True to like. */
  value: boolean;
  contentId: ContentId;
  content: Item;
}

export interface LikeRequest<Item> extends LikeChange<Item> {
  /** The user did not tap again: an earlier request may have undone this one. */
  isRepeat: boolean;
  /** For when the stored likes tell the outcome. */
  callback: (isAccepted: boolean) => void;
}

interface Tap<Item> {
  change: LikeChange<Item>;
  isAccepted: boolean;
}

/** Likes show at once and stand, item by item, until the latest tap has been answered. */
export function usePendingLikes<Item>(changeLikeStatus: (request: LikeRequest<Item>) => void) {
  const [sessionLikes, setSessionLikes] = useState<Record<ContentId, { isLiked: boolean }>>({});
  const latestTaps = useRef(new Map<ContentId, Tap<Item>>());

  function send(change: LikeChange<Item>, isRepeat: boolean) {
    const { contentId, value } = change;
    const tap = { change, isAccepted: false };
    latestTaps.current.set(contentId, tap);
    setSessionLikes(likes => ({ ...likes, [contentId]: { isLiked: value } }));

    function callback(isAccepted: boolean) {
      const latest = latestTaps.current.get(contentId);
      if (latest === tap) {
        tap.isAccepted = isAccepted;
        setSessionLikes(({ [contentId]: _answered, ...others }) => others);
      } else if (isAccepted && latest?.isAccepted && latest.change.value !== value) {
        // Overtaken on its way, this request had the last word with the service.
        send(latest.change, true);
      }
    }
    changeLikeStatus({ ...change, isRepeat, callback });
  }

  return { sessionLikes, changeLike: (change: LikeChange<Item>) => send(change, false) };
}
