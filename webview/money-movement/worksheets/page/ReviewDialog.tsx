import { useState } from 'react';
import { DisclosureService, LegalTerms, useLegalTerms } from '@/profile/public';
import { formatCurrency } from '@/ui-kit/format';
import { Pagination } from '@/ui-kit/lists/Pagination';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { Text } from '@/ui-kit/text/Text';
import { sumMoney } from '../../model/amounts';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import type { WorksheetView } from '../model/worksheetView';
import { PaymentSummary } from '../views/PaymentSummary';
import { sortItems } from './groupWorksheetItems';

const texts = payMultipleL10n.pay;
const PAGE_SIZE = 8;

const useStyles = makeStyles((theme) => ({
  items: { display: 'grid', gap: theme.spacing(3), margin: theme.spacing(3, 0), padding: 0, listStyle: 'none', overflowWrap: 'anywhere' },
}));

interface ReviewDialogProps {
  worksheet: WorksheetView;
  duplicates: readonly string[];
  isPaying: boolean;
  onConfirm(acceptTerms: () => Promise<boolean>): Promise<unknown>;
  onClose(): void;
}

/** All that is about to be paid, and the terms for it. While it is on its way the dialog stays. */
export function ReviewDialog({ worksheet, duplicates, isPaying, onConfirm, onClose }: ReviewDialogProps) {
  const classes = useStyles();
  const [page, setPage] = useState(0);
  const terms = useLegalTerms([DisclosureService.BillPay]);
  const items = sortItems(worksheet.items.filter(({ amount }) => amount));
  const pages = Math.ceil(items.length / PAGE_SIZE);
  return (
    <ConfirmModal
      isOpen
      size="lg"
      className="worksheet-review"
      title={texts.reviewTitle}
      allowClose={!isPaying}
      confirmText={texts.confirmBtn}
      confirmDisabled={!terms.disclosures}
      cancelText={texts.cancelBtn}
      onConfirm={() => onConfirm(terms.acceptFirst)}
      onClose={onClose}
    >
      <Text as="p" size="lg">
        {texts.reviewTotal(items.length, formatCurrency(sumMoney(items, ({ amount }) => amount)))}
      </Text>
      <ul className={classes.items}>
        {items.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE).map((item) => (
          <li key={item.destination.id}>
            <PaymentSummary item={item} duplicated={duplicates.includes(item.destination.id)} />
          </li>
        ))}
      </ul>
      {pages > 1 && <Pagination align="center" currentPage={page} numberOfPages={pages} onPageSelected={setPage} />}
      <LegalTerms terms={terms} />
    </ConfirmModal>
  );
}
