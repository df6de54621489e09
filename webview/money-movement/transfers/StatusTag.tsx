/*
 * Marks a transfer's tag with the theme's error colours when its status is Failed; any other
 * status, or none, adds no class and leaves the tag's own look.
 */
import { TransferStatus } from '@/api/money-movement-values';
import { Tag } from '@/ui-kit/layout/Tag';
import { makeStyles } from '@/ui-kit/style';

const useStyles = makeStyles(({ palette: { error } }) => ({
  failed: { '&&': { backgroundColor: error.main, borderColor: error.main, color: error.contrastText } },
}));

/** How a transfer ended; a failure stands out. */
export function StatusTag({ status, text }: { status?: string; text: string }) {
  const classes = useStyles();
  return <Tag className={status === TransferStatus.Failed ? classes.failed : undefined}>{text}</Tag>;
}
