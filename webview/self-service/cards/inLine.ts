import { buttonOutset } from '@/core/theme';
import { styleClass } from '@/ui-kit/style';

/** Text buttons have room around them: one that stands below a field begins where the field does. */
export const inLine = styleClass({ marginLeft: buttonOutset });
