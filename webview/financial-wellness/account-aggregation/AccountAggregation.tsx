/*
 * Asks the server which aggregation service applies and renders the matching one. `Mx` gets its
 * own widget, and every other type falls to `CashEdgeAggregation`, which alone receives the props.
 */
import { Aggregator, AggregationApi, MxConnectMode } from '@/api/aggregation';
import { createApiClient } from '@/core/rest';
import { mediaQueries } from '@/core/theme';
import { MxConnectWidget } from '@/money-movement/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { makeStyles } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { aggregationL10n } from './aggregationL10n';
import { CashEdgeAggregation, type AggregationProps } from './CashEdgeAggregation';

/**
 * Created once for the module, so all renders share one client.
 */
const api = createApiClient(AggregationApi);

const useStyles = makeStyles((theme) => ({
  // On phones the screen around it leaves no room at the sides.
  box: { padding: theme.spacing(4, 3), [mediaQueries.md.min]: { padding: 0 } },
}));

/** Links accounts of other institutions, by the service that the bank uses for it. */
export default function AccountAggregation(props: AggregationProps) {
  const [meta, { error, isLoading }, retry] = useAsync(async () => (await api.getMetaInfo()).data);
  const classes = useStyles();
  // Asked before `error`, so that a retry shows the loading state even if the last error is still
  // held.
  if (isLoading) return <AggregationLoading />;
  if (error) return <LoadFailure text={aggregationL10n.error.general} error={error} onRetry={retry} />;
  // Neither loading nor failed, but without data: there is no type to choose by, so nothing is
  // rendered.
  if (!meta) return null;
  if (meta.aggregationType === Aggregator.Mx) return <MxConnectWidget mode={MxConnectMode.Aggregation} />;
  return (
    <div className={classes.box}>
      <CashEdgeAggregation {...props} />
    </div>
  );
}
