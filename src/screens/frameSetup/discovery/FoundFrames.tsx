import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useFrontAnnouncement } from '@/components/useFrontAnnouncement';
import { formatSerialDisplay } from '@/core/formatText';
import type { DiscoveredFrame } from '@/core/records/frameSpecRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitImage } from '@/kit/image/KitImage';
import { TableCellFrame } from '@/kit/templates/TableCellFrame';
import { Actions } from '@/kit/templates/tableCellPieces';
import { color } from '@/kit/theme/colorPalette';
import { analytics } from '@/platform/analytics';
import { selectLanguageCode } from '@/state/selectors';
import { SetupButton } from '../SetupButton';
import { SetupText } from '../SetupText';

interface FoundFramesProps {
  frames: DiscoveredFrame[];
  /** Without a frame the pairing page asks for the serial number. */
  onPair: (frame?: DiscoveredFrame) => void;
  onSearch: () => void;
}

const logged = (event: string, task: () => void) => () => {
  analytics.logEvent(event);
  task();
};

export function FoundFrames({ frames, onPair, onSearch }: FoundFramesProps) {
  const t = useTranslate();
  const languageCode = useSelector(selectLanguageCode);
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const nameOf = (frame: DiscoveredFrame) => frame.locales?.[languageCode] ?? frame.name ?? '';
  const only = frames.length === 1 ? frames[0] : undefined;
  useFrontAnnouncement(only ? nameOf(only) : t('frames.nFramesDetected', { nframes: frames.length }));

  const row = (frame: DiscoveredFrame, index: number) => {
    const modelName = formatSerialDisplay(frame.serial);
    return (
      <TableCellFrame key={frame.id} frame={{ ...frame, name: nameOf(frame), modelName }}>
        <Actions>
          <SetupButton
            testID={`PairFrame${index}`}
            type="inline"
            color="solidBlue"
            tl="frames.setUp"
            accessibilityLabel={`${t('frames.setUp')}, ${nameOf(frame)} ${modelName}`}
            hitSlop={8}
            onPress={() => onPair(frame)}
          />
        </Actions>
      </TableCellFrame>
    );
  };

  return (
    <>
      <View style={styles.lowerHalf} />
      <ScrollView contentContainerStyle={styles.list}>
        <View style={styles.found}>
          <View style={styles.heading}>
            {only ? (
              <>
                <SetupText size="headline" color="black" text={nameOf(only)} accessibilityRole="header" />
                <SetupText size="footnote" text={formatSerialDisplay(only.serial)} />
              </>
            ) : (
              <SetupText
                size="subhead"
                color="black"
                tl="frames.nFramesDetected"
                tp={{ nframes: frames.length }}
                accessibilityRole="header"
              />
            )}
            <SetupText size="caption1" tl="frames.theColorIsForReferenceOnly" />
          </View>
          {only ? (
            <KitImage source={{ uri: only.photo }} resizeMode="contain" style={styles.photo} />
          ) : (
            frames.map(row)
          )}
        </View>
        <View
          style={[
            styles.footer,
            { minHeight: Math.max(250, Math.max(width, height) / 2), paddingBottom: 24 + bottom },
          ]}
        >
          {only && (
            <>
              <SetupButton
                testID="PairThisFrame"
                tl="frames.setupThisFrame"
                onPress={logged('frame_pairing_pair_frame', () => onPair(only))}
              />
              <View style={styles.separator} />
            </>
          )}
          <SetupText size="footnote" tl="frames.frameNotDetected" />
          <SetupButton
            testID="SearchNewFrame"
            type="secondary"
            tl="frames.searchNewFrame"
            onPress={logged('frame_pairing_search_new', onSearch)}
          />
          <GuardedButton onPress={logged('frame_pairing_enter_serial', () => onPair())} style={styles.link}>
            <SetupText size="subhead" color="blue" tl="frames.enterSerialNumber" />
          </GuardedButton>
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  // Shows when the list is pulled beyond its end.
  lowerHalf: { ...StyleSheet.absoluteFill, top: '50%', backgroundColor: color.mistBlue02 },
  list: { flexGrow: 1 },
  found: { paddingBottom: 16, backgroundColor: color.white },
  heading: { gap: 4, paddingHorizontal: 24, paddingVertical: 12 },
  photo: { width: 300, height: 300, alignSelf: 'center' },
  footer: { flexGrow: 1, gap: 14, paddingTop: 28, paddingHorizontal: 40, backgroundColor: color.mistBlue02 },
  separator: { height: StyleSheet.hairlineWidth, marginVertical: 10, backgroundColor: color.mistBlue04 },
  link: { minHeight: 44, justifyContent: 'center' },
});
