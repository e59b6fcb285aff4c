import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GiftWrapping } from '@/assets/pictures/framePictures';
import { LegacyTText } from '@/components/text/LegacyTText';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_GREETINGS } from '@/platform/appConfig';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import { useCreateSelectGiftById } from '@/state/selectors';

interface GiftInvitePreviewProps {
  /** The id of a gift, or the contributor code of an invitation to one. */
  giftId: number | string;
  recipientName?: string | undefined;
}

/** A wrapped gift with its recipient's name on it. */
export function GiftInvitePreview({ giftId, recipientName }: GiftInvitePreviewProps) {
  const gift = useSelector(useCreateSelectGiftById(giftId));
  const name = recipientName ?? gift.recipientName ?? gift.recipientFirstName;
  return (
    <View style={styles.card}>
      <View style={StyleSheet.absoluteFill}>
        <GiftWrapping preserveAspectRatio="xMidYMin slice" />
      </View>
      <LegacyTText
        tl="gifting.receiverGift"
        tp={{ recipientName: name?.trimEnd() }}
        textStyle="largeTitle"
        color="teal700"
        textAlign="center"
        numberOfLines={3}
        // The card does not grow with the text.
        maxFontSizeMultiplier={1}
        style={styles.name}
      />
    </View>
  );
}

const width = screenWidth * 0.7;
const isShort = screenHeight < 700;

const styles = StyleSheet.create({
  card: {
    width,
    height: width * (isShort ? 0.6 : 0.75),
    alignSelf: 'center',
    justifyContent: 'center',
    marginTop: isShort ? 8 : 28,
    marginBottom: isShort ? 16 : 32,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey02,
  },
  name: { marginHorizontal: 20, fontFamily: FONT_FAMILY_GREETINGS },
});
