/*
 * Draws the plus button and opens the sheet with its offers, on a press or when the route brings
 * an upload prompt. `isOpen` only tells the button how to look; the sheet itself is a screen of
 * the navigation and reports back through `onClose`.
 */
import { useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { PlusButton } from '@/components/buttons/PlusButton';
import { PlusButtonState } from '@/components/plusButtonState';
import { NFO_ONBOARDING } from '@/core/featureConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { selectActiveMobileOnboarding } from '@/state/selectors';
import { AlbumPlusForm } from './AlbumPlusForm';
import { PlaylistFilter } from './playlistFilters';

/** The way to new photos and new albums from the Photos tab. */
export function AddPhoto() {
  const t = useTranslate();
  const { navigate, setParams } = useAppNavigation();
  const { filter } = useContext(PlaylistFilter);
  const { isShowPlusButton } = useContext(PlusButtonState);
  const isBeginner = useSelector(selectActiveMobileOnboarding) === NFO_ONBOARDING;
  const { uploadPrompt } = useRouteParams<'Photos'>();
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    setIsOpen(true);
    navigate('BottomSheetForm', {
      labelTl: 'playlists.newPlaylist',
      form: <AlbumPlusForm hasUpload={filter !== 'standard'} onClose={() => setIsOpen(false)} />,
    });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reminder opens it once
  useEffect(() => {
    // The parameter is cleared before the sheet opens. The effect then runs once more, finds
    // nothing and stops, and a later prompt counts as a change again.
    if (!uploadPrompt) return;
    setParams({ uploadPrompt: undefined });
    open();
  }, [uploadPrompt]);

  // Stands after the hooks, which must run in each render. A prompt therefore opens the sheet even
  // while the button is hidden.
  if (isBeginner || !isShowPlusButton) return null;
  return <PlusButton label={t('contents.addPhotosAndVideos')} isOpen={isOpen} onPress={open} />;
}
