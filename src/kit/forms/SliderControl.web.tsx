import type { SliderProps } from '@react-native-community/slider';
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLatest } from '@/kit/useLatest';

const rules = `
  .slider { appearance: none; margin: 0; background: none; cursor: pointer; touch-action: none; }
  .slider:disabled { opacity: 0.5; cursor: default; }
  .slider::-webkit-slider-runnable-track { height: 4px; border-radius: 2px; background: var(--track); }
  .slider::-moz-range-track { height: 4px; border-radius: 2px; background: var(--track); }
  .slider::-webkit-slider-thumb { appearance: none; width: 20px; height: 20px; margin-top: -8px;
    border-radius: 10px; background: var(--thumb); }
  .slider::-moz-range-thumb { width: 20px; height: 20px; border: 0; border-radius: 10px; background: var(--thumb); }`;

if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = rules;
  document.head.append(style);
}

/** The browser's own slider: the phones' one does not listen to the keyboard here. */
export function SliderControl(props: SliderProps) {
  const { value = 0, minimumValue = 0, maximumValue = 1, step = 0, disabled, style, testID } = props;
  const [shown, setShown] = useState(value);
  useEffect(() => setShown(value), [value]);

  const input = useRef<HTMLInputElement>(null);
  const settled = useLatest(props.onSlidingComplete);
  useEffect(() => {
    // React's own change event fires at every step, the browser's once the thumb is let go.
    const element = input.current;
    const settle = () => settled.current?.(Number(element?.value));
    element?.addEventListener('change', settle);
    return () => element?.removeEventListener('change', settle);
  }, []);

  const filled = ((shown - minimumValue) / (maximumValue - minimumValue || 1)) * 100;
  const { minimumTrackTintColor, maximumTrackTintColor, thumbTintColor } = props;
  const colors = {
    '--track': `linear-gradient(to right, ${String(minimumTrackTintColor)} ${filled}%, ${maximumTrackTintColor} ${filled}%)`,
    '--thumb': thumbTintColor,
  };
  const { transform, ...flat } = StyleSheet.flatten(style) ?? {};
  return (
    <input
      ref={input}
      type="range"
      className="slider"
      data-testid={testID}
      aria-label={props.accessibilityLabel}
      min={minimumValue}
      max={maximumValue}
      step={step || 'any'}
      value={shown}
      disabled={disabled}
      onChange={event => {
        const next = Number(event.target.value);
        setShown(next);
        props.onValueChange?.(next);
      }}
      style={{
        ...colors,
        ...(flat as CSSProperties),
        ...(transform ? { rotate: '-90deg' } : { minWidth: 0 }),
      }}
    />
  );
}
