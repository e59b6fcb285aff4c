import { StepColumn } from '@/components/pages/StepColumn';
import { NText } from '@/components/text/NText';
import { useRouteParams } from '@/navigation/navigation';
import { PhoneSources } from './PhoneSources';
import { SocialSources } from './SocialSources';
import { useAssignStep } from './useAssignStep';
import { useReturnToStart } from './useReturnToStart';

/** The second step of a new album: where its first photos come from. */
export function NewPlaylistSource() {
  const { playlistName, isSharedAlbum } = useRouteParams<'NewPlaylistSource'>();
  const goOn = useAssignStep();
  const onFinishCreatePlaylist = useReturnToStart();
  return (
    <StepColumn>
      <NText tl="playlists.chooseYourPhotoSource" typeScale="heading2NotoSans" mb={12} />
      <PhoneSources
        onReady={assets =>
          goOn({ uploadAssets: true, assets, playlistName, isSharedAlbum, onFinishCreatePlaylist })
        }
      />
      <SocialSources />
    </StepColumn>
  );
}
