import { Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Icon } from '@/ui-kit/icons/Icon';
import { makeStyles } from '@/ui-kit/style';
import { profileL10n } from '../profileL10n';

const useStyles = makeStyles(({ pxToRem, spacing }) => ({
  entry: { overflowWrap: 'break-word' },
  // Large text moves the button below a field that would be too short for a number.
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: spacing(2) },
  field: { flex: '1 1 9rem', minWidth: 0 },
  // Beside the control, below its label.
  delete: { '&&': { marginTop: pxToRem(24) } },
}));

interface Props {
  label: string;
  field: ReactNode;
  /** Without it the entry stays. */
  onDelete?: () => void;
  /** What the contact is used for, below the field. */
  children?: ReactNode;
}

/** One contact of the form, with the button that takes it away. */
export function ContactEntryFrame({ label, field, onDelete, children }: Props) {
  const classes = useStyles();
  return (
    <div className={classes.entry}>
      <div className={classes.row}>
        <div className={classes.field}>{field}</div>
        {onDelete && (
          <IconButton
            text
            className={classes.delete}
            aria-label={`${profileL10n.contacts.delete()} ${label}`}
            onClick={({ currentTarget }) => {
              // The button goes, and would take the focus with it.
              currentTarget.closest<HTMLElement>('.contact-list')?.focus();
              onDelete();
            }}
          >
            <Icon icon={Trash2} />
          </IconButton>
        )}
      </div>
      {children}
    </div>
  );
}
