import { ActionQuestion } from '@/components/dialogs/ActionQuestion';

/** Asks before a typed message is given up. `onDiscard` navigates away, which also closes the question. */
export function DiscardMessageQuestion({ onDiscard }: { onDiscard: () => void }) {
  return (
    <ActionQuestion
      titleTl="playlists.gifting.titleDiscardMessage"
      descriptionTl="playlists.gifting.bodyDiscardMessage"
      isVertical
      cancelButtonIndex={1}
      buttons={[
        {
          tl: 'playlists.gifting.discardAndExit',
          textColor: 'red',
          testID: 'DiscardAndExit',
          onPress: onDiscard,
        },
        { tl: 'playlists.gifting.stayHere', testID: 'StayHere' },
      ]}
    />
  );
}
