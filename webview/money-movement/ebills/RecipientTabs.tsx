import { useEffect, useRef, useState } from 'react';
import { scrollIntoViewIfNeeded } from '@/core/browser';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useUniqueId } from '@/ui-kit/hooks/useUniqueId';
import { makeStyles } from '@/ui-kit/style';
import { recipientTabsL10n as texts } from '../texts/ebillTexts';
import { EbillActions, type EbillLinks } from './EbillActions';
import { EbillPanel } from './EbillPanel';
import { PaymentActivityList, type PaymentActivityLinks } from './PaymentActivityList';
import type { EbillItem } from './payEbillAmount';
import { RecipientDeliveryDetails, type DeliveryDetails } from './RecipientDeliveryDetails';

export type RecipientTabId = 'UPCOMING_PAYMENTS' | 'PAST_PAYMENTS' | 'RECIPIENT_DETAILS' | 'EBILL';

const useStyles = makeStyles(({ palette, spacing }) => ({
  strip: {
    'display': 'flex',
    'flexWrap': 'wrap',
    'borderTop': `1px solid ${palette.grey.light}`,
    'borderBottom': `1px solid ${palette.grey.light}`,
    '& > button': { padding: spacing(2) },
    '& > [aria-expanded="true"]': { textDecoration: 'underline' },
    '& > .ebill-tab': { marginLeft: 'auto' },
  },
  // Phones may cover the lowest strip with the way on.
  content: { padding: spacing(3, 0), scrollMarginBottom: '7rem' },
}));

/** Keeps in view what grows when the bank has answered, until the customer goes on. */
function followGrowth(element: Element): () => void {
  const observer = new ResizeObserver(() => scrollIntoViewIfNeeded(element));
  const listening = new AbortController();
  const stop = () => {
    observer.disconnect();
    listening.abort();
  };
  observer.observe(element);
  for (const move of ['pointerdown', 'wheel', 'keydown']) window.addEventListener(move, stop, { passive: true, signal: listening.signal });
  return stop;
}

interface RecipientTabsProps {
  /** With `delivery` there is a tab for it. */
  item: EbillItem & { links: PaymentActivityLinks & EbillLinks; delivery?: DeliveryDetails; payeeName?: string };
  showPaymentActivity?: boolean;
  showEbill?: boolean;
  initialSelected?: RecipientTabId;
  /** The customer takes an amount of the bill, and with it the day on which it has to go. */
  updateItem: (change: { amount: string; scheduleDate: string }) => void;
}

/** What a payee was paid, will be paid and is owed; one of them at a time, or none. */
export function RecipientTabs(props: RecipientTabsProps) {
  const { item, showPaymentActivity = true, showEbill = true, initialSelected, updateItem } = props;
  const classes = useStyles();
  const contentId = useUniqueId('recipient-tab');
  const [selected, setSelected] = useState(initialSelected);
  const { ebill, links, delivery } = item;
  const hasEbill = Boolean(showEbill && ebill);
  const open = selected === 'EBILL' && !hasEbill ? undefined : selected;
  // Below a form on a phone, what a press opens lies out of sight. What stands open from the start moves nothing.
  const [isPressed, setPressed] = useState(false);
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => (isPressed && content.current ? followGrowth(content.current) : undefined), [isPressed, open]);

  const tab = (id: RecipientTabId, text: string) => (
    <TextButton
      key={id}
      className={id === 'EBILL' ? 'ebill-tab' : undefined}
      color={id === 'EBILL' ? 'callToAction' : undefined}
      aria-expanded={open === id}
      aria-controls={open === id ? contentId : undefined}
      onClick={() => {
        setSelected(open === id ? undefined : id);
        setPressed(true);
      }}
    >
      {text}
    </TextButton>
  );
  return (
    <div className="recipient-tabs mt-4">
      <div className={classes.strip}>
        {showPaymentActivity && tab('UPCOMING_PAYMENTS', texts.upcomingPayments)}
        {showPaymentActivity && tab('PAST_PAYMENTS', texts.pastPayments)}
        {delivery && tab('RECIPIENT_DETAILS', texts.details)}
        {hasEbill && tab('EBILL', texts.ebill)}
      </div>
      {open && (
        <div ref={content} id={contentId} className={classes.content}>
          {open === 'EBILL' ? (
            <>
              <EbillPanel item={item} presetAmount={initialSelected === 'EBILL'} updateItem={updateItem} />
              <EbillActions links={links} payeeName={item.payeeName} dueDate={ebill?.dueDate} />
            </>
          ) : open === 'RECIPIENT_DETAILS' ? (
            delivery && <RecipientDeliveryDetails {...delivery} />
          ) : (
            <PaymentActivityList key={open} links={links} past={open === 'PAST_PAYMENTS'} />
          )}
        </div>
      )}
    </div>
  );
}
