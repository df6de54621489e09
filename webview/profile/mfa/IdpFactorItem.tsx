/*
 * Shows one enrolled factor with its label, its formatted value and, if allowed, a delete button.
 * The button deletes nothing itself; it hands the factor to the parent, which asks for
 * confirmation first.
 */
import { Trash2 } from 'lucide-react';
import type { IdpFactor } from '@/api/profile';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { styleClass } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { formatFactorValue } from './formatFactorValue';
import { mfaL10n } from './mfaL10n';

/**
 * The minimum height keeps a row without a button from collapsing to the height of its text.
 */
const row = styleClass({ display: 'flex', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 });

interface Props {
  destination: IdpFactor;
  /**
   * If false, the button is left out altogether and not just disabled.
   */
  isDeleteAllowed: boolean;
  onDelete: (factor: IdpFactor) => void;
}

export function IdpFactorItem({ destination, isDeleteAllowed, onDelete }: Props) {
  // Also part of the button's accessible name, so that screen readers can tell the delete buttons
  // of several rows apart.
  const label = mfaL10n.okta.destinationLabel(destination.type);
  return (
    <div className={row}>
      <div>
        <Text tag="div" size="sm" color="grey.dark">
          {label}
        </Text>
        {formatFactorValue(destination)}
      </div>
      {isDeleteAllowed && (
        <IconButton
          text
          aria-label={`${mfaL10n.delete.button()} ${label}`}
          title={mfaL10n.delete.button()}
          onClick={() => onDelete(destination)}
        >
          <Icon icon={Trash2} />
        </IconButton>
      )}
    </div>
  );
}
