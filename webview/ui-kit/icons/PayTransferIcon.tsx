import { createCustomIcon } from './createCustomIcon';

export const PayTransferIcon = createCustomIcon('PayTransferIcon', {
  prefix: 'velto',
  iconName: 'pay-transfer',
  icon: [
    92,
    94,
    [],
    'E001',
    'M62 6 86 24 62 42V29H8v-9h54V6ZM30 52v13h54v9H30v14L6 70l24-18Zm16-16h5v4c5 .8 8.5 4 9 9h-6c-.4-2.6-2.4-4-5.5-4-3.3 0-5.3 1.3-5.3 3.4 0 2 1.6 2.8 6.3 3.8 6.5 1.4 10.3 3.5 10.3 8.8H43c0-2-1.5-2.8-6-3.8-6-1.4-8.8-3.8-8.8-8.3 0-4.6 3.3-8 8.8-8.9h9v-4Z',
  ],
});
