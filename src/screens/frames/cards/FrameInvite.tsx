/*
 * Shows an invitation to another person's frame: a picture, a sentence naming the owner and the
 * answer buttons, all fed by the store's current frame. The picture's height is fixed when the
 * module loads: a screen 640 high at text scale 1 gives 640 - 420 - 75 = 145, less than a third of
 * the screen.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AnswerButtons } from '@/components/buttons/AnswerButtons';
import { fullNameOf } from '@/core/fullNameOf';
import type { FramesListEntry } from '@/core/records/framesListEntry';
import type { Person } from '@/core/records/personRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { textScale } from '@/kit/text/textScale';
import { screenHeight } from '@/platform/screenSize';
import { selectCurrentFrame } from '@/state/selectors';
import { FrameInviteBezelModel } from '../shared/FrameInviteBezelModel';
import { useFrameInviteAnswer } from './useFrameInviteAnswer';

/**
 * The space after the name belongs to the coloured part, so it goes too when there is no name.
 */
function FrameInviteDescription({ owner }: { owner: Person | undefined }) {
  const t = useTranslate();
  const name = fullNameOf(owner);
  return (
    <KitText textStyle="title3" color="black" textAlign="center" style={styles.description}>
      {!!name && <KitText color="blue">{`${name} `}</KitText>}
      {t('sharedFrame.invitedYouToJoin')}
    </KitText>
  );
}

/**
 * A component of its own, so that the hook runs only once an invitation exists. The key given to
 * it below is the memberId, so another invitation mounts it afresh and no state of the previous
 * answer carries over.
 */
const FrameInviteButtons = ({ invitation }: { invitation: FramesListEntry }) => (
  <AnswerButtons {...useFrameInviteAnswer(invitation)} />
);

/** On a small phone the picture gives way, so that the floating buttons of the tab cover neither answer. */
const pictureHeight = Math.min(screenHeight / 3, screenHeight - 420 - 75 * textScale);

/** An invitation to somebody else's frame. */
export const FrameInvite = memo(function FrameInvite() {
  const invitation = useSelector(selectCurrentFrame);
  if (!invitation?.framePk) return null;
  return (
    <>
      <FrameInviteBezelModel inviteId={invitation.framePk} height={pictureHeight} />
      <FrameInviteDescription owner={invitation.owner} />
      <FrameInviteButtons key={invitation.memberId} invitation={invitation} />
    </>
  );
});

const styles = StyleSheet.create({ description: { marginTop: 20, marginHorizontal: 48 } });
