import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { selectUserConfig } from '@/state/hooks';
import { settingsPage } from '../settingsPage';
import { releaseSections } from './releaseSections';

/** What changed in each version, newest first; in English in every language. */
export function ReleaseNotesContainer() {
  const userConfig = useSelector(selectUserConfig);
  const [sections] = useState(() => releaseSections(userConfig));
  return (
    <SafeAreaViewFixed edges={['right', 'bottom', 'left']} style={settingsPage.page}>
      <SectionList
        tabIndex={0}
        sections={sections}
        keyExtractor={note => note}
        initialNumToRender={40}
        renderSectionHeader={({ section }) => (
          <View style={styles.band}>
            <KitText accessibilityRole="header" textStyle="title3" color="white">
              {`Version ${section.version}`}
            </KitText>
          </View>
        )}
        renderItem={({ item }) => (
          <View accessible style={styles.note}>
            <KitText textStyle="subhead">{' - '}</KitText>
            <KitText textStyle="subhead" style={styles.text}>
              {item}
            </KitText>
          </View>
        )}
      />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: color.blue },
  note: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 8 },
  text: { flex: 1 },
});
