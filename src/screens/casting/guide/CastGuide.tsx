/*
 * Shows the introduction to casting as a screen whose button leads on to CastPlaylist and marks
 * the introduction as acknowledged. The screen looks the same whether or not that has happened
 * before, because it takes acknowledge from useFirstTimeHelp and leaves isShown alone.
 */
import { StyleSheet } from 'react-native';
import { ZYRCAST_INTRO } from '@/core/featureConstants';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { selectIsDoneZyrcastIntro } from '@/state/selectors';
import { CastIntroduction } from './CastIntroduction';
import { useFirstTimeHelp } from './useFirstTimeHelp';

/** Where a link to casting arrives. */
export function CastGuide() {
  const { navigate } = useAppNavigation();
  const { acknowledge } = useFirstTimeHelp(ZYRCAST_INTRO, selectIsDoneZyrcastIntro);
  // Acknowledging changes state in the hook that nothing here renders from, so the introduction
  // stays in place while the next screen comes in.
  function getStarted() {
    navigate('CastPlaylist');
    acknowledge();
  }
  return (
    <SafeAreaViewFixed edges={['bottom']} style={styles.page}>
      <CastIntroduction buttonTl="playlists.tv.getStarted" onPress={getStarted} />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
