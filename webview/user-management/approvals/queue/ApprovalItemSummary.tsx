/*
 * Draws the row that stands for one approval in the queue, with its day, name, submitter, amount,
 * status and a chevron that opens the details. The facts are first worked out as texts that may be
 * empty, then used both on screen and in the spoken label of the checkbox, so the two agree. The
 * row holds no state: the parent knows whether it is open, and the ticked ids live in the
 * selection shared through useSelection.
 */
import { ChevronDown } from 'lucide-react';
import { IconButton } from '@/ui-kit/buttons/IconButton';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { ApprovalStatus, type Approval } from '@/api/approvals';
import { formatCurrency, formatShortDate } from '@/ui-kit/format';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { DateDisplay } from '@/ui-kit/lists/DateDisplay';
import { useSelection } from '@/ui-kit/lists/SelectionContext';
import { cx, makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { apiDateFormat } from '@/core/rest';
import { isActionableApproval, isStopPaymentOrAchTemplate } from '../approvalRequests';
import { approvalsL10n, dayOf, templateChange } from '../approvalTexts';
import { ApprovalStatusText, timeLeft } from './ApprovalStatusText';

interface ApprovalItemSummaryProps {
  approval: Approval;
  /**
   * Decides whether there is a checkbox at all. One that is drawn can still be disabled, when the
   * approval is not actionable.
   */
  selectable: boolean;
  /**
   * Turns the chevron and is announced as expanded; the details themselves are drawn elsewhere.
   */
  isCardOpen: boolean;
  onToggleChevron(): void;
}

/**
 * The chevron rotates through the class open, which the row adds next to the generated class, so
 * both names have to stay in step.
 */
const useStyles = makeStyles((theme) => ({
  // With large text the facts go below the date.
  row: { display: 'flex', flexWrap: 'wrap', alignItems: 'stretch', gap: theme.spacing(2), padding: theme.spacing(2) },
  date: { flex: '0 0 4.5rem', display: 'flex', flexDirection: 'column', alignItems: 'center', justifyContent: 'center', textAlign: 'center' },
  facts: {
    flex: '1 1 7.5rem',
    minWidth: 0,
    display: 'flex',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'center',
    columnGap: theme.spacing(3),
    paddingLeft: theme.spacing(3),
    borderLeft: `1px solid ${theme.palette.grey.light}`,
    overflowWrap: 'anywhere',
  },
  name: { flex: '1 1 6.5rem', minWidth: 0 },
  amount: { marginLeft: 'auto', textAlign: 'right' },
  wide: { flexBasis: '100%' },
  chevron: { 'alignSelf': 'center', 'marginLeft': 'auto', '& svg': { transition: 'transform 200ms' }, '&.open svg': { transform: 'rotate(180deg)' } },
}));

/**
 * The id is a string because the selection is compared strictly: the number 7 would never be found
 * among ids such as '7'. The caller converts it.
 */
function ApprovalItemCheckbox({ id, disabled, label }: { id: string; disabled: boolean; label: string }) {
  // Each change hands over a new array. Ticking puts the id at the end, unticking filters it out,
  // and the ids of other rows are kept.
  const { selected, updateSelected } = useSelection();
  return (
    <Checkbox
      id={`approval-${id}`}
      className="approval-item-checkbox mb-0"
      disabled={disabled}
      inputProps={{ 'aria-label': label }}
      checked={selected.includes(id)}
      onChange={(_event, checked) => updateSelected(checked ? [...selected, id] : selected.filter((one) => one !== id))}
    />
  );
}

/** What waits, by whom it was submitted, and until when. */
export function ApprovalItemSummary({ approval, selectable, isCardOpen, onToggleChevron }: ApprovalItemSummaryProps) {
  const classes = useStyles();
  const isMobile = useIsMobile();
  const { name, approvalType, amount, submittedBy, submissionTime, effectiveDate, status } = approval;
  // Stop payments and templates have no day of payment, so they show the day of submission and put
  // their type before the name.
  const hasNoPaymentDay = isStopPaymentOrAchTemplate(approval);
  // Empty for payments. The spoken name is trimmed for that reason, as it would otherwise begin
  // with the space after the missing label.
  const typeLabel = hasNoPaymentDay ? approvalsL10n.summary.nameSuffixLabel(approvalType) : '';
  // Also empty for most approvals. In the spoken label it follows the name after a comma, and is
  // filtered out when there is none.
  const change = templateChange(approval);
  // The moment is brought into the API's date format, so that DateDisplay and formatShortDate get
  // the same form from either source. If no day results, the row says that there are multiple
  // dates.
  const date = hasNoPaymentDay ? dayOf(submissionTime, apiDateFormat) : effectiveDate;
  // This day is for reading, so it takes the default display format and not the API's.
  const submitted = approvalsL10n.summary.submitted(submittedBy, dayOf(submissionTime));
  // A zero or missing amount hides the figure instead of showing a payment of nothing.
  const shownAmount = amount ? formatCurrency(amount) : '';
  // Built once and placed once: on a phone below the facts at full width, otherwise under the
  // amount while pending and under the name once decided.
  const statusLine = <ApprovalStatusText approval={approval} />;
  // The expand buttons of all rows share one label. Pointing each at the name of its own row tells
  // them apart for a screen reader.
  const nameId = `approval-name-${approval.id}`;
  const isPending = status === ApprovalStatus.Pending;

  return (
    <div className={cx('approval-item-summary', classes.row)}>
      <div className={classes.date}>
        {date ? (
          <DateDisplay date={date} showYear showInlineMonthDate ariaHidden />
        ) : (
          <Text size="sm">{approvalsL10n.summary.multipleDates}</Text>
        )}
        {selectable && (
          <ApprovalItemCheckbox
            id={String(approval.id)}
            disabled={!isActionableApproval(approval)}
            label={approvalsL10n.summary.selectLabel({
              name: [`${typeLabel} ${name}`.trim(), change].filter(Boolean).join(', '),
              subText: submitted,
              date: formatShortDate(date) ?? '',
              amount: shownAmount,
              approvalDue: approvalsL10n.summary.approvalDue,
              approvalDueDate: timeLeft(approval),
            })}
          />
        )}
      </div>
      <div className={classes.facts}>
        <div className={classes.name}>
          <Text display="block" id={nameId}>
            {typeLabel && `${typeLabel} `}
            <Text weight="bold">{name}</Text>
          </Text>
          {change && <Text display="block">{change}</Text>}
          {!isMobile && (
            <Text display="block" size="sm">
              {submitted}
            </Text>
          )}
          {!isMobile && !isPending && statusLine}
        </div>
        <div className={classes.amount}>
          {shownAmount && (
            <Text display="block" weight="bold">
              {shownAmount}
            </Text>
          )}
          {!isMobile && isPending && statusLine}
        </div>
        {isMobile && (
          <div className={classes.wide}>
            <Text display="block" size="sm">
              {submitted}
            </Text>
            {statusLine}
          </div>
        )}
      </div>
      <IconButton
        text
        className={cx('approval-expand', classes.chevron, isCardOpen && 'open')}
        aria-label={approvalsL10n.summary.expandLabel}
        aria-describedby={nameId}
        aria-expanded={isCardOpen}
        onClick={onToggleChevron}
      >
        <ChevronDown aria-hidden />
      </IconButton>
    </div>
  );
}
