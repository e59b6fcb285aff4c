import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TooltipTarget } from '@/components/tooltip/TooltipTarget';

/** Points at the add button for whoever a link or a to-do has sent to add photos. */
export function SharePlaylistTooltipAddPhoto({ show = false }: { show?: boolean }) {
  const isFocused = useIsFocused();
  const [isVisible, setIsVisible] = useState(show);
  useEffect(() => setIsVisible(show), [show]);
  if (!isVisible || !isFocused) return null;
  return (
    <TooltipTarget
      id="sharePlaylistButtonAddPhoto"
      tl="playlists.addPhotoTooltip"
      targetPosition="top"
      textAlign="left"
      paddingStart={35}
      paddingEnd={35}
      bubbleStyle={styles.bubble}
      onPressBackground={() => setIsVisible(false)}
    />
  );
}

const styles = StyleSheet.create({ bubble: { minHeight: 85 } });
