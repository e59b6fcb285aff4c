import { StyleSheet, View } from 'react-native';
import { ActivityEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { NText } from '@/components/text/NText';
import { TitleText } from '@/components/wizard/TitleText';
import { ContentEmptyStyles } from '@/screens/frames/shared/ContentEmptyStyles';

/** Lies over the list, which can still be pulled through it. */
export function ActivityEmpty() {
  return (
    <View style={[ContentEmptyStyles.container, styles.untouchable]}>
      <View style={ContentEmptyStyles.textContainer}>
        <View style={ContentEmptyStyles.image}>
          <ActivityEmptyIllustration width="100%" height="100%" />
        </View>
        <TitleText tl="common.nothingNewYet" />
        <NText tl="common.whenSomeoneSendsYouPhotos" color="grey700" align="center" mt={8} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
