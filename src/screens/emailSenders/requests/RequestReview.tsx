/*
 * Shows one sender's waiting photos as pages, with the address above and the buttons to accept or
 * block below. It loads the photos into the store and reads them back from there, but leaves the
 * answers to its callers: accepting calls onAccept directly, blocking first passes a question.
 * While isValidating is set, a blurred cover lies over the photos and both buttons are disabled.
 */
import { BlurView } from 'expo-blur';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { Loading } from '@/kit/display/Loading';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { Toast } from '@/kit/toaster/Toast';
import { screenWidth } from '@/platform/screenSize';
import { contentViewerStyles } from '@/screens/viewer/shared/contentViewerStyles';
import { ViewerFooter } from '@/screens/viewer/shared/ViewerFooter';
import { ViewerHeader } from '@/screens/viewer/shared/ViewerHeader';
import { ViewerPage } from '@/screens/viewer/shared/ViewerPage';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { BlockQuestion } from '../SenderQuestion';

interface RequestReviewProps {
  email: string;
  /**
   * May be undefined, in which case the request for the photos carries an empty list.
   */
  requestIds: (number | string)[] | undefined;
  /**
   * Set by a caller that keeps the screen open while the service works; left out, it counts as
   * false.
   */
  isValidating?: boolean;
  onAccept: () => void;
  onBlock: () => void;
  onClose: () => void;
}

/**
 * Made once outside the component, since a wrapper created during render would be a new type each
 * time and lose its throttling.
 */
const OnceButton = throttleWrapper(KitButton);

/** The waiting photos of one sender on the full screen, over the two answers. */
export function RequestReview(props: RequestReviewProps) {
  const { email, requestIds = [], isValidating = false, onAccept, onBlock, onClose } = props;
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const largeText = useLargeText();
  // The selector hook has to stand first. With isValidating on the left, the || would skip the
  // hook whenever that is true, and React requires the same hooks at each render.
  const isDisabled = !useSelector(selectIsConnected) || isValidating;
  const blockQuestion = useRef<ModalHandle>(null);
  // Counts from zero, as the pages do; the header adds one, so the first of three photos reads
  // "1/3". A single photo shows no counter.
  const [index, setIndex] = useState(0);

  // Undefined until the photos of this address have been loaded; the pages are then built from an
  // empty list.
  const images = useSelector((state: RootState) => ownEntry(state.emailShield.imagesByRequester, email));
  // Turning a page changes index and renders again. The memo keeps the same array through that, so
  // the pages change only when the store's images do.
  const photos = useMemo(
    () =>
      (images ?? []).map(({ originalUrl = '', previewUrl = '' }, place) => ({
        // A request may hold several photos, so its id tells no two pages apart.
        id: place,
        thumbnailUrl: originalUrl,
        previewUrl,
      })),
    [images],
  );
  // The first load and reaching the last page both send this same payload, without any page
  // number.
  const load = () =>
    dispatch({ type: types.GET_EMAIL_SHIELD_REQUESTER_IMAGES, payload: { email, requestIds } });
  const loadFirst = useEffectEvent(load);
  // Runs once per mount, so showing another sender's photos takes a remount;
  // EmailRequestsContentActivity forces one with its key.
  useEffect(() => void loadFirst(), []);

  // The cover comes before the header in the tree and so lies beneath it, which leaves the close
  // button usable while the answer is being validated.
  return (
    <ViewerPage photos={photos} initialIndex={0} onPageChange={setIndex} onEndReached={load}>
      {isValidating && (
        <BlurView intensity={50} tint="light" style={styles.cover}>
          <Toast theme="light">
            <Loading indeterminate withText text="Validating" />
          </Toast>
        </BlurView>
      )}
      <ViewerHeader onPressClose={onClose}>
        <View style={styles.title}>
          <NText
            text={email}
            role="heading"
            typeScale="heading4"
            numberOfLines={1}
            adjustsFontSizeToFit
            color="white"
            align="center"
          />
          {photos.length > 1 && (
            <NText
              text={`${index + 1}/${photos.length}`}
              typeScale="bodySmall"
              color="white"
              align="center"
            />
          )}
        </View>
      </ViewerHeader>
      <ViewerFooter>
        <View style={[styles.answers, isValidating && styles.faint]}>
          <LegacyTText
            tl="emailShield.allowEmailFromSender"
            textStyle={largeText ? 'subhead' : 'footnote'}
            color="white"
            textAlign="center"
            style={[contentViewerStyles.shadow, styles.question]}
          />
          <OnceButton testID="Accept" disabled={isDisabled} onPress={onAccept} style={styles.button}>
            <KitButton.Text>{t('common.accept')}</KitButton.Text>
          </OnceButton>
          <KitButton
            testID="Block"
            color="white"
            disabled={isDisabled}
            onPress={() => blockQuestion.current?.open()}
            style={styles.button}
          >
            <KitButton.Text color={isDisabled ? 'white' : 'red'}>{t('emailShield.block')}</KitButton.Text>
          </KitButton>
          <LegacyTText
            tl="emailShield.actionWillNotBeSentToSender"
            textStyle={largeText ? 'subhead' : 'caption2'}
            color="white"
            textAlign="center"
          />
        </View>
      </ViewerFooter>
      <BlockQuestion ref={blockQuestion} onBlock={onBlock} />
    </ViewerPage>
  );
}

/**
 * box-none lets touches between the buttons pass through to the photo, while the buttons still
 * take theirs.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The close button takes that much more room than the header's far end.
  title: { flex: 1, marginRight: 18 },
  answers: {
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 24,
    paddingBottom: 20,
    pointerEvents: 'box-none',
  },
  // It may stand on a bright photo.
  question: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  faint: { opacity: 0.05 },
  button: { width: screenWidth * 0.7 },
});
