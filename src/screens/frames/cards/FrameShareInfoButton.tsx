/*
 * Shows an info button that opens a dialogue on what members and admins of a frame may do. The
 * rights are fixed lists of text keys, so the dialogue says the same to each user, and the user's
 * role only chooses which event is logged. Opening and closing go through a ref to the dialogue's
 * handle, without any state here.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { Dialogue } from '@/kit/dialogue/Dialogue';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import type { ModalHandle } from '@/kit/modals/KitModal';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { selectUserCurrentFrameRole } from '@/state/selectors';
import { logForRole } from '../roleActions';

/**
 * Event names for a press on the info button, by the user's role on the frame.
 */
const pressedBy = {
  owner: 'sf_owner_frm_pg_frm_more_info_btn',
  admin: 'sf_admin_frm_pg_frm_more_info_btn',
  member: 'sf_mmbr_frm_pg_frm_more_info_btn',
};

/**
 * For display only. As adminRights spreads this list, a right added here appears under both roles.
 */
const memberRights: TextKey[] = ['sharedFrame.assignContentsToYourFrame'];
/**
 * Comes out as three lines, with the members' right at the head.
 */
const adminRights: TextKey[] = [
  ...memberRights,
  'sharedFrame.viewAllAssignedContents',
  'sharedFrame.manageMembersAndSettings',
];

/**
 * Each text key is also the React key of its line, so a list must not hold the same right twice.
 */
function Rights({ roleTl, rights }: { roleTl: TextKey; rights: TextKey[] }) {
  const t = useTranslate();
  return (
    <View style={styles.rights}>
      <NText tl={roleTl} typeScale="heading4" accessibilityRole="header" />
      {rights.map(right => (
        <NText key={right} text={`• ${t(right)}`} typeScale="bodySmall" color="grey700" />
      ))}
    </View>
  );
}

/** Explains what the members and the admins of a frame may do. */
export function FrameShareInfoButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslate();
  const role = useSelector(selectUserCurrentFrameRole);
  const dialogue = useRef<ModalHandle>(null);
  // Serves both the close button and the dialogue's own request to close. Without a mounted handle
  // it does nothing.
  const close = () => dialogue.current?.close();
  function open() {
    dialogue.current?.open();
    logForRole(pressedBy, role);
  }
  // The caller's style goes to the button alone and sets its size and alignment; FrameShareButton
  // depends on this to balance its row. The dialogue is a sibling of the button, not a child, so
  // presses inside it are not nested in the button.
  return (
    <>
      <GuardedButton
        accessibilityLabel={t('sharedFrame.permissions')}
        hitSlop={8}
        onPress={open}
        style={style}
      >
        <LumoraIcon name="information-circle" size={20} color="blue700" />
      </GuardedButton>
      <Dialogue ref={dialogue} withClose={false} onRequestClose={close}>
        <Dialogue.Title style={styles.title}>{t('sharedFrame.permissions')}</Dialogue.Title>
        <Dialogue.Additional style={styles.roles}>
          <Rights roleTl="common.member" rights={memberRights} />
          <View style={styles.rule} />
          <Rights roleTl="common.admin" rights={adminRights} />
        </Dialogue.Additional>
        <Dialogue.Action color="blue" onPress={close}>
          {t('common.close')}
        </Dialogue.Action>
      </Dialogue>
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: FONT_FAMILY_BODY_BOLD },
  roles: { alignSelf: 'stretch', gap: 12 },
  rights: { gap: 4 },
  rule: { height: 1, backgroundColor: color.mistBlue03 },
});
