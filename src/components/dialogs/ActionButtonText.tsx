import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionButton } from '@/components/buttons/ActionButton';
import type { GuardedButtonProps } from '@/components/buttons/GuardedButton';
import { NText, type NTextProps } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { isIOS } from '@/platform/os';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import type { ActionLook } from './dialogButtonLook';

export interface ActionButtonTextProps extends ActionLook, Omit<GuardedButtonProps, 'children'> {
  tl?: TextKey | undefined;
  text?: string | undefined;
  align?: NTextProps['align'];
}

/** One answer of a dialog or one row of a sheet: a label with an icon on either side. */
export const ActionButtonText = memo(function ActionButtonText(props: ActionButtonTextProps) {
  const {
    tl,
    text,
    textColor = 'neutralBase',
    offlineTextColor = 'grey04',
    textComponent,
    iconName,
    iconSize = 20,
    iconComponent,
    iconPosition = 'right',
    iconStyle,
    typeScale = 'bodyLarge',
    align,
    ...rest
  } = props;
  const { checkConnection } = rest;
  const isOffline = useSelector((state: RootState) => !!checkConnection && !selectIsConnected(state));
  const color = isOffline ? offlineTextColor : textColor;

  const gap = iconPosition === 'left' ? styles.gapAfter : styles.gapBefore;
  const icon =
    iconComponent ??
    (iconName && (
      <LumoraIcon name={iconName} size={iconSize} color={color} style={iconStyle ?? [gap, styles.raised]} />
    ));
  return (
    <ActionButton {...rest}>
      <View style={styles.line}>
        {iconPosition === 'left' && icon}
        {textComponent ?? (
          <NText typeScale={typeScale} tl={tl} color={color} align={align} style={styles.label}>
            {text}
          </NText>
        )}
        {iconPosition === 'right' && icon}
      </View>
    </ActionButton>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: { flexShrink: 1 },
  gapBefore: { marginLeft: 8 },
  gapAfter: { marginRight: 8 },
  raised: isIOS ? {} : { marginBottom: 2 },
});
