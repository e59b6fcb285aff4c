/*
 * Shows the owner's name in a pill whose ground fades in while the list is scrolled. The fade is
 * computed from two shared values on the UI thread, so scrolling does not render the component
 * again. Without a name nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { fullNameOf } from '@/core/fullNameOf';
import { color } from '@/kit/theme/colorPalette';
import { useCreateSelectPlaylistSharingById } from '@/state/selectors';

interface OwnerLabelProps {
  playlistId: number;
  scroll: SharedValue<number>;
  listHeaderHeight: SharedValue<number>;
}

/** Names the owner of somebody else's playlist; over photos it takes on a ground and a shadow. */
export function OwnerLabel({ playlistId, scroll, listHeaderHeight }: OwnerLabelProps) {
  const sharing = useSelector(useCreateSelectPlaylistSharingById({ playlistId }));
  // With a list header of 120 the ground is invisible at 0, half visible at 60 and full from 120
  // on. The clamp holds these ends when the list is scrolled further or pulled down past its top.
  const raised = useAnimatedStyle(() => ({
    opacity: interpolate(scroll.value, [0, listHeaderHeight.value], [0, 1], Extrapolation.CLAMP),
  }));
  // The empty object keeps the destructuring from throwing while no sharing or owner is known.
  const { friendName, fullName, ...parts } = sharing?.owner ?? {};
  // `||` also passes over empty names, which `??` would accept: the friend's name comes first,
  // then the full name, then one made from the remaining fields.
  const owner = friendName || fullName || fullNameOf(parts);
  // Has to stay below the hooks, which must run in the same order at each rendering.
  if (!owner) return null;
  return (
    <Animated.View style={styles.pill}>
      <Animated.View style={[styles.ground, raised]} />
      <NText
        tl="sharedFrame.ownedBy"
        tp={{ owner }}
        typeScale="bodySmall"
        color="mistBlue04"
        numberOfLines={1}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '80%',
    marginBottom: 6,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 16,
    backgroundColor: color.white,
  },
  ground: {
    ...StyleSheet.absoluteFill,
    borderRadius: 16,
    backgroundColor: color.mistBlue02,
    boxShadow: '0px 2px 4px rgba(64, 85, 105, 0.4)',
  },
});
