import { useMemo, useState } from 'react';
import type { Institution } from '@/api/aggregation';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { AggregationLoading } from '@/ui-kit/pages/AggregationLoading';
import { AggregationChallengeFlow } from './AggregationChallengeFlow';
import { AggregationContext } from './AggregationContext';
import { getInstitution } from './aggregationServices';
import { AggregationErrorStep } from './AggregationSteps';
import { InstitutionSearch } from './InstitutionSearch';
import { RequestInstitutionForm } from './RequestInstitutionForm';

function InstitutionChallengeLoader({ institutionId }: { institutionId: Institution['id'] }) {
  const [institution, { error, isLoading }, retry] = useAsync(() => getInstitution(institutionId), [institutionId]);
  if (isLoading) return <AggregationLoading />;
  if (error || !institution) return <AggregationErrorStep onRetry={retry} />;
  return <AggregationChallengeFlow institution={institution} />;
}

const AggregationFlowStep = { New: 'NEW', Request: 'REQUEST', Search: 'SEARCH' } as const;

type FlowState =
  | { step: typeof AggregationFlowStep.Search }
  | { step: typeof AggregationFlowStep.New; institutionId: Institution['id'] }
  | { step: typeof AggregationFlowStep.Request; searchText: string };

const search: FlowState = { step: AggregationFlowStep.Search };

export interface AggregationProps {
  /** Called when accounts were linked. */
  onAccountAdded?(): void;
  /** Leaves the screen; without it, back leads to the search. */
  goBack?(): void;
}

/** Links accounts step by step: which institution, what it asks, which accounts. */
export function CashEdgeAggregation({ onAccountAdded, goBack }: AggregationProps) {
  const [flow, setFlow] = useState<FlowState>();
  const context = useMemo(() => {
    const toSearch = () => setFlow(search);
    return { onAccountAdded, goBack: goBack ?? toSearch, chooseAnother: toSearch };
  }, [onAccountAdded, goBack]);

  const drawStep = (state: FlowState) => {
    if (state.step === AggregationFlowStep.New) return <InstitutionChallengeLoader institutionId={state.institutionId} />;
    if (state.step === AggregationFlowStep.Request) {
      return <RequestInstitutionForm institutionName={state.searchText} onClose={() => setFlow(search)} />;
    }
    return (
      <InstitutionSearch
        onSelect={(institutionId) => setFlow({ step: AggregationFlowStep.New, institutionId })}
        onRequest={(searchText) => setFlow({ step: AggregationFlowStep.Request, searchText })}
      />
    );
  };
  return (
    <AggregationContext value={context}>
      <div className="cashedge-aggregation">
        {/* The focus goes along with each step, but not before the first press. */}
        {flow ? <AutoFocusElement key={flow.step}>{drawStep(flow)}</AutoFocusElement> : drawStep(search)}
      </div>
    </AggregationContext>
  );
}
