import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { TaggedText } from '@/components/text/TaggedText';
import * as types from '@/core/actionTypes';
import type { FrameRecord } from '@/core/records/frameRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { KitTextInput } from '@/kit/forms/KitTextInput';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { analytics } from '@/platform/analytics';
import { useToast } from '@/state/notifications/toastHooks';
import { selectIsConnected } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';

const nameLook = { style: { color: color.blue } };

function isWrongPassword(error: unknown) {
  const text = typeof error === 'object' && error !== null && 'message' in error ? error.message : error;
  return /invalid password/i.test(String(text));
}

/** Removes the frame from the account. The password is held only while the dialogue is open. */
export function UnpairButton({ frame, frameName }: { frame: FrameRecord; frameName: string }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const isConnected = useSelector(selectIsConnected);
  const isLarge = useLargeText();
  const dialogue = useRef<ModalHandle>(null);
  const [password, setPassword] = useState('');
  const [isRemoving, setIsRemoving] = useState(false);
  const textStyle = isLarge ? 'subhead' : 'footnote';

  function close() {
    dialogue.current?.close();
    setPassword('');
  }
  function cancel() {
    close();
    const { id: frameId, serial = '', model = '' } = frame;
    analytics.logEvent('unpair_frame_error', { frameId, serial, model });
  }
  function remove() {
    setIsRemoving(true);
    const resolve = () => {
      toast.brief(t('frames.unpairFrameToast', { frameName }));
      close();
    };
    const reject = (error: unknown) => {
      setIsRemoving(false);
      toast.fail(t(isWrongPassword(error) ? 'common.InvalidPassword' : 'common.errorOccured'));
    };
    dispatch({
      type: types.UNPAIR_FRAME_ONLY,
      payload: { framePk: frame.id, name: frameName, password, resolve, reject },
    });
  }

  return (
    <>
      <ButtonCTA
        type="fab"
        size="large"
        destructive
        tl="frames.removeFrame"
        disabled={!isConnected}
        onPress={() => dialogue.current?.open()}
        style={styles.button}
      />
      <Dialogue
        ref={dialogue}
        withClose={false}
        onRequestClose={() => undefined}
        loading={isRemoving}
        text={t('common.removing')}
      >
        <Dialogue.Title>{t('frames.removeFrameTitle')}</Dialogue.Title>
        <Dialogue.Additional style={styles.body}>
          <TaggedText
            tl="frames.areYouSureYouWantToUnpairThisFrame"
            tp={{ frameName }}
            linkTextParams={nameLook}
            style={[textStyles[textStyle], styles.question]}
          />
          <KitTextInput
            testID="Password"
            placeholder={t('users.password')}
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="current-password"
            value={password}
            onChangeText={setPassword}
            mobileLegibilityDisabled={!isLarge}
          />
          {frame.sharing && (
            <LegacyTText
              tl="sharedFrame.contentsNowOwnedByYou"
              textStyle={textStyle}
              color="red"
              textAlign="center"
            />
          )}
        </Dialogue.Additional>
        <Dialogue.Action onPress={cancel}>{t('common.cancel')}</Dialogue.Action>
        <Dialogue.Action color={password ? 'red' : 'grey02'} disabled={!password} onPress={remove}>
          {t('common.remove')}
        </Dialogue.Action>
      </Dialogue>
    </>
  );
}

const styles = StyleSheet.create({
  button: { margin: 32, marginBottom: 100 },
  body: { gap: 14 },
  question: { color: color.black, textAlign: 'center' },
});
