import { lazy, Suspense, useState } from 'react';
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
import { DueEbillItem } from '../../ebills/DueEbillItem';
import { TransferType } from '../../model/enumerations';
import { fetchUnpaidEbills } from '../../services/ebillServices';
import { payMultiplePanelL10n } from '../../texts/payMultiplePanelTexts';
import { WorksheetActions } from '../state/worksheetsSlice';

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
  const [choice, setChoice] = useState({ ebills, page: 0 });
  const page = choice.ebills === ebills ? choice.page : 0;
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
            onPageSelected={(next) => setChoice({ ebills, page: next })}
          />
          <Link to="/money-movement/ebills" className={classes.seeAll}>{texts.seeAll}</Link>
        </div>
      )}
    </Card>
  );
}

/** What is due and what is on its way; `refetch` changes when payments were made. */
export function PaymentActivityPanel({ refetch }: { refetch: number }) {
  // One that can't be read is no reason to keep the other away.
  const [ebills, , reload] = useAsync(() => fetchUnpaidEbills().catch(() => []), [refetch]);
  const [settled, setSettled] = useState(0);
  const [choice, setChoice] = useState<{ ebills: EBill[]; tab: string }>();
  const usual = ebills?.length ? 'ebills' : 'scheduled';
  const tab = choice && choice.ebills === ebills ? choice.tab : usual;
  const settle = () => {
    void reload();
    setSettled((count) => count + 1);
    // The payee's line shows the bill as well.
    dispatch(WorksheetActions.ebillFiled());
  };
  return (
    <section>
      <Heading tag="h2" size="h3" className="mb-2">
        {texts.title}
      </Heading>
      {ebills ? (
        <>
          <Tabs border fullWidth className="mb-2" selected={tab} onChange={(next: string) => setChoice({ ebills, tab: next })}>
            {ebills.length > 0 && <Tab value="ebills" label={texts.ebills} />}
            <Tab value="scheduled" label={texts.scheduled} />
          </Tabs>
          {tab === 'ebills' ? (
            <DueEbillQuickPayList ebills={ebills} onFileOrPay={settle} />
          ) : (
            <Suspense fallback={<ListPlaceholder alone />}>
              <UpcomingTransfersWidget transferContentType={TransferType.Payment} refetch={refetch + settled} />
            </Suspense>
          )}
        </>
      ) : (
        <ListPlaceholder alone />
      )}
    </section>
  );
}
