/*
 * Renders a header button that opens the action sheet for the playlist of the current route. The
 * mode setters received as props travel on as navigation parameters, which lets the sheet switch
 * dragging or selecting in the screen that it was opened from.
 */
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';

interface MoreButtonProps {
  setDragMode?: ((isOn: boolean) => void) | undefined;
  setSelectMode?: (isOn: boolean) => void;
  isEventPlaylist?: boolean;
}

/** Opens everything else that can be done with the playlist. */
export function MoreButton(modes: MoreButtonProps) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { playlistId, frameId } = useRouteParams<'PlaylistContent'>();
  return (
    <HeaderButton
      icon="more-solid"
      label={t('common.more')}
      testID="btnMore"
      onPress={() => navigation.navigate('PlaylistContentActionSheet', { playlistId, frameId, ...modes })}
    />
  );
}
