export { sendOrder, useIsSending, type Order, type Outcome, type SendingConditions } from './order';
export { takeUnanswered } from './unanswered';
export { useOrder } from './useOrder';
