import { useState, type ReactElement } from 'react';
import { useSelector } from 'react-redux';
import {
  BillPayEnrollmentWidget,
  canCreateTransferOfType,
  canEnrollInBillPay,
  canLaunchP2P,
  P2PWidget,
  QuickTransferWidget,
  TransferType,
} from '@/money-movement/public';
import { ToolWidgetId } from '../../tools/toolWidgets';

/** Paying and moving money from the accounts' own page, as far as this customer may. */
export function useMoneyTools(onMoneyMoved: () => void): (ReactElement | false)[] {
  // Two half-filled forms side by side would be one too many.
  const canJoinBillPay = useSelector(canEnrollInBillPay);
  const [open, setOpen] = useState<TransferType>();
  const quickTool = (key: ToolWidgetId, type: typeof TransferType.Payment | typeof TransferType.Transfer) =>
    canCreateTransferOfType(type) && (
    <QuickTransferWidget
      key={key}
      type={type}
      disabled={open !== undefined && open !== type}
      onToggle={(isOpen) => setOpen(isOpen ? type : undefined)}
      onSubmitted={onMoneyMoved}
    />
  );
  return [
    quickTool(ToolWidgetId.QuickTransfer, TransferType.Transfer),
    quickTool(ToolWidgetId.QuickPayment, TransferType.Payment),
    canLaunchP2P() && <P2PWidget key={ToolWidgetId.P2P} goBack="/accounts" />,
    canJoinBillPay && <BillPayEnrollmentWidget key={ToolWidgetId.EnrollInBillPay} />,
  ];
}
