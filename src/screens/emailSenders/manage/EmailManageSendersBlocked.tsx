/*
 * Lists all blocked senders, each with a link to unblock it. The rows come from the same selector
 * as the short list on EmailManageSenders, so a change in the store reaches both. Pulling down
 * requests the senders again; an unblocking goes through the question from useUnblock, which
 * requests the list itself once the service has agreed.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { NoInternetBar } from '@/components/NoInternetBar';
import { PaginationScroll } from '@/components/paging/PaginationScroll';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import { selectBlockedSenders } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { BlockedSenderRow, keyOfSender } from './senderRows';
import { useUnblock } from './useUnblock';

/**
 * Defined at module level so that the list gets the same component type at each render and does
 * not remount it.
 */
const Empty = () => <NText text="Empty" color="grey04" align="center" mt={32} />;

/** The screen before this one has loaded the list. */
const loadNothing = () => {};

export function EmailManageSendersBlocked() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const blocked = useSelector(selectBlockedSenders);
  // This is the store's own flag, so it can also reflect loading that another screen started.
  const loading = useSelector((state: RootState) => state.emailShield.meta.loading);
  const { askToUnblock, unblockQuestion } = useUnblock();
  // The question is rendered beside the list rather than in a row, so it stays mounted when the
  // row that asked for it disappears.
  return (
    <View style={styles.page}>
      <PaginationScroll
        data={blocked}
        getData={loadNothing}
        onRefresh={() => dispatch({ type: types.GET_EMAIL_SHIELD_SENDERS })}
        loading={loading}
        numPerPage={10}
        keyExtractor={keyOfSender}
        renderItem={({ item }) => <BlockedSenderRow sender={item} onPress={askToUnblock} />}
        ListEmptyComponent={Empty}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
      {unblockQuestion}
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
