/*
 * Puts a person's picture and name side by side, centred, and leaves the picture out when only the
 * name is known.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarCount } from '@/components/avatar/AvatarCount';
import { mapAvatarFromProps } from '@/components/avatar/mapAvatarFromProps';
import type { Person } from '@/core/records/personRecords';
import { KitText } from '@/kit/text/KitText';

/** Says above the actions of a sheet whom they concern; without a person there is no picture. */
export function PersonHeader({ name, person }: { name: string | undefined; person?: Person | undefined }) {
  // The person is passed as the owner merely to fit the shape that the avatar mapping takes, hence
  // the highlight for owners is off.
  return (
    <View style={styles.row}>
      {person && (
        <AvatarCount avatars={mapAvatarFromProps({ sharing: { owner: person } })} highlighOwner={false} />
      )}
      <KitText textStyle="subhead" color="black" numberOfLines={1} style={styles.name}>
        {name}
      </KitText>
    </View>
  );
}

/**
 * The name shrinks, so a long one is cut and the picture keeps its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, padding: 12 },
  name: { flexShrink: 1 },
});
