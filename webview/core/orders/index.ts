export { changingMoney, countMoneyChanges, tellMoneyChange, useMoneyChanges, useMoneyMoved } from './moneyChanges';
export { sendOrder, useIsSending, type Order, type Outcome, type SendingConditions } from './order';
export { isUnanswered, takeUnanswered } from './unanswered';
export { useOrder } from './useOrder';
