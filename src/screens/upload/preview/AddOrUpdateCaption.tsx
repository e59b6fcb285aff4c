/*
 * Edits one caption over its picture and hands the text on in one of two ways. With an
 * `originator` in the route params the text goes to the `callback` given there; without one the
 * screen checks the connection and dispatches a saving action. The check button and the keyboard's
 * done key share one guarded press that leads to `submit`, which closes the screen only when
 * `handOver` answers true. After a failed save the screen stays open with the text as typed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenWork } from '@/components/dialogs/openWork';
import { PhotoContent } from '@/components/gallery/PhotoContent';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { Loader } from '@/components/loader/Loader';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import { typeScales } from '@/components/text/typeScales';
import * as types from '@/core/actionTypes';
import { generalFailureText } from '@/i18n/failureText';
import { useTranslate } from '@/i18n/useTranslate';
import { fieldSurface } from '@/kit/forms/fieldSurface';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { AboveKeyboard } from '@/kit/screenFrame/AboveKeyboard';
import { useKeyboardHeight } from '@/kit/screenFrame/useKeyboardHeight';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { connectivity } from '@/platform/connectivity';
import { isIOS } from '@/platform/os';
import { dispatchPromise } from '@/state/dispatchPromise';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

const LONGEST_CAPTION = 160;
const LARGE_TEXT_FACTOR = 1.1;
const SUBMIT_PAUSE_MS = 1200;

/** The caption of one photo or video, written beneath it. */
export function AddOrUpdateCaption() {
  const {
    content = {},
    category = '',
    snsComment,
    originator = '',
    ...params
  } = useRouteParams<'AddOrUpdateCaption'>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const close = useCloseScreen();
  const { top, bottom, left, right } = useSafeAreaInsets();
  // The bottom inset pads the band only while the keyboard is down. With an inset of 34, iOS gets
  // 34 + 7 = 41 without the keyboard and 7 with it.
  const isKeyboardUp = useKeyboardHeight() > 0;
  const t = useTranslate();
  const largeText = useLargeText();
  const fontSize = typeScales.body.fontSize * (largeText ? LARGE_TEXT_FACTOR : 1);

  // The caption that came with the route. It seeds the field, picks between the wording for adding
  // and for editing, and is what the text is compared with to find unsaved work.
  const held = (category === 'sns' ? snsComment?.caption : content.caption) || '';
  const [text, setText] = useState(held);
  const [isSaving, setIsSaving] = useState(false);
  const field = useRef<TextInput>(null);
  // A ref, because two presses before the next render would both read the same old state value.
  const isSubmitting = useRef(false);
  // Text that was changed and then typed back to what it was does not count as open work.
  useOpenWork(() => text !== held);

  useFocusEffect(
    useCallback(() => {
      // Android opens its keyboard only for a screen that has arrived.
      const timer = setTimeout(() => field.current?.focus(), isIOS ? 0 : 500);
      // Leaving before the delay is over must not bring up the keyboard for a screen that is no
      // longer in front.
      return () => clearTimeout(timer);
    }, []),
  );

  /** Resolves with whether the service has taken the caption. */
  async function save() {
    const { contentGroup = '', contentGroupId = -1, playlistItemId = '' } = params;
    // Album items are addressed by `id`, all others by `dbId`.
    const itemId = Number(contentGroup === 'album' ? content.id : content.dbId);
    const payload = { caption: text, itemId, contentId: contentGroupId, contentGroup, category };
    try {
      await dispatchPromise(
        { type: types.UPDATE_UPLOAD_CONTENT_CAPTION, payload: { ...payload, playlistItemId } },
        dispatch,
      );
    } catch (failure) {
      // The failure ends here as a toast. `submit` sees only false, keeps the screen open and
      // allows another try.
      toast.fail(generalFailureText(failure));
      return false;
    }
    toast.say(t(held ? 'contents.captionUpdated' : 'contents.captionAdded'));
    return true;
  }

  // Resolves with whether the screen may close.
  async function handOver() {
    if (originator) {
      params.callback?.(text);
      return true;
    }
    Keyboard.dismiss();
    setIsSaving(true);
    try {
      // The `await` after `return` matters: without it `finally` would run while the save is still
      // under way, and the loader would vanish too early.
      if (await connectivity.isInternetReachable()) return await save();
      toast.offline();
      return false;
    } finally {
      setIsSaving(false);
    }
  }

  async function submit() {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    // After a success the flag stays set, so a late press while the screen closes cannot save
    // twice.
    if (await handOver()) close();
    else isSubmitting.current = false;
  }
  // A save may outlast this pause, which is why `submit` keeps a flag of its own besides.
  const debounceHandleSubmit = useGuardedPress(submit, { wait: SUBMIT_PAUSE_MS, restarts: true });

  return (
    <AboveKeyboard style={styles.page}>
      <View style={styles.picture}>
        <PhotoContent item={content} index={0} onCaption originator={originator} />
      </View>
      <LinearGradient
        colors={['rgba(0, 0, 0, 0.3)', 'transparent']}
        style={[
          styles.header,
          { minHeight: top + 84, paddingTop: top, paddingLeft: left + 22, paddingRight: right + 22 },
        ]}
      >
        <HeaderButton icon="close" label={t('common.close')} color="white" testID="close" onPress={close} />
        <NText
          tl={held ? 'contents.editCaption' : 'contents.addCaption'}
          typeScale="heading4"
          color="white"
          align="center"
          numberOfLines={2}
          style={styles.title}
        />
        <HeaderButton
          icon="check"
          label={t('common.save')}
          color={color.blue}
          testID="check"
          onPress={debounceHandleSubmit}
        />
      </LinearGradient>
      <View
        style={[
          styles.band,
          {
            paddingBottom: (isKeyboardUp ? 0 : bottom) + (isIOS ? 7 : 0),
            paddingLeft: left + 16,
            paddingRight: right + 16,
          },
        ]}
      >
        <TextInput
          ref={field}
          value={text}
          onChangeText={setText}
          placeholder={t('contents.captionPlaceholder')}
          placeholderTextColor={color.grey03}
          accessibilityLabel={t('contents.caption')}
          maxLength={LONGEST_CAPTION}
          autoCapitalize="none"
          autoCorrect={false}
          textContentType="none"
          returnKeyType="done"
          submitBehavior="submit"
          disableFullscreenUI
          onSubmitEditing={debounceHandleSubmit}
          testID="tiAddOrEditCaption"
          style={[fieldSurface, styles.field, { fontSize }]}
        />
      </View>
      {isSaving && <Loader withBackgroundOverlay={false} />}
    </AboveKeyboard>
  );
}

/**
 * The picture is taken out of the column and lies beneath the rest. The band's automatic top
 * margin then pushes it to the lower edge, whatever the height of the header.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.black },
  picture: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 24,
  },
  title: { flex: 1 },
  band: { marginTop: 'auto', backgroundColor: color.white },
  field: { minHeight: 48, color: color.grey900, fontFamily: typeScales.body.fontFamily },
});
