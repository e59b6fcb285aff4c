/*
 * Draws one album as a square card sized for two columns, with its name and photo count laid over
 * the cover. Whether the album has thumbnails decides the look of the whole card: white, shadowed
 * text over pictures, or grey text over a placeholder icon. A press goes through a guarded button
 * that checks the connection and hands the album's id to the caller.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { Album } from '@/core/records/albumRecords';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { EmptyIconThumbnail } from '@/screens/playlists/shared/EmptyIconThumbnail';
import { IconCount } from '@/screens/playlists/shared/IconCount';
import { Thumbnails } from '@/screens/playlists/shared/Thumbnails';
import { textShadow } from '@/screens/playlists/shared/thumbnailStyles';

/** Beside the cards and between them. */
const MARGINS = 41;

interface CloudAlbumItemProps {
  album: Album;
  /**
   * Takes the id so that one function can serve all cards. It should keep its identity between
   * renders, or `memo` on the card has no effect.
   */
  openAlbum: (id: number) => void;
}

/** The square card of a cloud album; one that friends fill carries their badge. */
export const CloudAlbumItem = memo(function CloudAlbumItem({ album, openAlbum }: CloudAlbumItemProps) {
  const { id, name, type, count, thumbs } = album;
  const hasCover = thumbs.length > 0;
  // A window 375 wide gives (375 - 41) / 2 = 167 for each side. The hook re-renders the card when
  // the window changes, so the square follows a rotation.
  const side = (useWindowDimensions().width - MARGINS) / 2;
  return (
    <GuardedButton
      id="CloudAlbumItem"
      testID="CloudAlbumItem"
      checkConnection
      onPress={() => openAlbum(id)}
      style={[styles.card, { width: side, height: side }]}
    >
      <View style={styles.clipped}>
        {hasCover ? (
          <Thumbnails thumbs={thumbs} width={side} height={side} />
        ) : (
          <EmptyIconThumbnail iconName="album" />
        )}
        <View style={styles.texts}>
          <NText
            text={name}
            typeScale="heading3"
            color={hasCover ? 'white' : 'textGrey'}
            numberOfLines={1}
            style={hasCover && textShadow}
          />
          <IconCount
            iconName="photo-small"
            iconSize={18}
            count={count}
            color={hasCover ? 'white' : undefined}
            withShadow={hasCover}
            countStyle={styles.count}
          />
        </View>
        {type === 'Email' && name !== 'My Uploads' && (
          <View style={styles.badge}>
            <LumoraIcon name="friends-solid" testID="Friends" size={24} color="white" />
          </View>
        )}
      </View>
    </GuardedButton>
  );
});

/**
 * The radius of 8 stands twice: `card` rounds the background and shadow, while `clipped` cuts the
 * thumbnails to the same corners. Change both together.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    backgroundColor: color.white,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.18)',
  },
  clipped: { flex: 1, borderRadius: 8, overflow: 'hidden' },
  texts: { position: 'absolute', top: 8, left: 12, right: 12 },
  count: { fontSize: 14 },
  badge: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    padding: 4,
    borderRadius: 16,
    backgroundColor: color.orange,
  },
});
