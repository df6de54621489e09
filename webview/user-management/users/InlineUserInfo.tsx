import { Info } from 'lucide-react';
import type { ReactNode } from 'react';
import { Card } from '@/ui-kit/layout/Card';
import { styleClass } from '@/ui-kit/style';

// With large text the words go below the icon, or they would break.
const row = styleClass({ display: 'flex', flexWrap: 'wrap', alignItems: 'flex-start', gap: '0.75rem', overflowWrap: 'anywhere' });
const words = styleClass({ flex: '1 1 8rem', minWidth: 0 });
const icon = styleClass({ flexShrink: 0, marginTop: '0.125rem' });

/** A note that stands out from the text around it. */
export function InlineUserInfo({ children, className = '' }: { children: ReactNode; className?: string }) {
  return (
    <Card color="primary" className={`inline-user-info-text ${className}`}>
      <div className={row}>
        <Info size="1.25rem" aria-hidden className={icon} />
        <div className={`user-info-text-content ${words}`}>{children}</div>
      </div>
    </Card>
  );
}
