import { StyleSheet, View } from 'react-native';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { NText } from '@/components/text/NText';
import { useAppNavigation } from '@/navigation/navigation';

export function MissingScreen({ route }: { route: { name: string } }) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.page}>
      <NText text={`"${route.name}" has no screen in this build.`} align="center" />
      <ButtonCTA tl="common.ok" onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: 'white',
  },
});
