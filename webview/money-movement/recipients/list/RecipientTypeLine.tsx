/*
 * Writes a recipient's type and schedule types on one line. The dividing bar is pure styling, so a
 * hidden comma separates the two parts for screen readers.
 */
import type { Recipient } from '@/api/money-movement';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';
import { cx, makeStyles } from '@/ui-kit/style';
import { getTransferType } from '../../model/recipient';
import { recipientTypeName, scheduleTypeName } from '../../texts/recipientNames';

/**
 * The bar belongs to a span that follows another one, so a lone type has none.
 */
const useStyles = makeStyles(({ palette, spacing }) => ({
  type: {
    'color': palette.grey.dark,
    '& span + span': { marginLeft: spacing(2), paddingLeft: spacing(2), borderLeft: `1px solid ${palette.grey.main}` },
  },
}));

/** "Company | E-bills" */
export function RecipientTypeLine({ recipient }: { recipient: Recipient }) {
  const classes = useStyles();
  // Either part may be missing. Several schedule types share one span, joined by blanks, so no bar
  // appears between them.
  const { type, scheduleTypes } = recipient;
  return (
    <p className={cx('recipient-type-line mb-0', classes.type)}>
      {type && <span>{recipientTypeName(type, getTransferType(recipient))}</span>}
      {scheduleTypes.length > 0 && (
        <>
          <VisuallyHiddenText>, </VisuallyHiddenText>
          <span>{scheduleTypes.map(scheduleTypeName).join(' ')}</span>
        </>
      )}
    </p>
  );
}
