import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePull } from '@/components/loader/usePull';
import { NoInternetBar } from '@/components/NoInternetBar';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { ProgressCircle } from '@/kit/display/ProgressCircle';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { dispatchPromise } from '@/state/dispatchPromise';
import { selectUserConfig, useAppDispatch, useSelectPlaylists } from '@/state/hooks';
import { selectUserProfile } from '@/state/selectors';
import { settingsPage } from '../settingsPage';
import { type Quota, quotas } from './quotas';

function QuotaCard({ title, fraction, isFull, figure, amount, detail }: Quota) {
  const tint = isFull ? 'red' : 'blue';
  return (
    <View accessible style={styles.card}>
      <ProgressCircle
        size={80}
        thickness={6}
        color={tint}
        progress={fraction}
        showsText
        formatText={() => figure}
        textStyle="title2"
      />
      <View style={styles.texts}>
        <KitText textStyle="headline" color={isFull ? 'red' : 'textGrey'}>
          {title}
        </KitText>
        <KitText textStyle="title3" color={tint} numberOfLines={1} adjustsFontSizeToFit>
          {amount}
        </KitText>
        {detail && (
          <KitText textStyle="subhead" color={tint}>
            {detail}
          </KitText>
        )}
      </View>
    </View>
  );
}

/** How much of its storage, frames and shared albums the account uses. */
export function Usage() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const profile = useSelector(selectUserProfile);
  const userConfig = useSelector(selectUserConfig);
  const sharedByUser = useSelectPlaylists().filter(({ sharing }) => sharing?.is_owner).length;
  useEffect(() => void dispatch({ type: types.GET_USER_CONFIG }), [dispatch]);

  const pull = usePull(() =>
    Promise.all([
      dispatchPromise({ type: types.GET_USER_PROFILE_RESOLVER }, dispatch),
      dispatchPromise({ type: types.GET_USER_CONFIG }, dispatch),
    ]),
  );
  return (
    <View style={settingsPage.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...pull} />}
        contentContainerStyle={[settingsPage.column, styles.cards]}
      >
        {quotas(t, profile ?? {}, userConfig ?? {}, sharedByUser).map(quota => (
          <QuotaCard key={quota.title} {...quota} />
        ))}
      </ScrollView>
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, paddingTop: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: 20,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
});
