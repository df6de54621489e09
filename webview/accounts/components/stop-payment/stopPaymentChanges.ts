/*
 * Creates a function and a hook that belong together under the name 'stopPayment:ordered'.
 */
import { createChange } from '@/ui-kit/hooks/createChange';

export const [tellStopPayment, useStopPayments] = createChange('stopPayment:ordered');
