import { type ComponentType, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { useTextsVersion } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { StyledTagText } from '@/components/text/StyledTagText';
import { fullNameOf } from '@/core/fullNameOf';
import i18n from '@/i18n/i18n';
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
  const { owner, frameName = '' } =
    useSelector((state: RootState) => selectFrameInvite(state)[inviteId]) ?? {};
  return (
    <Card
      message={i18n.t('onboarding.mobile.invitedYouToJoin', {
        name: fullNameOf(owner),
        collectionName: frameName,
      })}
      subText={i18n.t('onboarding.mobile.frameInviteDescription')}
    >
      <FrameInviteBezelModel inviteId={inviteId} />
    </Card>
  );
}

function GiftCard({ inviteId }: CardProps) {
  const { senderFirstName: inviterNames = '', recipientFirstName: recipientName = '' } = useSelector(
    useCreateSelectGiftById(inviteId),
  );
  const playlistName = i18n.t('gifting.receiverGift', { recipientName });
  return (
    <Card
      message={i18n.t('gifting.invitedYouToSetupGiftPlaylist', { inviterNames, recipientName, playlistName })}
      subText={i18n.t('gifting.youAddContentToSurprise', { recipientName })}
    >
      <GiftInvitePreview giftId={inviteId} />
    </Card>
  );
}

function PlaylistCard({ inviteId }: CardProps) {
  const invitation = useSelector((state: RootState) => selectPlaylistInvite(state)[Number(inviteId)]);
  const { owner, playlistName = '', coverUrls } = invitation ?? {};
  return (
    <Card
      message={i18n.t('playlists.playlistInvitationMessage.one', {
        inviterNames: fullNameOf(owner),
        playlistName,
      })}
      subText={i18n.t('playlists.playlistLikeAndComment')}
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
  useTextsVersion();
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
