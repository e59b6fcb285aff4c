import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { useRouteParams } from '@/navigation/navigation';

/** An invited person cannot join a shared frame; its owner may withdraw the invitation. */
export function UnableToJoinDialog() {
  const { removeFrameMember } = useRouteParams<'UnableToJoinDialog'>();
  return (
    <ActionDialog
      titleTl="sharedFrame.unableToJoinFrame"
      descriptionTl="sharedFrame.unableToJoinFrameDescription"
      isVertical
      buttons={[
        {
          tl: 'frames.removeInvitation',
          textColor: 'red',
          onPress(close) {
            removeFrameMember?.();
            close();
          },
        },
        { tl: 'common.cancel', textColor: 'blue' },
      ]}
    />
  );
}
