/*
 * A heading whose scale a caller can change, but whose style is fixed.
 */
import { NText, type NTextProps } from './NText';

export function HeaderText(props: NTextProps) {
  return <NText typeScale="heading4" {...props} style={fullWidth} />;
}

const fullWidth = { maxWidth: '100%' } as const;
