import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { styleClass } from '@/ui-kit/style';

const rowClass = styleClass({ display: 'flex', gap: '1rem', marginBottom: '1.5rem' });
const blocks = [1, 2, 3];

export const TransactionDetailLoader = () => (
  <div className="transaction-content-loader" aria-busy>
    <div className={rowClass}>
      <ContentLoader width={250} height={30} />
      <ContentLoader width={120} height={30} />
      <ContentLoader width={30} height={30} className="d-xl-none" />
    </div>
    {blocks.map((block) => (
      <div key={block} className="mb-4">
        <ContentLoader width={70} />
        <ContentLoader width={150} />
      </div>
    ))}
  </div>
);
