import { useMemo, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { FadeInDown, FadeOut, LinearTransition } from 'react-native-reanimated';
import { useCarousel } from '@/components/carousel/useCarousel';
import { LegacyTText } from '@/components/text/LegacyTText';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { InviteResponseButton } from '@/screens/onboarding/shared/InviteResponseButton';
import type { Acceptances, InvitationKind } from '@/screens/onboarding/shared/invitationAnswers';
import { DoLaterButton } from './DoLaterButton';
import { InvitationCard } from './InvitationCard';
import type { InvitationItem } from './invitationItems';

interface InvitationCarouselProps {
  items: readonly InvitationItem[];
  initialKey: string | undefined;
  acceptances: Acceptances;
}

const titles: Record<InvitationKind, TextKey> = {
  frame: 'sharedFrame.frameInvitation',
  gift: 'gifting.giftSetupInvitation',
  playlist: 'playlists.playlistInvitation',
};

const Page = (props: ViewProps) => (
  <Animated.View {...props} entering={FadeInDown.delay(300)} exiting={FadeOut} layout={LinearTransition} />
);

/** The cards, with the title and the answers of the one in view. */
export function InvitationCarousel({ items, initialKey, acceptances }: InvitationCarouselProps) {
  const t = useTranslate();
  const [page, setPage] = useState(0);
  const data = useMemo(() => items.map(item => ({ ...item, itemContainerComponent: Page })), [items]);
  const { CarouselComponent, PageIndicatorComponent } = useCarousel({
    data,
    initialKey,
    renderItem: ({ kind, inviteId }) => <InvitationCard kind={kind} inviteId={inviteId} />,
    onPageChange: setPage,
  });
  // After the last card has gone, the carousel rests on its gap for a moment.
  const index = Math.min(page, items.length - 1);
  const shown = items[index];
  const title: TextKey = shown && items.length === 1 ? titles[shown.kind] : 'onboarding.mobile.invitations';
  const count = { index: index + 1, length: items.length };
  useNewHeading(shown ? t(title, count) : '', shown?.key);
  if (!shown) return null;
  return (
    <>
      <Animated.View entering={FadeInDown.delay(100)} style={styles.title}>
        <LegacyTText
          role="heading"
          tl={title}
          tp={count}
          textStyle="title2"
          color="black"
          textAlign="center"
        />
      </Animated.View>
      <View style={styles.carousel}>
        {CarouselComponent}
        {PageIndicatorComponent}
      </View>
      <Animated.View entering={FadeInDown.delay(500)} style={index < page && styles.untouchable}>
        <InviteResponseButton kind={shown.kind} inviteId={shown.inviteId} acceptances={acceptances} />
      </Animated.View>
      <Animated.View entering={FadeInDown.delay(600)}>
        <DoLaterButton kind={shown.kind} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 46, marginBottom: 8, marginHorizontal: 25 },
  carousel: { width: '100%', flexGrow: 1 },
  // Nobody answers a card that they have not seen yet.
  untouchable: { pointerEvents: 'none' },
});
