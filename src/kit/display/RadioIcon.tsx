/*
 * Picks one of two glyphs, each with its fixed colour, by the active flag; callers cannot override
 * name or colour.
 */
import { LumoraIcon, type LumoraIconProps } from '@/kit/icons/LumoraIcon';

interface RadioIconProps extends Omit<LumoraIconProps, 'name' | 'color'> {
  active?: boolean;
}

export function RadioIcon({ active = false, ...rest }: RadioIconProps) {
  return active ? (
    <LumoraIcon {...rest} name="checkbox-radiobtn-on" color="blue" />
  ) : (
    <LumoraIcon {...rest} name="checkbox-circle-off" color="grey02" />
  );
}
