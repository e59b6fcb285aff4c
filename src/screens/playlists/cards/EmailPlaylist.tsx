/*
 * Chooses between three cards for the playlist of e-mailed photos: an onboarding offer, an empty
 * card, and a card with a cover and counts. A flag in the store decides first and picture_count
 * second, so the card swaps by itself when either changes. The two later cards read the number of
 * waiting requests from the store and open the same PlaylistContent screen with the playlist's id.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistContentCount, useSpokenContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { selectEmailRequestsCount, selectIsEmailShieldOnboardingInitialized } from '@/state/selectors';
import { CoverButton } from './CoverButton';
import { CoverCard } from './CoverCard';
import { countColors } from './countColors';
import { EmailPlaylistOnboarding } from './EmailPlaylistOnboarding';
import { EmailRequestInfo, emailRequestText } from './EmailRequestInfo';
import { ImageThumbnail } from './ImageThumbnail';
import { PlaylistBadge } from './PlaylistBadge';
import { PlaylistTitle } from './PlaylistTitle';
import type { PlaylistCardProps } from './playlistCardProps';

type EmailCardProps = Pick<PlaylistCardProps, 'playlist'>;

/** The card of the photos that people e-mailed. */
export function EmailPlaylist({ playlist }: EmailCardProps) {
  const isIntroduced = useSelector(selectIsEmailShieldOnboardingInitialized);
  // The flag is tested before the photo count, so even a playlist that holds photos shows the
  // onboarding until the flag is set.
  if (!isIntroduced) return <EmailPlaylistOnboarding />;
  // A count of 0 and a missing count both lead to the empty card.
  return playlist.picture_count ? (
    <EmailPlaylistItem playlist={playlist} />
  ) : (
    <EmailPlaylistEmpty playlist={playlist} />
  );
}

function EmailPlaylistEmpty({ playlist: { id, name } }: EmailCardProps) {
  const { push } = useAppNavigation();
  // A number that the store does not have becomes 0, which shows the plain heading; with 2
  // requests the pill takes the place of the heading.
  const requests = useSelector(selectEmailRequestsCount) ?? 0;
  return (
    <View style={thumbnailStyles.thumbContainer}>
      <CoverButton onPress={() => push('PlaylistContent', { playlistId: id })} style={styles.centred}>
        <LumoraIcon name="email" testID="email" size={65} color="mistBlue03" />
        {requests > 0 ? (
          <EmailRequestInfo count={requests} />
        ) : (
          <NText
            tl="emailShield.emailedPhotos"
            typeScale="heading3"
            color="mistBlue04"
            numberOfLines={1}
            mt={5}
          />
        )}
        <NText typeScale="bodySmall" color="mistBlue04" numberOfLines={1} style={styles.address}>
          {name}
        </NText>
      </CoverButton>
    </View>
  );
}

/**
 * The title here is the translated text, while the empty card also prints the playlist's own name
 * below.
 */
function EmailPlaylistItem({ playlist: { id } }: EmailCardProps) {
  const t = useTranslate();
  const { push } = useAppNavigation();
  const requests = useSelector(selectEmailRequestsCount) ?? 0;
  const name = t('emailShield.emailedPhotos');
  // With 0 requests both emailRequestText and the overlay are false, so the spoken details and the
  // picture agree that nobody waits.
  return (
    <CoverCard
      name={name}
      details={[...useSpokenContentCount(id), emailRequestText(t, requests)]}
      withBackground
      cover={<ImageThumbnail id={id} />}
      badge={<PlaylistBadge id={id} />}
      overlay={requests > 0 && <EmailRequestInfo count={requests} />}
      onPress={() => push('PlaylistContent', { playlistId: id })}
    >
      <PlaylistTitle iconName="email" title={name} />
      <PlaylistContentCount id={id} {...countColors(true)} style={thumbnailStyles.contentDescription} />
    </CoverCard>
  );
}

/**
 * The address is out of the layout flow, pinned 10 from the bottom, so the icon and the heading
 * are centred without regard to it; the bottom padding of 12 lifts them by 6.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 12 },
  address: { position: 'absolute', top: 'auto', bottom: 10, left: 16, right: 16, textAlign: 'center' },
});
