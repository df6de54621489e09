import { Suspense, useState } from 'react';
import { AddAccountDrawer } from '@/accounts/public';

/** Adding an account, alone on the page; after one the form is empty for the next. */
export default function MobileAddAccountPage() {
  const [added, setAdded] = useState(0);
  return (
    <Suspense>
      <AddAccountDrawer key={added} isOpen onClose={() => setAdded(added + 1)} allowClose={false} />
    </Suspense>
  );
}
