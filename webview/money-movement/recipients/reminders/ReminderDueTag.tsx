/*
 * Draws a small tag with a bell and the text for when a reminder is due, worded from the number of
 * days: 0 is today and a negative number is past due.
 */
import { Bell } from 'lucide-react';
import { boxCorner, mediaQueries } from '@/core/theme';
import { cx, makeStyles } from '@/ui-kit/style';
import { getReminderDueText } from './reminderDue';

/**
 * The text stays on one line and ends in an ellipsis when the tag reaches the full width. On
 * narrow screens the tag takes a line of its own.
 */
const useStyles = makeStyles(({ palette, pxToRem, spacing }) => ({
  tag: {
    display: 'inline-flex',
    alignItems: 'center',
    gap: spacing(1),
    maxWidth: '100%',
    padding: spacing(0, 2),
    borderRadius: boxCorner,
    backgroundColor: palette.primary.main,
    color: palette.primary.contrastText,
    fontSize: pxToRem(13),
    lineHeight: 1.6,
    [mediaQueries.md.max]: { display: 'flex', width: 'fit-content', marginTop: spacing(1) },
  },
  text: { overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap' },
}));

/** When the payee's reminder is due. */
export function ReminderDueTag({ reminderActiveInDays }: { reminderActiveInDays: number }) {
  const classes = useStyles();
  return (
    <span className={cx('reminder-due-tag', classes.tag)}>
      <Bell size="0.9em" aria-hidden />
      <span className={classes.text}>{getReminderDueText(reminderActiveInDays)}</span>
    </span>
  );
}
