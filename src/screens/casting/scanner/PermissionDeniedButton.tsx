/*
 * Lays a centred button over the whole scanner area, through which the user can ask for the camera
 * again. It keeps no state: a press goes straight to the function passed in, and the parent
 * decides when it shows.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { color } from '@/kit/theme/colorPalette';

export function PermissionDeniedButton({ requestPermission }: { requestPermission: () => void }) {
  return (
    <View style={styles.area}>
      <ButtonCTA
        type="outlined-rectangular"
        text="Access camera permission"
        textColor="white"
        onPress={requestPermission}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 16 },
  button: { borderColor: color.white, backgroundColor: color.black },
});
