/*
 * Offers adding a recipient as a tile, worded for the kind it is given. The same check that hides
 * the tile is made for the same kind that the drawer is opened with, so the two agree.
 */
import { CirclePlus } from 'lucide-react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/global';
import { cx } from '@/ui-kit/style';
import { ActionTile } from '@/ui-kit/widgets/ActionTile';
import { AddRecipientType } from '../../model/enumerations';
import { canAddRecipient } from '../../state/recipientOffers';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import { openAddRecipient } from './openAddRecipient';

interface AddRecipientWidgetProps {
  /**
   * Left out, it means every kind, for the check, the title and the drawer alike.
   */
  type?: AddRecipientType;
  className?: string;
}

/** Opens the drawer that adds a payee or a transfer account; nothing for whoever may add none. */
export function AddRecipientWidget({ type = AddRecipientType.All, className }: AddRecipientWidgetProps) {
  // The hook has to run before the early return, as React needs the same hooks in each render.
  const isOffered = useSelector((state: RootState) => canAddRecipient(state, type));
  if (!isOffered) return null;
  return (
    <ActionTile
      className={cx('add-recipient-widget', className)}
      icon={<CirclePlus aria-hidden size="1em" />}
      title={getAddRecipientL10n(type).addWidget}
      onClick={() => openAddRecipient(type)}
    />
  );
}
