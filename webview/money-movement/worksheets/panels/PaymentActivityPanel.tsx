import { lazy, Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import type { EBill } from '@/api/money-movement';
import { useColumnCount } from '@/core/browser';
import { dispatch } from '@/core/global';
import { Link } from '@/ui-kit/buttons/Link';
import { Tab } from '@/ui-kit/flows/Tab';
import { Tabs } from '@/ui-kit/flows/Tabs';
import { useAsync } from '@/ui-kit/hooks/useAsync';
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
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';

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
function DueEbillQuickPayList({ ebills, onFileOrPay }: { ebills: EBill[]; onFileOrPay(): void }) {
  const classes = useStyles();
  const pageSize = useColumnCount();
  // A tablet that is turned has other pages: the first bill stays in view.
  const [choice, setChoice] = useState({ ebills, first: 0 });
  const page = choice.ebills === ebills ? Math.floor(choice.first / pageSize) : 0;
  const pages = Math.ceil(ebills.length / pageSize);
  return (
    <Card>
      <ul className={classes.list}>
        {ebills.slice(page * pageSize, (page + 1) * pageSize).map((ebill) => (
          <DueEbillItem key={ebill.id} ebill={ebill} onFileOrPay={onFileOrPay} />
        ))}
      </ul>
      {pages > 1 && (
        <div className={classes.pages}>
          <Pagination
            align="center"
            ariaLabel={texts.paginationLabel}
            currentPage={page}
            numberOfPages={pages}
            onPageSelected={(next) => setChoice({ ebills, first: next * pageSize })}
          />
          <Link to="/money-movement/ebills" className={classes.seeAll}>{texts.seeAll}</Link>
        </div>
      )}
    </Card>
  );
}

/** What is due and what is on its way; `refetch` changes when payments were made. */
export function PaymentActivityPanel({ refetch }: { refetch: number }) {
  const changes = useSelector(WorksheetSelectors.getWorksheetsState).billChanges;
  const [ebills, { error }, reload] = useAsync(() => fetchUnpaidEbills(), [refetch, changes]);
  const hasFailed = error !== undefined;
  const [choice, setChoice] = useState<{ ebills?: EBill[]; tab: string }>();
  const hasBillsTab = hasFailed || Boolean(ebills?.length);
  const tab = choice && choice.ebills === ebills ? choice.tab : hasBillsTab ? 'ebills' : 'scheduled';
  return (
    <section>
      <Heading tag="h2" size="h3" className="mb-2">
        {texts.title}
      </Heading>
      {ebills || hasFailed ? (
        <>
          <Tabs border fullWidth className="mb-2" selected={tab} onChange={(next: string) => setChoice({ ebills, tab: next })}>
            {hasBillsTab && <Tab value="ebills" label={texts.ebills} />}
            <Tab value="scheduled" label={texts.scheduled} />
          </Tabs>
          {tab === 'scheduled' ? (
            <Suspense fallback={<ListPlaceholder alone />}>
              <UpcomingTransfersWidget transferContentType={TransferType.Payment} refetch={`${refetch} ${changes}`} />
            </Suspense>
          ) : hasFailed ? (
            <LoadFailure inCard error={error} onRetry={reload} />
          ) : (
            // The payee's line shows the bill as well.
            <DueEbillQuickPayList ebills={ebills ?? []} onFileOrPay={() => dispatch(WorksheetActions.ebillFiled())} />
          )}
        </>
      ) : (
        <ListPlaceholder alone />
      )}
    </section>
  );
}
