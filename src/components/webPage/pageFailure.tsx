/*
 * Fills the place of a web page with a message and a button to try again. The message follows the
 * connection and changes while the view stands.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { selectIsConnected } from '@/state/selectors';

/**
 * A component of its own, because `pageFailure` is handed over as a plain function, and the hook
 * needs a component to run in.
 */
function PageFailure({ onRetry }: { onRetry: () => void }) {
  const isConnected = useSelector(selectIsConnected);
  return (
    <View style={styles.area}>
      <NText
        tl={isConnected ? 'common.errorOccured' : 'common.noInternetConnection'}
        color="grey600"
        align="center"
      />
      <ButtonCTA tl="common.retry" size="medium" onPress={onRetry} />
    </View>
  );
}

/** In place of a web page that cannot be reached. */
export const pageFailure = (retry: () => void) => <PageFailure onRetry={retry} />;

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 40,
    backgroundColor: color.white,
  },
});
