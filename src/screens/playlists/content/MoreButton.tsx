import { HeaderButton } from '@/components/headers/HeaderButton';
import i18n from '@/i18n/i18n';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

interface MoreButtonProps {
  setDragMode?: ((isOn: boolean) => void) | undefined;
  setSelectMode?: (isOn: boolean) => void;
  isEventPlaylist?: boolean;
}

/** Opens everything else that can be done with the playlist. */
export function MoreButton(modes: MoreButtonProps) {
  const navigation = useAppNavigation();
  const { playlistId, frameId } = useRouteParams<'PlaylistContent'>();
  return (
    <HeaderButton
      icon="more-solid"
      label={i18n.t('common.more')}
      testID="btnMore"
      onPress={() => navigation.navigate('PlaylistContentActionSheet', { playlistId, frameId, ...modes })}
    />
  );
}
