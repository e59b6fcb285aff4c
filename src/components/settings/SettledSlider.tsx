import { KitSlider, type KitSliderProps } from '@/kit/forms/KitSlider';
import { useSettledChoice } from './useSettledChoice';

const REST_MS = 300;

interface SettledSliderProps extends Omit<KitSliderProps, 'value' | 'onValueChange' | 'onSlidingComplete'> {
  value: number;
  onChange: (value: number) => void;
}

/** Reports where its thumb comes to rest. A screen reader moves it without a touch whose end could tell. */
export function SettledSlider({ value, onChange, ...rest }: SettledSliderProps) {
  const [position, moveTo] = useSettledChoice(value, onChange, REST_MS);
  return (
    <KitSlider
      {...rest}
      value={position}
      // Some sliders also report a position that they were given.
      onValueChange={next => next !== position && moveTo(next)}
    />
  );
}
