/*
 * Draws one row of the people list from a member or invitation and the rights that the caller has
 * worked out for it. The rights decide the second line, its warning colour and whether the more
 * button is shown.
 */
import { StyleSheet } from 'react-native';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import type { MemberRights, MemberRow } from './memberRights';
import { BaseItem } from './shared/BaseItem';
import { MoreButton } from './shared/MoreButton';

interface MemberItemProps {
  row: MemberRow;
  rights: MemberRights;
  isSharedFrame: boolean;
  onPressMore: () => void;
}

/**
 * The invitation is tested first, so somebody invited as an admin reads as pending, not as an
 * admin. On a frame the user's own row keeps its second line; on an album it has none.
 */
function secondLine(t: Translate, { row: { member, isInvite }, rights, isSharedFrame }: MemberItemProps) {
  if (isInvite) return t(rights.isUnableToJoin ? 'sharedFrame.unableToJoin' : 'friends.pendingFriend');
  if (isSharedFrame) return member.role === 'admin' ? t('common.admin') : member.username;
  return rights.isSelf ? undefined : member.username;
}

/** A member or an open invitation. */
export function MemberItem(props: MemberItemProps) {
  const t = useTranslate();
  const { row, rights, onPressMore } = props;
  const { fullName, avatar } = row.member;
  return (
    <BaseItem
      name={fullName}
      avatar={avatar}
      subText={secondLine(t, props)}
      subTextStyle={rights.isUnableToJoin && styles.warning}
      nameNumberOfLines={1}
      subTextNumberOfLines={1}
      actionComponent={<MoreButton name={fullName} onPress={onPressMore} />}
      isHideActionComponent={!rights.hasMoreButton}
    />
  );
}

const styles = StyleSheet.create({ warning: { fontStyle: 'normal', color: color.red } });
