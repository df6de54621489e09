/*
 * Draws a tile that starts adding a recipient of the given type. That one type decides whether the
 * tile is offered, what its title says and what a click opens.
 */
import { CirclePlus } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { openAddRecipient } from '../add/openAddRecipient';

/** Opens the drawer that adds a payee or a transfer account; nothing for whoever may add none. */
export function AddRecipientWidget({ type = AddRecipientType.All }: { type?: AddRecipientType }) {
  // Read through a selector, so the tile comes and goes as the store changes.
  const isOffered = useSelector((state: RootState) => canAddRecipient(state, type));
  if (!isOffered) return null;
  return (
    <ActionTile
      className="add-recipient-widget mb-3"
      icon={<CirclePlus aria-hidden size="1em" />}
      title={getAddRecipientL10n(type).addWidget}
      onClick={() => void openAddRecipient(type)}
    />
  );
}
