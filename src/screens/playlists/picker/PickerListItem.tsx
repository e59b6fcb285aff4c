/*
 * Draws one row of the picker: radio button, small cover, name and number of contents. The row
 * gets bare ids and reads record and count from the store itself, so the list above need not know
 * either. The playlist's kind then decides which name, icon, label and cover address are used, and
 * a press hands the id back to the caller.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { PlaylistMiniThumbnail } from '@/screens/playlists/shared/PlaylistMiniThumbnail';
import { PlaylistTypeLabel } from '@/screens/playlists/shared/PlaylistTypeLabel';
import {
  emptyPlaceholderIcons,
  playlistAlternateName,
  playlistTitleIcon,
} from '@/screens/playlists/shared/playlistKinds';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import { useCreateSelectFramePlaylistById, useCreateSelectPlaylistContentCountById } from '@/state/selectors';
import { pickerStyles } from './pickerStyles';
import { SelectRadioButton } from './SelectRadioButton';

interface PickerListItemProps {
  playlistId: number;
  /** The frame's numeric key. */
  frameId: number;
  /** Shows whether the frame plays this playlist. */
  select?: boolean;
  /**
   * Without it the row still shows but a press does nothing.
   */
  onPressItem?: (playlistId: number) => void;
}

/** A playlist of a frame, to choose from. */
export const PickerListItem = memo(function PickerListItem(props: PickerListItemProps) {
  // The row is memoised on its props, so it skips a render of its parent only if `onPressItem` is
  // the same function as before.
  const { playlistId, frameId, select = true, onPressItem } = props;
  const t = useTranslate();
  const relayedUrl = useRelayedUrl();
  const record = useSelector(useCreateSelectFramePlaylistById({ playlistId, frameId }));
  const count = useSelector(useCreateSelectPlaylistContentCountById({ playlistId })) ?? 0;
  // Records carry their kind under either of two fields; `playlist_type` wins if both are set.
  const kind = record?.playlist_type ?? record?.type ?? '';
  // A kind with an entry here is shown under a translated name, even if its record has a name of
  // its own. Otherwise `playlist_name` comes before `name`, and until the record is there the name
  // stays blank.
  const nameTl = playlistAlternateName[kind];
  const name = nameTl ? t(nameTl) : (record?.playlist_name ?? record?.name);
  const titleIcon = playlistTitleIcon[kind];
  // Covers of these two kinds have their address rewritten by `relayedUrl`; the others load from
  // the address as stored.
  const isRelayed = kind === 'google' || kind === 'favourite';
  return (
    <GuardedButton
      testID={`pickPlaylist-${playlistId}`}
      onPress={() => onPressItem?.(playlistId)}
      style={pickerStyles.row}
    >
      {select && <SelectRadioButton playlistId={playlistId} />}
      <PlaylistMiniThumbnail
        playlistId={playlistId}
        iconName={emptyPlaceholderIcons[kind] ?? 'playlist'}
        createUrlParameter={isRelayed ? relayedUrl : undefined}
        style={pickerStyles.thumbnail}
      />
      <View style={pickerStyles.description}>
        <View style={pickerStyles.titleLine}>
          {titleIcon && (
            <LumoraIcon name={titleIcon} testID={titleIcon} size={16} style={pickerStyles.titleIcon} />
          )}
          <KitText textStyle="title3" color="black" numberOfLines={1} style={pickerStyles.title}>
            {name}
          </KitText>
        </View>
        <View style={pickerStyles.countLine}>
          <KitText color="grey04">{String(count)}</KitText>
          {kind === 'google' && <PlaylistTypeLabel type="googlePhotos" containerStyle={pickerStyles.label} />}
        </View>
      </View>
    </GuardedButton>
  );
});
