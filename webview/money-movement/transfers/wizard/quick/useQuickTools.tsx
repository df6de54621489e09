import { useState } from 'react';
import { canCreateTransferOfType } from '../../../model/transferDisplay';
import { QuickTransferWidget, type QuickTransferWidgetProps } from './QuickTransferWidget';

/** The cards that pay and transfer without leaving a page, each under the key of its tool. */
export function useQuickTools() {
  // Two half-filled forms side by side would be one too many.
  const [open, setOpen] = useState<QuickTransferWidgetProps['type']>();
  return (key: string, type: QuickTransferWidgetProps['type']) =>
    canCreateTransferOfType(type) && (
      <QuickTransferWidget
        key={key}
        type={type}
        disabled={open !== undefined && open !== type}
        onToggle={(isOpen) => setOpen(isOpen ? type : undefined)}
      />
    );
}
