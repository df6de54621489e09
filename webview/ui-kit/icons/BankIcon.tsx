/*
 * Defines an icon on a square 48 by 48 grid, drawn as one path in the text colour.
 */
import { createCustomIcon } from './createCustomIcon';

export const BankIcon = createCustomIcon('BankIcon', {
  prefix: 'velto',
  iconName: 'bank-icon',
  icon: [
    48,
    48,
    [],
    'E001',
    'M24 4 4 14.5V19h40v-4.5L24 4Zm0 4.5L35.5 15h-23L24 8.5ZM9 22h4v14H9V22Zm8.7 0h4v14h-4V22Zm8.6 0h4v14h-4V22ZM35 22h4v14h-4V22ZM6 38.5h36V41H6v-2.5ZM4 42.5h40V46H4v-3.5Z',
  ],
});
