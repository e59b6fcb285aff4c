import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/image/Image';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { screenWidth } from '@/platform/screenSize';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';

const width = screenWidth * 0.65;
const height = width * 0.95;
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.25)'] as const;
const whatMembersDo = ['download', 'like', 'chat'] as const;

function Cover({ url, orientation }: { url: string; orientation: number | undefined }) {
  const relayed = useRelayedUrl();
  return (
    <>
      <Image
        source={{ uri: relayed(url) }}
        {...{ orientation, width, height }}
        resizeMode="cover"
        isProgress
      />
      <LinearGradient colors={shade} style={styles.strip}>
        {whatMembersDo.map(name => (
          <NIcon key={name} name={name} size={24} color={color.white} style={styles.glyph} />
        ))}
      </LinearGradient>
    </>
  );
}

/** An album as the top of a stack of prints. */
export function PlaylistInvitePreview(props: { cover: Thumbnail | undefined }) {
  // Each reload of the invitations may bring another URL for the same photo.
  const [cover] = useState(props.cover);
  return (
    <View aria-hidden style={styles.stack}>
      <View style={[styles.card, styles.behind]} />
      <View style={styles.card}>
        {cover?.url ? (
          <Cover url={cover.url} orientation={cover.orientation} />
        ) : (
          <NIcon name="photo" size={60} color={color.mistBlue04} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { alignSelf: 'center', marginTop: 28, marginBottom: 32 },
  card: {
    width,
    height,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: color.mistBlue02,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)',
  },
  behind: {
    position: 'absolute',
    opacity: 0.5,
    transformOrigin: 'top',
    transform: [{ translateY: -7 }, { scale: 0.96 }],
  },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 24,
    paddingBottom: 12,
  },
  glyph: {
    textShadowColor: 'rgba(0, 0, 0, 0.4)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
});
