/*
 * Builds the tiles for transfers, payments, P2P and joining bill pay, in that order. The hook
 * takes one answer from the store and a tile builder from `useQuickTools`; what the customer may
 * not use can stand in the result as `false`.
 */
import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import {
  BillPayEnrollmentWidget,
  canEnrollInBillPay,
  canLaunchP2P,
  P2PWidget,
  TransferType,
  useQuickTools,
} from '@/money-movement/public';
import { ToolWidgetId } from '@/ui-kit/tools/toolWidgets';

/** Paying and moving money from the accounts' own page, as far as this customer may. */
export function useMoneyTools(): (ReactElement | false)[] {
  const canJoinBillPay = useSelector(canEnrollInBillPay);
  // A function that makes the tile for a given widget id and transfer type.
  const quickTool = useQuickTools();
  return [
    quickTool(ToolWidgetId.QuickTransfer, TransferType.Transfer),
    quickTool(ToolWidgetId.QuickPayment, TransferType.Payment),
    canLaunchP2P() && <P2PWidget key={ToolWidgetId.P2P} goBack="/accounts" />,
    canJoinBillPay && <BillPayEnrollmentWidget key={ToolWidgetId.EnrollInBillPay} />,
  ];
}
