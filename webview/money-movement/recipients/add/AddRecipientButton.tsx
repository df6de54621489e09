import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { Button } from '@/ui-kit/buttons/Button';
import type { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { openAddRecipient } from './openAddRecipient';

/** The way on from an empty list. */
export function AddRecipientButton({ type }: { type: AddRecipientType }) {
  const isOffered = useSelector((state: RootState) => canAddRecipient(state, type));
  if (!isOffered) return null;
  return (
    <Button color="callToAction" onClick={() => void openAddRecipient(type)}>
      {getAddRecipientL10n(type).addWidget}
    </Button>
  );
}
