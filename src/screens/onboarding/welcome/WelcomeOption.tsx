import { StyleSheet, View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { LiftingCard } from './LiftingCard';
import type { NewRow, OldRow } from './welcomeRows';

interface Pressable {
  onPress: () => void;
}

export function NewWelcomeOption({ titleTl, subtitleTl, Illustration, ...card }: NewRow & Pressable) {
  return (
    <LiftingCard {...card} buttonId="NewWelcomeOption" borderRadius={12} style={styles.newCard}>
      <Illustration />
      <View style={styles.texts}>
        <NText typeScale="heading4" tl={titleTl} />
        <NText typeScale="bodyxs" color="grey600" tl={subtitleTl} />
      </View>
    </LiftingCard>
  );
}

export function OldWelcomeOption({ titleTl, subtitleTl, iconName, nudge, ...card }: OldRow & Pressable) {
  return (
    <LiftingCard {...card} buttonId="OldWelcomeOption" borderRadius={24} style={styles.oldCard}>
      <View style={styles.circle}>
        <NIcon name={iconName} size={35} color={color.blue} style={nudge} />
      </View>
      <View style={styles.texts}>
        <LegacyTText textStyle="title3" color="black" tl={titleTl} />
        <LegacyTText textStyle="subhead" color="grey600" tl={subtitleTl} />
      </View>
    </LiftingCard>
  );
}

const styles = StyleSheet.create({
  newCard: { borderWidth: 1, borderColor: color.grey200, backgroundColor: color.white },
  oldCard: { paddingVertical: 24, backgroundColor: color.teal100 },
  circle: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey02,
    backgroundColor: color.white,
  },
  texts: { flex: 1, gap: 4 },
});
