import { memo } from 'react';
import { LumoraIcons } from './LumoraIcons';

/**
 * A bare glyph: its colour is a value, not a palette name, and it has no test identifier of its own.
 * @deprecated New screens take `LumoraIcon`.
 */
export const NIcon = memo(LumoraIcons);
