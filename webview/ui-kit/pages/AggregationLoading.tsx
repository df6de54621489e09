import { translate } from '@/core/l10n';
import { CircularProgress } from '@/ui-kit/overlays/CircularProgress';

/** While another institution, or the one that speaks for it, is asked. */
export const AggregationLoading = () => (
  <div className="aggregation-loading text-center py-5" role="status" aria-label={translate('accounts.add.mx.aggregation.loading')}>
    <CircularProgress size={44} />
  </div>
);
