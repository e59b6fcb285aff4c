/*
 * Holds a queue of toasts as state and offers, through its ref, the handle that adds to it. A
 * toast given to the handle is announced, queued and drawn under its key. When its animation
 * reports the end, it is removed by that key, which leaves the others running.
 */
import { type Ref, useEffect, useId, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { steadyNow } from '@/core/steadyNow';
import { type ToasterHandle, ToasterService } from '@/core/toasterService';
import { announce } from '@/kit/spoken/announce';
import { AnimatedToast } from './AnimatedToast';
import { addToast, emptyQueue, removeToast } from './toasterQueue';

interface ToasterProps {
  maxShowing?: number;
  /** The root screen and open modals register the toaster with the service through this. */
  ref?: Ref<ToasterHandle>;
}

/** The toasts on show, oldest first, laid over everything beside it. */
export function Toaster({ maxShowing, ref }: ToasterProps) {
  const toasterId = useId();
  const [queue, setQueue] = useState(emptyQueue);
  const [position, setPosition] = useState<StyleProp<ViewStyle>>();

  useImperativeHandle(
    ref,
    () => ({
      toasterId,
      toast(options, style) {
        // One position serves the whole column: a toast with another style also moves those
        // already on show, and one without a style puts them back.
        setPosition(style);
        announce(options.text);
        // The updater gets the newest queue, so two toasts sent before the next render are both
        // kept.
        setQueue(current => addToast(current, options, steadyNow(), maxShowing));
      },
    }),
    [toasterId, maxShowing],
  );
  useEffect(() => () => ToasterService.unsetToaster(toasterId), [toasterId]);

  return (
    <View style={[styles.container, position]}>
      {queue.toasts.map(({ key, ...toast }) => (
        <AnimatedToast
          key={key}
          {...toast}
          doneAnimation={() => setQueue(current => removeToast(current, key))}
        />
      ))}
    </View>
  );
}

/**
 * The layer spans the full width, so 'box-none' is needed for the screen below to stay usable
 * beside the toasts.
 */
const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: 65,
    width: '100%',
    paddingHorizontal: 24,
    alignItems: 'center',
    zIndex: 10_000,
    pointerEvents: 'box-none',
  },
});
