import ComingSoonNotice from '@/core/shell/ComingSoonNotice';

export default function ZelleActivityRoutes() {
  return <ComingSoonNotice />;
}
