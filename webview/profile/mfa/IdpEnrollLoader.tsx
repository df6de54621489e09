import { Card } from '@/ui-kit/layout/Card';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { styleClass } from '@/ui-kit/style';

const row = styleClass({ display: 'flex', gap: '1rem', marginTop: '1.5rem' });
/**
 * Takes the width left beside the circle, which the percentages of the bars inside refer to.
 */
const lines = styleClass({ flex: '1 1 0', display: 'grid', gap: '0.5rem' });

export const IdpEnrollLoader = () => (
  <Card aria-busy>
    <ContentLoader width="65%" />
    <ContentLoader width="50%" height={12} />
    {[1, 2, 3].map((position) => (
      <div key={position} className={row}>
        <ContentLoader circle width={20} />
        <div className={lines}>
          <ContentLoader width="40%" />
          <ContentLoader width="70%" height={12} />
        </div>
      </div>
    ))}
  </Card>
);
