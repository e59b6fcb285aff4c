import { type ComponentType, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { LegacyTText } from '@/components/text/LegacyTText';
import { StyledTagText } from '@/components/text/StyledTagText';
import { fullNameOf } from '@/core/fullNameOf';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { FrameInviteBezelModel } from '@/screens/frames/shared/FrameInviteBezelModel';
import { GiftInvitePreview } from '@/screens/onboarding/shared/GiftInvitePreview';
import type { InvitationKind } from '@/screens/onboarding/shared/invitationAnswers';
import type { RootState } from '@/state/rootState';
import { selectFrameInvite, selectPlaylistInvite, useCreateSelectGiftById } from '@/state/selectors';
import { PlaylistInvitePreview } from './PlaylistInvitePreview';

interface CardProps {
  inviteId: number | string;
}

function Card({ message, subText, children }: { message: string; subText: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Animated.View entering={FadeIn}>
        <StyledTagText text={message} tagStyles={tagStyles} style={styles.message} />
      </Animated.View>
      {children}
      <LegacyTText text={subText} textStyle="subhead" color="grey04" textAlign="center" />
    </View>
  );
}

function FrameCard({ inviteId }: CardProps) {
  const t = useTranslate();
  const { owner, frameName = '' } =
    useSelector((state: RootState) => selectFrameInvite(state)[inviteId]) ?? {};
  return (
    <Card
      message={t('onboarding.mobile.invitedYouToJoin', {
        name: fullNameOf(owner),
        collectionName: frameName,
      })}
      subText={t('onboarding.mobile.frameInviteDescription')}
    >
      <FrameInviteBezelModel inviteId={inviteId} />
    </Card>
  );
}

function GiftCard({ inviteId }: CardProps) {
  const t = useTranslate();
  const { senderFirstName: inviterNames = '', recipientFirstName: recipientName = '' } = useSelector(
    useCreateSelectGiftById(inviteId),
  );
  const playlistName = t('gifting.receiverGift', { recipientName });
  return (
    <Card
      message={t('gifting.invitedYouToSetupGiftPlaylist', { inviterNames, recipientName, playlistName })}
      subText={t('gifting.youAddContentToSurprise', { recipientName })}
    >
      <GiftInvitePreview giftId={inviteId} />
    </Card>
  );
}

function PlaylistCard({ inviteId }: CardProps) {
  const t = useTranslate();
  const invitation = useSelector((state: RootState) => selectPlaylistInvite(state)[Number(inviteId)]);
  const { owner, playlistName = '', coverUrls } = invitation ?? {};
  return (
    <Card
      message={t('playlists.playlistInvitationMessage.one', {
        inviterNames: fullNameOf(owner),
        playlistName,
      })}
      subText={t('playlists.playlistLikeAndComment')}
    >
      <PlaylistInvitePreview cover={coverUrls?.[0]} />
    </Card>
  );
}

const cards: Record<InvitationKind, ComponentType<CardProps>> = {
  frame: FrameCard,
  gift: GiftCard,
  playlist: PlaylistCard,
};

/** Who invites to what, a picture of it, and what joining means. */
export const InvitationCard = memo(function InvitationCard(props: CardProps & { kind: InvitationKind }) {
  const KindCard = cards[props.kind];
  return <KindCard inviteId={props.inviteId} />;
});

const tagStyles = { name: { fontFamily: FONT_FAMILY_BODY_BOLD } };

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 20,
    paddingBottom: 16,
  },
  message: { ...textStyles.body, color: color.black, textAlign: 'center' },
});
