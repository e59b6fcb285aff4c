import type { RefObject } from 'react';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { everyOrientation } from '@/kit/modals/everyOrientation';
import type { ModalHandle } from '@/kit/modals/KitModal';
import type { ColorValueOrName } from '@/kit/theme/colorPalette';

interface Answer {
  tl: TextKey;
  color?: ColorValueOrName;
  onPress?: () => void;
}

interface SenderQuestionProps {
  ref: RefObject<ModalHandle | null>;
  titleTl: TextKey;
  descriptionTl?: TextKey;
  /** Each closes the dialogue; nothing else does. */
  answers: readonly Answer[];
}

const stayOpen = () => {};

export function SenderQuestion({ ref, titleTl, descriptionTl, answers }: SenderQuestionProps) {
  const t = useTranslate();
  return (
    <Dialogue ref={ref} withClose={false} onRequestClose={stayOpen} supportedOrientations={everyOrientation}>
      <Dialogue.Title>{t(titleTl)}</Dialogue.Title>
      {descriptionTl && <Dialogue.Description>{t(descriptionTl)}</Dialogue.Description>}
      {answers.map(({ tl, color, onPress }) => (
        <Dialogue.Action
          key={tl}
          color={color}
          onPress={() => {
            ref.current?.close();
            onPress?.();
          }}
        >
          {t(tl)}
        </Dialogue.Action>
      ))}
    </Dialogue>
  );
}

export const BlockQuestion = ({
  ref,
  onBlock,
}: Pick<SenderQuestionProps, 'ref'> & { onBlock: () => void }) => (
  <SenderQuestion
    ref={ref}
    titleTl="emailShield.blockEmail?"
    descriptionTl="emailShield.willNotReceiveEmail"
    answers={[{ tl: 'common.cancel' }, { tl: 'emailShield.block', color: 'red', onPress: onBlock }]}
  />
);
