import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import * as types from '@/core/actionTypes';
import { useTranslate } from '@/i18n/useTranslate';
import { ContentGridEmpty } from '@/kit/templates/ContentGridEmpty';
import { connectivity } from '@/platform/connectivity';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

interface OfflineEmptyProps {
  /** Runs once the connection is there; without it no button is shown. */
  onPress?: () => void;
  title?: string;
  description?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a screen shows that has nothing stored and no connection. */
export function OfflineEmpty({ onPress, title, description, style }: OfflineEmptyProps) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const isConnected = useSelector(selectIsConnected);
  const t = useTranslate();

  async function retry() {
    if (!isConnected) {
      if (!(await connectivity.isInternetReachable())) {
        toast.offline();
        return;
      }
      dispatch({ type: types.UPDATE_NETWORK_STATUS, payload: true });
    }
    onPress?.();
  }

  const contentsType = t('common.contents');
  return (
    <View style={[styles.box, style]}>
      <ContentGridEmpty>
        <ContentGridEmpty.Icon name="cloud-offline" />
        <ContentGridEmpty.Title>{title ?? t('common.noNetwork')}</ContentGridEmpty.Title>
        <ContentGridEmpty.Description>
          {description ?? t('common.offlineRetryAgainDescription', { contentsType })}
        </ContentGridEmpty.Description>
        {onPress && (
          <ContentGridEmpty.Additional>
            <PrimaryButton
              tl="common.tapToRetry"
              iconName="refresh"
              testID="btnRefresh"
              throttleTime={1800}
              onPress={() => void retry()}
            />
          </ContentGridEmpty.Additional>
        )}
      </ContentGridEmpty>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 20, paddingBottom: 64, alignItems: 'center', justifyContent: 'space-evenly' },
});
