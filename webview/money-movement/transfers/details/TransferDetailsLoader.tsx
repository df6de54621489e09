/*
 * Holds the place of a transfer's card with bars while the details page is loading.
 */
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';

/**
 * Each pair takes half the width, so the four below make two rows.
 */
const pair = (key: number) => (
  <div key={key} className="col-6 py-3">
    <ContentLoader width={70} margin="0 0 8px" />
    <ContentLoader width={110} />
  </div>
);

export const TransferDetailsLoader = () => (
  <Card aria-busy>
    <ContentLoader width={260} height={30} margin="0 0 12px" />
    <ContentLoader width={120} margin="0 0 12px" />
    <Divider />
    <div className="row">{[0, 1, 2, 3].map(pair)}</div>
  </Card>
);
