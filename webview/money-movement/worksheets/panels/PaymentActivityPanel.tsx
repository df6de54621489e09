/*
 * Shows unpaid bills and upcoming payments in two tabs. The panel loads the bills when it appears
 * and shows a placeholder until they or an error arrive. Which tab is open is derived on each
 * render from the user's choice and from whether there is anything to show under bills. The list
 * of bills keeps its own place and works out its page from that.
 */
import { lazy, Suspense, useState } from 'react';
import type { EBill } from '@/api/money-movement';
import { useColumnCount } from '@/core/browser';
import { Link } from '@/ui-kit/buttons/Link';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useMoneyAsync } from '@/ui-kit/hooks/useMoneyAsync';
import { Card } from '@/ui-kit/layout/Card';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { makeStyles } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { DueEbillItem } from '../../ebills/DueEbillItem';
import { TransferType } from '../../model/enumerations';
import { fetchUnpaidEbills } from '../../services/ebillServices';
import { payMultiplePanelL10n } from '../../texts/payMultiplePanelTexts';

/**
 * `lazy` wants a module with a default export, and the widget is a named one, hence the wrapping.
 * Its code is loaded only when the scheduled tab is first shown.
 */
const UpcomingTransfersWidget = lazy(async () => ({
  default: (await import('../../transfers/tiles/UpcomingTransfersWidget')).UpcomingTransfersWidget,
}));

const texts = payMultiplePanelL10n.activity;

const useStyles = makeStyles((theme) => ({
  list: { margin: 0, padding: 0, listStyle: 'none', '& > li + li': { borderTop: `1px solid ${theme.palette.grey.light}` } },
  pages: { display: 'grid' },
  seeAll: { justifySelf: 'center', display: 'inline-flex', alignItems: 'center', minHeight: 44 },
}));

/** Due bills, a few at a time, to be paid one by one or marked as settled. */
function DueEbillQuickPayList({ ebills }: { ebills: EBill[] }) {
  const classes = useStyles();
  // Changes with the width of the window, so a page number kept in state would point at other
  // bills after a turn; the index of the first bill doesn't.
  const pageSize = useColumnCount();
  // A tablet that is turned has other pages: the first bill stays in view.
  const [first, setFirst] = useState(0);
  // With 7 bills and 3 to a page there are 3 pages, and `first` = 6 is on page 2, counted from 0.
  // At 2 to a page it moves to page 3, still showing the seventh bill. If that one is paid at 3 to
  // a page, 2 pages remain and the limit below gives page 1 instead of an empty one.
  const pages = Math.ceil(ebills.length / pageSize);
  // What was paid may have been alone on the last one.
  const page = Math.min(Math.floor(first / pageSize), pages - 1);
  // Choosing a page stores the index of its first bill, such as 2 * 3 = 6. Where everything fits
  // on one page, both the pagination and the link to all bills are left out.
  return (
    <Card>
      <ul className={classes.list}>
        {ebills.slice(page * pageSize, (page + 1) * pageSize).map((ebill) => (
          <DueEbillItem key={ebill.id} ebill={ebill} />
        ))}
      </ul>
      {pages > 1 && (
        <div className={classes.pages}>
          <Pagination
            align="center"
            ariaLabel={texts.paginationLabel}
            currentPage={page}
            numberOfPages={pages}
            onPageSelected={(next) => setFirst(next * pageSize)}
          />
          <Link to="/money-movement/ebills" className={classes.seeAll}>{texts.seeAll}</Link>
        </div>
      )}
    </Card>
  );
}

/** What is due and what is on its way. */
export function PaymentActivityPanel() {
  const [ebills, { error }, reload] = useMoneyAsync(() => fetchUnpaidEbills());
  const hasFailed = error !== undefined;
  const [chosen, setChosen] = useState('ebills');
  // A failure keeps the tab as well, since the message and the retry stand under it.
  const hasBillsTab = hasFailed || Boolean(ebills?.length);
  // Derived, without touching `chosen`: when the last bill is gone the scheduled tab takes over,
  // and if a reload brings bills again, the earlier choice holds once more.
  const tab = hasBillsTab ? chosen : 'scheduled';
  // Without the placeholder the scheduled tab would open first and jump to the bills once they are
  // there. An empty list counts as loaded. A failure is checked before the list, so it is shown
  // even if there are bills from an earlier load.
  return (
    <section>
      <Heading tag="h2" size="h3" className="mb-2">
        {texts.title}
      </Heading>
      {ebills || hasFailed ? (
        <>
          <Tabs border fullWidth className="mb-2" selected={tab} onChange={setChosen}>
            {hasBillsTab && <Tab value="ebills" label={texts.ebills} />}
            <Tab value="scheduled" label={texts.scheduled} />
          </Tabs>
          {tab === 'scheduled' ? (
            <Suspense fallback={<ListPlaceholder alone />}>
              <UpcomingTransfersWidget transferContentType={TransferType.Payment} />
            </Suspense>
          ) : hasFailed ? (
            <LoadFailure inCard error={error} onRetry={reload} />
          ) : (
            <DueEbillQuickPayList ebills={ebills ?? []} />
          )}
        </>
      ) : (
        <ListPlaceholder alone />
      )}
    </section>
  );
}
