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

/** Stands there until the answer has come. */
const AwaitedActivity = ({ error, reload }: { error: unknown; reload: () => Promise<unknown> }) => (
  <ZelleStepContainer title={activityTexts.title} backUrl={ZellePaths.Activity} hideActions>
    {error ? <LoadFailure text={say(loadingTexts.activity)} onRetry={reload} /> : <ListPlaceholder />}
  </ZelleStepContainer>
);

function ZelleActivityDetailPage({ type, id }: Address) {
  const [activity, { error }, reload] = useAsync(async () => (await zelleApi.getUserActivityDetail(type, id)).data);
  return activity ? <ZelleActivityDetail activity={activity} reload={reload} /> : <AwaitedActivity {...{ error, reload }} />;
}

function ZelleSplitActivityPage({ id }: Pick<Address, 'id'>) {
  const [activities, { error }, reload] = useAsync(
    async () => (await zelleApi.getUserActivitySplitDetail(id)).data.activities ?? [],
  );
  return activities ? <ZelleSplitActivity activities={activities} reload={reload} /> : <AwaitedActivity {...{ error, reload }} />;
}

export default function ZelleActivityRoutes() {
  const { pathname } = useLocation();
  const isEnrolled = useSelector(isEnrolledInZelle);
  if (!isEnrolled) return <Redirect to={ZellePaths.Enroll} />;
  const match = matchPath<Address>(pathname, { path: `${ZellePaths.Activity}/:type/:id`, exact: true });
  const { type, id } = match?.params ?? { type: '', id: '' };
  if (type === ZelleActivityType.Split) return <ZelleSplitActivityPage key={pathname} id={id} />;
  const isKnown = Object.values<string>(ZelleActivityType).includes(type);
  return isKnown ? <ZelleActivityDetailPage key={pathname} type={type} id={id} /> : <ZelleActivity />;
}
