import { useSelector } from 'react-redux';
import { ZelleActivityType } from '@/api/zelle';
import { matchPath, Redirect, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { isEnrolledInZelle } from '../state/zelleSlice';
import { activityTexts } from '../texts/activityTexts';
import { loadingTexts, say } from '../texts/zelleText';
import { ZelleActivity } from './ZelleActivity';
import { ZelleActivityDetail } from './ZelleActivityDetail';
import { ZelleSplitActivity } from './ZelleSplitActivity';

interface Address {
  type: string;
  id: string;
}

/** Reads a payment, request or split, and draws it. */
function OneActivity({ type, id }: Address) {
  const [found, { error }, reload] = useAsync(async () =>
    type === ZelleActivityType.Split
      ? { activities: (await zelleApi.getUserActivitySplitDetail(id)).data.activities ?? [] }
      : { activity: (await zelleApi.getUserActivityDetail(type, id)).data },
  );
  if (found?.activity) return <ZelleActivityDetail activity={found.activity} reload={reload} />;
  if (found?.activities) return <ZelleSplitActivity activities={found.activities} reload={reload} />;
  return (
    <ZelleStepContainer title={activityTexts.title} backUrl={ZellePaths.Activity} hideActions>
      {error ? <LoadFailure text={say(loadingTexts.activity)} onRetry={reload} /> : <ListPlaceholder />}
    </ZelleStepContainer>
  );
}

export default function ZelleActivityRoutes() {
  const { pathname } = useLocation();
  const isEnrolled = useSelector(isEnrolledInZelle);
  if (!isEnrolled) return <Redirect to={ZellePaths.Enroll} />;
  const match = matchPath<Address>(pathname, { path: `${ZellePaths.Activity}/:type/:id`, exact: true });
  const isKnown = match && Object.values<string>(ZelleActivityType).includes(match.params.type);
  return isKnown ? <OneActivity key={pathname} {...match.params} /> : <ZelleActivity />;
}
