/*
 * Lists the music and plays an excerpt of the piece that is tapped. A tap reports the key through
 * the route's onChange and sets preview, whose effect starts the playback and passes the buffering
 * state to the rows in a shared value. The screen stays open, so the last piece tapped is the last
 * one reported.
 */
import { Fragment, useCallback, useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { useRouteParams } from '@/navigation/navigation';
import { playExcerpt } from '@/platform/audioExcerpt';
import { type MusicTrack, music } from '@/state/playlists/castMusic';
import { MusicItem } from './MusicItem';
import { PickerPage } from './PickerPage';

/** The background music of a cast; choosing a piece plays a few seconds of it. */
export function TvMusicPicker() {
  const { musicType, onChange } = useRouteParams<'TvMusicPicker'>();
  const [preview, setPreview] = useState<MusicTrack>();
  const loadingOpacity = useSharedValue(0);

  // What playExcerpt returns becomes the effect's cleanup, which runs before the next excerpt
  // starts and when the screen goes. Nothing plays until the first tap.
  useEffect(() => {
    if (!preview) return undefined;
    const onBuffering = (isBuffering: boolean) => loadingOpacity.set(Number(isBuffering));
    return playExcerpt({ url: preview.url, startMs: preview.start, endMs: preview.end, onBuffering });
  }, [preview, loadingOpacity]);

  const select = useCallback(
    (track: MusicTrack) => {
      onChange?.(track.key);
      // A copy, so that the same piece starts over.
      setPreview({ ...track });
    },
    [onChange],
  );
  // The route's musicType is the value from when the screen was opened, so it marks a row only
  // until the first tap.
  const marked = preview?.key ?? musicType;
  return (
    <PickerPage tl="playlists.tv.music">
      {music.map((track, index) => (
        <Fragment key={track.key}>
          {index > 0 && <ButtonDivider />}
          <MusicItem
            track={track}
            isSelected={track.key === marked}
            loadingOpacity={loadingOpacity}
            onSelect={select}
          />
        </Fragment>
      ))}
    </PickerPage>
  );
}
