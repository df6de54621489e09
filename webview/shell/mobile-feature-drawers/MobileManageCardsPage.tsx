import { Suspense } from 'react';
import { CardControlsDrawer } from '@/accounts/public';

const stayOpen = () => {};

/** The customer's cards, alone on the page. */
export default function MobileManageCardsPage() {
  return (
    <Suspense>
      <CardControlsDrawer isOpen done={stayOpen} allowClose={false} />
    </Suspense>
  );
}
