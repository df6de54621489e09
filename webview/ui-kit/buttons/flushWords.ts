import { buttonOutset } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';

/** For a text button, which has room around its words: they begin where the lines above and below do. */
export const flushWords = styleClass({ '&&': { marginLeft: buttonOutset } });
