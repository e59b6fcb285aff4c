/*
 * Renders all settings of a frame in one scrolling list and shares a single form among its
 * sections. The form is made from the loaded settings and reaches the rows through a context, so
 * that they need few props. What is shown depends on the role of the user, the features of the
 * model and the app configuration.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { FrameRecord } from '@/core/records/frameRecords';
import type { FrameSettingsData } from '@/core/records/frameSettingsRecords';
import type { FrameColorNames, FrameModelSpec } from '@/core/records/frameSpecRecords';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { config } from '@/platform/appConfig';
import { getUserFrameRole } from '@/state/frames/frameSelectors';
import { FrameSettingsContext } from './form/FrameSettingsContext';
import { useFrameInfo } from './form/useFrameInfo';
import { useSettingsForm } from './form/useSettingsForm';
import { DisplaySections } from './rows/DisplaySections';
import { FrameIcon } from './rows/FrameIcon';
import { GiftCode } from './rows/GiftCode';
import { InformationSection } from './rows/InformationSection';
import { PlaybackSections } from './rows/PlaybackSections';
import { SleepSection } from './rows/SleepSection';
import { SpotifySection } from './rows/SpotifySection';
import { UnpairButton } from './rows/UnpairButton';

interface SettingsListProps {
  frame: FrameRecord;
  settings: FrameSettingsData;
  spec: FrameModelSpec;
  colors: FrameColorNames;
  /**
   * Starts a reload and reports nothing back. The refresh control is fixed at not refreshing, so
   * its spinner does not follow the progress of the load.
   */
  onRefresh: () => void;
}

export function SettingsList({ frame, settings, spec, colors, onRefresh }: SettingsListProps) {
  // Provided as the context value around the whole list. A row that uses the form has to stay
  // inside that provider.
  const form = useSettingsForm(frame.id, settings);
  // Spread into the information section, and also the source of the name on the unpair button.
  // That name is trimmed and falls back with ||, so a name of spaces gives way to frame.name, and
  // a missing one to an empty string.
  const frameInfo = useFrameInfo(frame);
  // Gift code and unpair button are for the owner. Others get an empty strip of 56 at the end of
  // the list in place of the button.
  const isOwner = getUserFrameRole(frame) === 'owner';
  // The defaults cover a spec without these fields: no features, and an empty name that cannot
  // match the model test. The Spotify section needs that match, in upper or lower case, as well as
  // the switch in the configuration.
  const { features = [], name: modelName = '' } = spec;
  return (
    <FrameSettingsContext value={form}>
      <ScrollView
        testID="frameSettings"
        keyboardShouldPersistTaps="handled"
        // Or a small iPhone's keyboard covers the frame's location.
        automaticallyAdjustKeyboardInsets
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      >
        <View style={styles.titleBar}>
          <NText tl="frames.frameSettings" typeScale="heading2NotoSans" accessibilityRole="header" />
        </View>
        <FrameIcon frame={frame} spec={spec} colors={colors} />
        <InformationSection serial={frame.serial ?? ''} {...frameInfo} />
        {isOwner && <GiftCode frame={frame} />}
        <PlaybackSections />
        <SleepSection features={features} />
        <DisplaySections features={features} />
        {config.spotify.enabled && /cobalt/i.test(modelName) && <SpotifySection />}
        {isOwner ? (
          <UnpairButton frame={frame} frameName={frameInfo.info.name.trim() || (frame.name ?? '')} />
        ) : (
          <View style={styles.end} />
        )}
      </ScrollView>
    </FrameSettingsContext>
  );
}

const styles = StyleSheet.create({
  titleBar: { minHeight: 56, justifyContent: 'center', paddingHorizontal: 16 },
  end: { height: 56 },
});
