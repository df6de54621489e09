import ComingSoonNotice from '@/core/shell/ComingSoonNotice';
import { Card } from '@/ui-kit/layout/Card';

export const InsightsBudgetTabs = () => (
  <Card>
    <ComingSoonNotice />
  </Card>
);
