/*
 * Defines an icon on a 92 by 94 grid, so it comes out slightly narrower than high.
 */
import { createCustomIcon } from './createCustomIcon';

export const PayTransferIcon = createCustomIcon('PayTransferIcon', {
  prefix: 'velto',
  iconName: 'pay-transfer',
  icon: [
    92,
    94,
    [],
    'E001',
    'M62 4 86 20 62 36V25H8V15h54V4ZM30 58v11h54v10H30v11L6 74l24-16Zm16-19a8 8 0 1 1 0 16 8 8 0 0 1 0-16Z',
  ],
});
