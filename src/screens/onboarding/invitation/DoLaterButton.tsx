import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { StyledTagText } from '@/components/text/StyledTagText';
import { useTranslate } from '@/i18n/useTranslate';
import { NIcon } from '@/kit/icons/NIcon';
import { color } from '@/kit/theme/colorPalette';
import { textStyles } from '@/kit/theme/textStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import type { InvitationKind } from '@/screens/onboarding/shared/invitationAnswers';

const actions: Record<InvitationKind, string> = {
  frame: 'sf_inv_full_later',
  gift: 'gift_setup_invitation_later',
  playlist: 'sp_inv_full_later',
};

/** Leaves the invitations unanswered; `kind` is that of the one in view. */
export function DoLaterButton({ kind }: { kind: InvitationKind }) {
  const t = useTranslate();
  const close = useCloseScreen();
  function leave() {
    close();
    analytics.logAction(actions[kind]);
  }
  return (
    <GuardedButton testID="decideLater" throttleTime={800} onPress={leave} style={styles.button}>
      <StyledTagText
        text={t('common.haveNotDecidedYetExploreAppFirst')}
        tagStyles={tagStyles}
        style={styles.text}
      />
      <NIcon name="arrow-right-thick-small" size={20} color={color.grey03} />
    </GuardedButton>
  );
}

const tagStyles = { underline: { textDecorationLine: 'underline' } } as const;

const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', marginHorizontal: 25 },
  text: { ...textStyles.subhead, flexShrink: 1, color: color.grey04, textAlign: 'center' },
});
