/*
 * Shows checkbox rows for a friend and for playlists, and a list of albums that can be unfolded.
 * The ticks of the first two rows share one record keyed by row index, while the disabled third
 * row has no handler.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CompoundList } from '@/components/rows/CompoundList';
import { FriendCheckboxRow } from '@/components/rows/FriendCheckboxRow';
import { PlaylistCheckboxRow } from '@/components/rows/PlaylistCheckboxRow';
import { samplePhoto } from './samplePhoto';

/**
 * The index is the id, the photo number and the base of the count: Holidays gets id 0 and "3
 * photos", Mountains id 4 and "7 photos".
 */
const albums = ['Holidays', 'Garden', 'Grandchildren', 'Cats', 'Mountains'].map((title, id) => ({
  id,
  title,
  line2: `${id + 3} photos`,
  coverPhotoBaseUrl: samplePhoto(id),
}));

export function RowSamples() {
  const [checked, setChecked] = useState<Record<number, boolean>>({ 1: true });
  // Goes to both the section and the list, so the two agree. Nothing sets it back to true, so the
  // list stays unfolded until the component is mounted anew.
  const [isShort, setIsShort] = useState(true);
  // Stores the opposite of the value it receives, so a row has to report its state before the
  // press: toggle(true, 1) gives { 1: false }. Copying the record keeps the ticks of the other
  // rows.
  const toggle = (isChecked: boolean, index: number) => setChecked({ ...checked, [index]: !isChecked });
  const thumbs = [{ url: samplePhoto(1) }, { url: 'second' }, { url: 'third' }];
  return (
    <View>
      <FriendCheckboxRow
        firstName="Ann"
        lastName="Baker"
        email="ann.baker@mail.example"
        index={0}
        checked={checked[0]}
        onPress={toggle}
      />
      <PlaylistCheckboxRow
        thumbs={thumbs}
        name="Familienfeiern und Geburtstage im Wohnzimmer"
        description="No Frame Assigned"
        index={1}
        checked={checked[1]}
        onPress={toggle}
      />
      <PlaylistCheckboxRow thumbs={[]} name="Empty" description="Kitchen" index={2} disabled />
      <CompoundList
        scrollEnabled={false}
        sections={[{ title: 'Albums', data: albums, footer: 'Show more', hideExtraItems: isShort }]}
        hideExtraItems={isShort}
        showExtraItems={() => setIsShort(false)}
        handlePress={() => {}}
      />
    </View>
  );
}
