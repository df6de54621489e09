import { UserPlus } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { openAddRecipient } from './openAddRecipient';

interface AddRecipientWidgetProps {
  type?: AddRecipientType;
  className?: string;
}

/** Nothing for those who cannot add such a recipient. */
export function AddRecipientWidget({ type = AddRecipientType.All, className = '' }: AddRecipientWidgetProps) {
  const isAllowed = useSelector((state: RootState) => canAddRecipient(state, type));
  if (!isAllowed) return null;
  return (
    <ActionTile
      className={`add-recipient-widget ${className}`.trim()}
      icon={<UserPlus aria-hidden />}
      title={getAddRecipientL10n(type).addWidget}
      onClick={() => void openAddRecipient(type)}
    />
  );
}

export const AddPayeeWidget = ({ className }: { className?: string }) => (
  <AddRecipientWidget type={AddRecipientType.Payments} className={className} />
);

export const AddTransferAccountWidget = ({ className }: { className?: string }) => (
  <AddRecipientWidget type={AddRecipientType.Transfers} className={className} />
);
