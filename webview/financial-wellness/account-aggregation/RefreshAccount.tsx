import { useMemo } from 'react';
import { translate } from '@/core/l10n';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifySuccess } from '@/ui-kit/notifications';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { AggregationChallengeFlow } from './AggregationChallengeFlow';
import { AggregationContext } from './AggregationContext';
import { getAccountInstitution } from './aggregationServices';
import { AggregationErrorStep } from './AggregationSteps';
import type { OutsideAccountProps } from './ChangeCredentials';

/** Reads a linked account anew; its institution may ask something first. */
export default function RefreshAccount({ account, onComplete, goBack }: OutsideAccountProps) {
  const [institution, { error, isLoading }, retry] = useAsync(() => getAccountInstitution(account.id), [account.id]);
  const context = useMemo(() => ({ goBack }), [goBack]);
  const complete = () => {
    notifySuccess({ message: translate('accounts.refresh.success') });
    onComplete();
  };
  if (isLoading) return <AggregationLoading />;
  return (
    <AggregationContext value={context}>
      {error || !institution ? (
        <AggregationErrorStep onRetry={retry} />
      ) : (
        <AggregationChallengeFlow institution={institution} accountId={account.id} returnToAccount={complete} />
      )}
    </AggregationContext>
  );
}
