import { type ComponentType, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, TouchableOpacity, type TouchableOpacityProps, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useLastingCallback } from '@/kit/useLastingCallback';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectIsConnected } from '@/state/selectors';
import { PressChain } from './pressChain';
import { useTouchArea } from './useTouchArea';

export interface GuardedButtonProps extends Omit<TouchableOpacityProps, 'onPress' | 'disabled' | 'id'> {
  onPress?: (() => void) | undefined;
  onPressDisabled?: (() => void) | undefined;
  disabled?: boolean | undefined;
  /** Refuses presses while offline and says so. */
  checkConnection?: boolean | undefined;
  disableErrorToast?: boolean | undefined;
  throttleTime?: number | undefined;
  /** Buttons with the same identifier share one throttle window. */
  id?: string | undefined;
  buttonId?: string | undefined;
  styleDisabled?: StyleProp<ViewStyle>;
  // biome-ignore lint/suspicious/noExplicitAny: touchables differ in everything but the press and the style
  buttonComponent?: ComponentType<any>;
  children?: ReactNode;
}

/** The button under most controls: each press passes a throttle, the disabled state and the connection check. */
export function GuardedButton(props: GuardedButtonProps) {
  const {
    onPress,
    onPressDisabled,
    disabled = false,
    checkConnection = false,
    disableErrorToast = false,
    throttleTime,
    id,
    buttonId,
    style,
    styleDisabled,
    buttonComponent: Touchable = TouchableOpacity,
    ...rest
  } = props;
  const toast = useToast();
  const offline = useSelector((state: RootState) => checkConnection && !selectIsConnected(state));

  const touchArea = useTouchArea(rest);

  const [chain] = useState(() => new PressChain());
  const guards = `${offline} ${checkConnection} ${disabled} ${disableErrorToast}`;
  const lastGuards = useRef(guards);
  useLayoutEffect(() => {
    if (lastGuards.current !== guards) chain.reopen();
    lastGuards.current = guards;
  }, [chain, guards]);
  const press = useLastingCallback(() => {
    const outcome = chain.press({ id: id ?? buttonId, throttleTime, disabled, offline });
    if (outcome === 'press') onPress?.();
    if (outcome === 'disabled') onPressDisabled?.();
    if (outcome === 'offline' && !disableErrorToast) toast.offline();
  });

  return (
    <Touchable
      accessibilityRole="button"
      // Only a button that has nothing to say is out of use; the others explain themselves when pressed.
      aria-disabled={disabled && !onPressDisabled}
      activeOpacity={0.8}
      {...rest}
      {...touchArea}
      style={[style, (disabled || offline) && styleDisabled]}
      onPress={press}
    />
  );
}
