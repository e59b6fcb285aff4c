/*
 * Shows the photos one allowed sender has e-mailed, under a header with the address and a button
 * for more actions. The photos and the sender's entry are both looked up in the store by the
 * address from the route. The header button opens a sheet whose content depends on the friendship:
 * a sender who is neither friend nor asked to be one can be added or blocked, and blocking is
 * handed to useBlockSender. Pressing a photo opens the viewer at its index.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PressChain } from '@/components/buttons/pressChain';
import { ContentList } from '@/components/contentList/ContentList';
import { PlaylistContentThumbnail } from '@/components/contentList/PlaylistContentThumbnail';
import { afterClosing } from '@/components/dialogs/afterClosing';
import { HeaderBack } from '@/components/headers/HeaderBack';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useLargeText } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { ownEntry } from '@/core/ownEntry';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectAllowedSenders } from '@/state/selectors';
import { useBlockSender } from './useBlockSender';

const LONGEST_TITLE = 256;
/**
 * One shared array stands in while there are no slides, so the list does not see new data at each
 * render as it would with a literal [].
 */
const noSlides: PlaylistSlide[] = [];

/**
 * A slide without an id falls back to its place in the list, so the third such slide gets the key
 * "2". That key is stable only while the order is.
 */
const keyOfSlide = ({ playlistItemId }: PlaylistSlide, index: number) => playlistItemId ?? String(index);
const renderSlide = ({ item }: { item: PlaylistSlide }) => <PlaylistContentThumbnail item={item} />;

/** What one allowed sender has e-mailed; the screen before this one asks for the photos. */
export function EmailManageSendersContent() {
  const { email = '', playlistId } = useRouteParams<'EmailManageSendersContent'>();
  const t = useTranslate();
  const navigation = useAppNavigation();
  const largeText = useLargeText();
  // This is undefined until the senders are loaded, and again once the address is no longer among
  // the allowed ones, hence the optional access below.
  const sender = useSelector(selectAllowedSenders).find(({ senderEmail }) => senderEmail === email);
  // No entry for the address gives undefined, which the list below replaces with the shared empty
  // array.
  const slides = useSelector((state: RootState) => ownEntry(state.emailShield.requestsByUser, email)?.slides);
  const { askToBlock, blockQuestions } = useBlockSender(email);

  const [refreshControl, refresh] = useDispatchRefreshControl({ type: types.GET_EMAIL_SHIELD_SENDERS });
  // The effect calls this on mount and when isFriend changes. A step from undefined to false
  // counts too, so the arrival of the sender's entry also triggers a reload. Wrapping refresh
  // keeps its identity out of the effect's dependencies.
  const reload = useEffectEvent(() => refresh());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new friendship changes more of the sender's entry
  useEffect(() => reload(), [sender?.isFriend]);

  // The initialiser runs once per mount. A new chain at each render would forget the earlier press
  // and throttle nothing.
  const [presses] = useState(() => new PressChain());
  function openViewer(index: number) {
    // Any result other than 'press' means the chain has turned the press down, so a quick double
    // tap does not open two viewers.
    if (presses.press({ id: 'EmailManageSendersContent', throttleTime: 1200 }) !== 'press') return;
    navigation.navigate('EmailSenderContentViewer', { index, email, playlistId });
  }

  function openSheet() {
    // A friend or a sender with a pending request gets a sheet with an explanation and no buttons.
    // isFriend is tested first below, so it decides the text if both flags are set. A sender not
    // found in the store falls through to the buttons.
    if (sender?.isFriend || sender?.isFriendRequest) {
      const descriptionTl = sender.isFriend
        ? 'emailShield.senderAlreadyFriend'
        : 'emailShield.senderPendingFriend';
      return navigation.navigate('BottomSheet', { descriptionTl });
    }
    // The route carries the inverse of the large-text setting: large text on gives
    // mobileLegibilityDisabled false.
    const addFriend = () =>
      navigation.push('EmailRequestsAddFriend', {
        source: 'EmailManageSendersContent',
        email,
        mobileLegibilityDisabled: !largeText,
      });
    // Both actions are wrapped in afterClosing because each opens something of its own, a screen
    // or a dialogue, which should not compete with the sheet that is still closing.
    navigation.navigate('BottomSheet', {
      buttons: [
        { tl: 'emailShield.addAsFriend', checkConnection: true, onPress: afterClosing(addFriend) },
        { tl: 'emailShield.block', color: 'red', checkConnection: true, onPress: afterClosing(askToBlock) },
      ],
    });
  }

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.page}>
      <View style={styles.header}>
        <HeaderBack />
        <NText
          text={email.slice(0, LONGEST_TITLE)}
          role="heading"
          typeScale="heading4"
          align="center"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        />
        <HeaderButton icon="more-solid" label={t('common.more')} testID="navBtnmore" onPress={openSheet} />
      </View>
      <ContentList
        data={slides ?? noSlides}
        keyExtractor={keyOfSlide}
        renderItem={renderSlide}
        onPress={openViewer}
        refreshControl={refreshControl}
      />
      {blockQuestions}
      <NoInternetBar />
    </SafeAreaViewFixed>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  title: { flex: 1, minWidth: 0, marginVertical: 8 },
});
