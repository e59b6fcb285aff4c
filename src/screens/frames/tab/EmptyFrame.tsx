/*
 * Offers a first frame to someone whose list is empty, in one of two forms chosen by the mobile
 * onboarding setting. With it, a picture, texts and a button open the sheet that offers an own
 * frame or a gift. Without it, a dashed outline of a frame leads straight to pairing. Both lie
 * over the tab and let touches beside their controls reach what is beneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FrameEmptyIllustration } from '@/assets/pictures/emptyIllustrations';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { textScale } from '@/kit/text/textScale';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { screenHeight, screenWidth } from '@/platform/screenSize';
import { selectIsMobileOnboardingEnabled } from '@/state/selectors';
import { ContentEmptyStyles } from '../shared/ContentEmptyStyles';
import { FramePlusFormComponent } from './FramePlusFormComponent';

/** On a small phone enlarged texts would push the picture into the title of the tab. */
const hasRoomForPicture = screenHeight / textScale >= 560;

/**
 * The picture needs a screen height of at least 560 after division by the text scale: a height of
 * 667 at a scale of 1.3 gives about 513, so it is left out. The container's minimum height and the
 * button at its bottom edge do not depend on the picture.
 */
function FrameEmpty() {
  const { navigate } = useAppNavigation();
  return (
    <View style={ContentEmptyStyles.container}>
      <View style={[ContentEmptyStyles.textContainer, styles.aboveButton]}>
        {hasRoomForPicture && (
          <View style={ContentEmptyStyles.image}>
            <FrameEmptyIllustration width="100%" height="100%" />
          </View>
        )}
        <NText tl="frames.yourFrame" typeScale="heading3" align="center" />
        <NText tl="frames.yourFrameDesc" color="grey700" align="center" mt={8} />
      </View>
      <ButtonCTA
        type="fab"
        iconName="plus"
        tl="sharedFrame.firstFrame"
        onPress={() =>
          navigate('BottomSheetForm', { labelTl: 'frames.addFrame', form: <FramePlusFormComponent /> })
        }
        style={ContentEmptyStyles.button}
      />
    </View>
  );
}

/**
 * Two nested dashed boxes, the outer one for the bezel and the inner one for the screen, which
 * centres its children.
 */
const EmptyBezel = ({ children }: { children: ReactNode }) => (
  <View style={[styles.dashed, styles.bezel]}>
    <View style={[styles.dashed, styles.screen]}>{children}</View>
  </View>
);

/**
 * Goes to FramePairing without the sheet, so this form does not offer a gift.
 */
function FrameOutline() {
  const { push } = useAppNavigation();
  return (
    <View style={styles.layer}>
      <EmptyBezel>
        <GuardedButton
          checkConnection
          throttleTime={800}
          onPress={() => push('FramePairing')}
          style={styles.add}
        >
          <View style={styles.disc}>
            <LumoraIcon name="frame-add" size={32} color="blue" />
          </View>
          <LegacyTText tl="frames.addFrame" textAlign="center" />
        </GuardedButton>
      </EmptyBezel>
    </View>
  );
}

/** Lies over the tab of someone without any frame, invitation or gift. */
export const EmptyFrame = () =>
  useSelector(selectIsMobileOnboardingEnabled) ? <FrameEmpty /> : <FrameOutline />;

/**
 * The button is positioned absolutely and takes no space, so the margin of 80 in aboveButton keeps
 * the texts off it. In layer, the bottom padding of 100 raises the centred outline by 50. On a
 * screen 390 wide the bezel is 214.5 by 273; less a border of 2 and a padding of 23 on each side,
 * 164.5 by 223 remain for the inner box. The disc is round because its radius is half of its side.
 */
const styles = StyleSheet.create({
  aboveButton: { marginBottom: 80 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 100,
    pointerEvents: 'box-none',
  },
  dashed: { borderWidth: 2, borderStyle: 'dashed', borderColor: color.mistBlue04 },
  bezel: {
    width: screenWidth * 0.55,
    height: screenWidth * 0.7,
    padding: 23,
    backgroundColor: color.mistBlue01,
  },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  add: { alignItems: 'center', gap: 10 },
  disc: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.mistBlue02,
    backgroundColor: color.white,
    boxShadow: '0 1px 5px rgba(64, 85, 105, 0.25)',
  },
});
