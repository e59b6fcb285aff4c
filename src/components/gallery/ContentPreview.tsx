import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { Spinner } from '@/kit/display/Spinner';
import { KitImage } from '@/kit/image/KitImage';
import { KitText } from '@/kit/text/KitText';
import { isIOS } from '@/platform/os';
import type { VideoPageHandle } from './galleryItem';
import { VideoPlayback } from './VideoPlayback';

/** A picture of the service with whoever uploaded it, where the service tells. */
export interface UploadedPicture extends Partial<AlbumPicture> {
  userFullName?: string;
  userProfileId?: number;
  userAvatar?: { avatar?: { url?: string } };
}

interface ContentPreviewProps {
  item?: UploadedPicture;
  /** Called whenever the play button was used; the host pauses the video when the user leaves. */
  onVideoPlay?: (pause: () => void) => void;
  onVideoPause?: () => void;
  onVideoError?: (error: unknown) => void;
  /** The signed-in user, whose own pictures carry no name. */
  userId?: number;
  onImageForbiddenFetch?: (response: Response) => void;
}

function UploaderBadge({ userFullName = '', userAvatar }: UploadedPicture) {
  const { bottom } = useSafeAreaInsets();
  const words = userFullName.trim().split(/\s+/);
  return (
    // Phones with a bar at the bottom have a camera at the top.
    <View style={[styles.badge, { top: bottom > 0 ? 48 : 24 }]}>
      <MemberAvatar
        firstName={words[0]}
        lastName={words.at(-1)}
        source={userAvatar?.avatar?.url ? { uri: userAvatar.avatar.url } : undefined}
      />
      <KitText textStyle="headline" color="white" numberOfLines={1} style={styles.name}>
        {userFullName}
      </KitText>
    </View>
  );
}

/** A picture or video of the service over the whole page, fitted and upright. */
export function ContentPreview(props: ContentPreviewProps) {
  const { item = {}, onVideoPlay, onVideoPause, onVideoError, userId = 0, onImageForbiddenFetch } = props;
  const { width, height } = useSafeAreaFrame();
  const [isLoading, setIsLoading] = useState(false);
  const video = useRef<VideoPageHandle>(null);
  const { rotation = 0, videoUrl, previewUrl, userFullName, userProfileId } = item;
  const isUpright = rotation % 180 === 0;

  const picture = (
    <View style={[styles.page, { width, height }]}>
      <KitImage
        source={{ uri: previewUrl }}
        resizeMode="contain"
        priority="high"
        withProgress={isIOS && !videoUrl}
        style={{ width: isUpright ? width : height, height: isUpright ? height : width }}
        transform={[{ rotate: `${rotation}deg` }]}
        onImageForbiddenFetch={onImageForbiddenFetch}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
    </View>
  );

  return (
    <View key={item.id} style={[styles.page, { width, height }]}>
      {videoUrl ? (
        <VideoPlayback
          ref={video}
          url={videoUrl}
          isShown
          isFocus
          canPlay
          onPlay={() => onVideoPlay?.(() => video.current?.pauseVideo(true))}
          onPause={onVideoPause}
          onError={onVideoError}
        >
          {picture}
        </VideoPlayback>
      ) : (
        picture
      )}
      {isLoading && !videoUrl && !isIOS && <Spinner style={StyleSheet.absoluteFill} />}
      {!!userFullName && userId !== userProfileId && <UploaderBadge {...item} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    maxWidth: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 4,
    paddingRight: 16,
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  name: { flexShrink: 1, fontSize: 16 },
});
