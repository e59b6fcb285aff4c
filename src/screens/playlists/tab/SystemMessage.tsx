/*
 * Shows a coloured strip with the service's current message, and a dialog with the full text when
 * the strip is pressed. The message comes from the store; a focus hook dispatches a new request
 * when the last one is old enough. One severity lookup colours both the strip and the dialog
 * heading, and nothing is drawn while the message is incomplete or out of date.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { GET_SYSTEM_MESSAGE } from '@/core/actionTypes';
import { isMobileMessageShown } from '@/core/dateRules';
import type { ServiceMessage } from '@/core/records/notificationRecords';
import { steadyNow } from '@/core/steadyNow';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ModalHandle } from '@/kit/modals/KitModal';
import type { ColorName } from '@/kit/theme/colorPalette';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { config } from '@/platform/appConfig';
import { useAppDispatch } from '@/state/hooks';
import type { RootState } from '@/state/rootState';

/**
 * Five minutes; the age has to exceed this before a return to the screen asks again.
 */
const REFRESH_AFTER_MS = 300_000;

/**
 * Keys are in lower case because the lookup lowers the severity first.
 */
const colors = new Map<string, { background: ColorName; text: ColorName }>([
  ['critical', { background: 'red50', text: 'red700' }],
  ['warning', { background: 'amber50', text: 'amber700' }],
  ['resolved', { background: 'green50', text: 'green700' }],
]);
const informational = { background: 'blue50', text: 'blue700' } as const;

/**
 * For example 'Critical' becomes 'critical' and gives red, while a severity without an entry falls
 * back to blue.
 */
const severityColors = (severity: string) => colors.get(severity.toLowerCase()) ?? informational;

/**
 * An empty title, text or severity hides the message just as a missing one does, whatever its
 * expiry.
 */
const isSystemMessageShown = ({ title, message, severity, expire }: ServiceMessage) =>
  !!title && !!message && !!severity && isMobileMessageShown({ expire });

function useRefetchOnReturn() {
  const dispatch = useAppDispatch();
  // Mounting counts as having asked, so the first focus right after it sends nothing.
  const askedAt = useRef(steadyNow());
  useFocusEffect(
    useCallback(() => {
      // A return after 200,000 ms stops here and leaves the timestamp alone; one after 300,001 ms
      // resets it and dispatches. The time runs from the last request, not from the last visit.
      if (steadyNow() - askedAt.current <= REFRESH_AFTER_MS) return;
      askedAt.current = steadyNow();
      dispatch({ type: GET_SYSTEM_MESSAGE });
    }, [dispatch]),
  );
}

/** What the service has to say about its own state. */
export function SystemMessage() {
  const t = useTranslate();
  const { push } = useAppNavigation();
  const dialogue = useRef<ModalHandle>(null);
  const data = useSelector((state: RootState) => state.systemMessage.data);
  // Must stay above the early return: hooks have to run on each render, and a hidden message can
  // still be replaced by a newer one.
  useRefetchOnReturn();
  if (!isSystemMessageShown(data)) return null;
  // The check above has ruled out empty texts, so these defaults serve the types and are not
  // shown.
  const { title = '', message = '', severity = '', learnMore } = data;
  const look = severityColors(severity);
  const close = () => dialogue.current?.close();

  function openStatusPage() {
    close();
    // The time in the query makes the address differ from press to press, so a page cached under
    // an earlier address is not matched.
    push('WebView', { webViewUrl: `${config.urls.serviceStatus}?d=${Date.now()}` });
  }

  return (
    <>
      <Pressable
        accessibilityRole="button"
        testID="SystemMessage"
        onPress={() => dialogue.current?.open()}
        style={[styles.ticker, { backgroundColor: color[look.background] }]}
      >
        <LumoraIcon name="information-circle" testID="Information" size={22} color={look.text} />
        <NText color={look.text} numberOfLines={2} style={styles.title} text={title} />
      </Pressable>
      <Dialogue ref={dialogue} withClose={false} onRequestClose={close}>
        <Dialogue.Additional style={styles.details}>
          <View style={styles.heading}>
            <LumoraIcon name="information-circle" size={19} color={look.text} style={styles.mark} />
            <NText
              role="heading"
              typeScale="heading4"
              color={look.text}
              text={title}
              style={styles.headingText}
            />
          </View>
          <NText typeScale="bodySmall" mt={8} text={message} />
        </Dialogue.Additional>
        {learnMore && <Dialogue.Action onPress={openStatusPage}>More Info</Dialogue.Action>}
        <Dialogue.Action color="blue" onPress={close}>
          {t('common.close')}
        </Dialogue.Action>
      </Dialogue>
    </>
  );
}

const styles = StyleSheet.create({
  ticker: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 14,
    marginBottom: 8,
    paddingVertical: 12,
    paddingHorizontal: 22,
    borderRadius: 10,
  },
  title: { flex: 1, marginLeft: 10 },
  heading: { flexDirection: 'row', gap: 5 },
  mark: { marginTop: 3 },
  headingText: { flex: 1 },
  details: { marginTop: 0 },
});
