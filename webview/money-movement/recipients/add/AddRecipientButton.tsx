/*
 * Shows a button that opens the drawer for adding one kind of recipient, and renders nothing where
 * the store says that kind can't be added.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import type { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { openAddRecipient } from './openAddRecipient';

/** The way on from an empty list. */
export function AddRecipientButton({ type }: { type: AddRecipientType }) {
  // Read through a selector, so the button comes and goes when the store changes.
  const isOffered = useSelector((state: RootState) => canAddRecipient(state, type));
  if (!isOffered) return null;
  return (
    <AsyncButton color="callToAction" onClick={() => openAddRecipient(type)}>
      {getAddRecipientL10n(type).addWidget}
    </AsyncButton>
  );
}
