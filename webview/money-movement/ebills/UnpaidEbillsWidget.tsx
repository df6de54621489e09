/*
 * Reads the unpaid bills once for the heading, the total and the list, and tells the parent
 * whether there are any. Until the first answer a skeleton stands in the card; a failure offers
 * another try; an empty answer draws nothing. The order of these checks matters, as each return
 * relies on the ones before it.
 */
import { ReceiptText } from 'lucide-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { formatCurrency, sumMoney } from '@/ui-kit/format';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { standsAlone } from '@/ui-kit/layout/standsAlone';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { makeStyles } from '@/ui-kit/style';
import { CollapsibleWidget } from '@/ui-kit/widgets/CollapsibleWidget';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { WidgetCard } from '@/ui-kit/widgets/WidgetCard';
import { WidgetHeader } from '@/ui-kit/widgets/WidgetHeader';
import { fetchUnpaidEbills } from '../services/ebillServices';
import { ebillPanelL10n } from '../texts/ebillTexts';
import { payMultiplePanelL10n } from '../texts/payMultiplePanelTexts';
import { DueEbillItem } from './DueEbillItem';

const { unpaidEbillsWidget: texts } = ebillPanelL10n;

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none', '& > li + li': { borderTop: `1px solid ${theme.palette.grey.light}` } },
}));

interface UnpaidEbillsWidgetProps {
  className?: string;
  /** Whether there are unpaid bills, after each reading. */
  updateShouldShowUnpaidEbills?(hasUnpaidEbills: boolean): void;
}

/** How many bills wait to be paid, and how much they come to. Nothing where none does. */
export function UnpaidEbillsWidget(props: UnpaidEbillsWidgetProps) {
  const classes = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [ebills, { isLoading, error }, reload] = useMoneyAsync(() => fetchUnpaidEbills());
  // An effect event calls the latest callback without being a dependency of the effect. A parent
  // that passes a new function on each render therefore does not cause another report.
  const report = useEffectEvent((hasUnpaidEbills: boolean) => props.updateShouldShowUnpaidEbills?.(hasUnpaidEbills));
  useEffect(() => {
    // Nothing is reported while the bills are undefined, so a parent can't mistake loading or a
    // first failure for having none. An empty answer reports false.
    if (ebills) report(ebills.length > 0);
  }, [ebills]);

  const icon = <ReceiptText aria-hidden />;
  // Bills already in hand stay on screen during a reload; only a load without them shows the
  // skeleton.
  if (!ebills && isLoading) {
    return (
      <WidgetCard ref={standsAlone} className={props.className} aria-busy>
        <WidgetHeader icon={icon}>
          <div>
            <ContentLoader width={130} />
            <ContentLoader width={100} height={12} />
          </div>
        </WidgetHeader>
      </WidgetCard>
    );
  }
  if (error !== undefined) {
    return (
      <div className={props.className}>
        <LoadFailure inCard title={payMultiplePanelL10n.activity.ebills} error={error} onRetry={reload} />
      </div>
    );
  }
  if (!ebills?.length) return null;
  // Title and total come from the same array as the rows: bills of 20.20 and 5.00 give a count of
  // 2 and a total of 25.20.
  return (
    <CollapsibleWidget
      icon={icon}
      title={texts.title(String(ebills.length))}
      subtitle={texts.ebillsTotal(formatCurrency(sumMoney(ebills, ({ amountDue }) => amountDue)))}
      expanded={isOpen}
      onExpand={() => setOpen(!isOpen)}
      className={props.className}
    >
      <ul className={classes.list}>
        {ebills.map((ebill) => (
          <DueEbillItem key={ebill.id} ebill={ebill} />
        ))}
      </ul>
    </CollapsibleWidget>
  );
}
