/*
 * Fits a person into CheckboxRow, with the avatar as the picture, the full name as the first line
 * and the email as the second. The mark belongs to the parent, which learns from `index` which row
 * was pressed.
 */
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { fullNameOf } from '@/core/fullNameOf';
import { CheckboxRow, type CheckboxRowLook } from './CheckboxRow';

interface FriendCheckboxRowProps extends CheckboxRowLook {
  firstName: string;
  lastName: string;
  email: string;
  index: number;
  checked?: boolean | undefined;
  /** Gets the mark as it is shown, not the new one. */
  onPress?: ((checked: boolean, index: number) => void) | undefined;
  source?: { uri?: string } | null | undefined;
  testID?: string | undefined;
}

export function FriendCheckboxRow(props: FriendCheckboxRowProps) {
  // `look` holds what remains, the text styles and colours. A testID of '3' ends up as 'avckb3'.
  const { firstName, lastName, email, index, checked = false, onPress, source, testID = '', ...look } = props;
  return (
    <CheckboxRow
      {...look}
      picture={<MemberAvatar firstName={firstName} lastName={lastName} source={source} size="default" />}
      text={fullNameOf({ firstName, lastName })}
      subText={email}
      checked={checked}
      testID={`avckb${testID}`}
      onPress={() => onPress?.(checked, index)}
    />
  );
}
