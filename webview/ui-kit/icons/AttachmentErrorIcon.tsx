/*
 * Defines an icon on a square 24 by 24 grid; the even-odd fill leaves shapes inside the outline
 * open.
 */
import { createCustomIcon } from './createCustomIcon';

export const AttachmentErrorIcon = createCustomIcon('AttachmentErrorIcon', {
  prefix: 'velto',
  iconName: 'attachment-error',
  icon: [
    24,
    24,
    [],
    'E001',
    'M5 2h9l5 5v5h-2V8h-4V4H6v16h6v2H5a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1Zm3 8h6v2H8v-2Zm0 4h4v2H8v-2Zm10-1 5.5 9.5h-11L18 13Zm-.8 3.5v3h1.6v-3h-1.6Zm0 3.8v1.4h1.6v-1.4h-1.6Z',
  ],
});
