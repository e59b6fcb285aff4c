import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { LegacyTText } from '@/components/text/LegacyTText';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import type { DialogButton } from '@/navigation/params/dialogButton';
import { useAppDispatch } from '@/state/useAppDispatch';

const buttons: readonly DialogButton[] = [{ tl: 'common.ok', textColor: 'blue' }];

export function StorageFullMessage({ titleTl, messageTl }: { titleTl: TextKey; messageTl: TextKey }) {
  const dispatch = useAppDispatch();
  // Room may have been made elsewhere: the next try goes by what the service says now.
  useEffect(() => {
    dispatch({ type: types.GET_USER_USAGE, payload: { checkUserStorage: true } });
  }, [dispatch]);
  return (
    <ActionDialog
      titleTl={titleTl}
      buttons={buttons}
      contentComponent={
        <View style={styles.texts}>
          <LegacyTText tl={titleTl} textStyle="headline" color="black" textAlign="center" />
          <LegacyTText tl={messageTl} textStyle="footnote" color="grey04" textAlign="center" />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ texts: { padding: 24, gap: 12 } });
