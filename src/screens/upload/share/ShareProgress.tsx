import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { ProgressRing } from '@/kit/display/ProgressRing';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { OpeningShield } from '@/kit/modals/OpeningShield';
import { color } from '@/kit/theme/colorPalette';
import type { ShareStage } from './useShareUpload';

const titles = {
  idle: 'common.preparing',
  preparing: 'common.preparing',
  started: 'contents.uploadBegin',
  finished: 'contents.uploadBegin',
  closing: 'contents.uploadBegin',
  failed: 'contents.uploadFailed',
} as const;

interface ShareProgressProps {
  stage: ShareStage;
  onCancel: () => void;
  onRetry: () => void;
}

/** Follows the upload of a share; the back key only puts it away. */
export function ShareProgress({ stage, onCancel, onRetry }: ShareProgressProps) {
  const t = useTranslate();
  const dialogue = useRef<ModalHandle>(null);
  const isDone = stage === 'finished' || stage === 'closing';
  useEffect(() => {
    if (stage === 'idle' || stage === 'closing') dialogue.current?.close();
    else dialogue.current?.open();
  }, [stage]);
  return (
    <Dialogue
      ref={dialogue}
      withClose={false}
      onRequestClose={() => dialogue.current?.close()}
      // "Cancel" widens to where "Retry" was.
      extraModalChildren={<OpeningShield key={String(stage === 'failed')} />}
    >
      <Dialogue.Title>{t(titles[stage])}</Dialogue.Title>
      {stage !== 'failed' && (
        <Dialogue.Additional style={styles.sign}>
          {isDone ? (
            <LumoraIcon name="checkbox-circle-o" testID="Done" size={50} color="blue" />
          ) : (
            <ProgressRing size={50} color={color.blue} />
          )}
        </Dialogue.Additional>
      )}
      {!isDone && (
        <Dialogue.Action color="blue" onPress={onCancel}>
          {t('common.cancel')}
        </Dialogue.Action>
      )}
      {stage === 'failed' && (
        <Dialogue.Action color="blue" onPress={onRetry}>
          {t('common.retry')}
        </Dialogue.Action>
      )}
    </Dialogue>
  );
}

const styles = StyleSheet.create({ sign: { height: 60, alignItems: 'center', justifyContent: 'center' } });
