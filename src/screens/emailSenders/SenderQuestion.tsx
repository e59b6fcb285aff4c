import type { RefObject } from 'react';
import { useTextsVersion } from '@/components/shownState';
import i18n, { type TextKey } from '@/i18n/i18n';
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
  useTextsVersion();
  return (
    <Dialogue ref={ref} withClose={false} onRequestClose={stayOpen} supportedOrientations={everyOrientation}>
      <Dialogue.Title>{i18n.t(titleTl)}</Dialogue.Title>
      {descriptionTl && <Dialogue.Description>{i18n.t(descriptionTl)}</Dialogue.Description>}
      {answers.map(({ tl, color, onPress }) => (
        <Dialogue.Action
          key={tl}
          color={color}
          onPress={() => {
            ref.current?.close();
            onPress?.();
          }}
        >
          {i18n.t(tl)}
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
