/*
 * Stands in for the transaction details until they are loaded: a circle, two centred bars and a
 * card of further bars, marked as busy for assistive technology.
 */
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

/**
 * Only the count matters; the numbers serve as keys.
 */
const facts = [1, 2, 3];

/** As high as what it stands in for. */
export const TransactionDetailLoader = () => (
  <div className="transaction-content-loader" aria-busy>
    <ContentLoader circle width={48} align="center" margin="0 0 0.25rem" />
    <ContentLoader width={180} height={19} align="center" margin="0.25rem 0 0.5rem" />
    <ContentLoader width={120} height={34} align="center" />
    <Divider className="my-3" />
    <Card contentClass="py-2">
      {facts.map((fact) => (
        <ContentLoader key={fact} margin="0.75rem 0" />
      ))}
    </Card>
  </div>
);
