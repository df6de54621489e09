/*
 * Chooses what to show under the activity path from the address alone. A customer who isn't
 * enrolled is sent to enrollment, whatever the rest of the address says. An address with the split
 * type and an id opens the requests of that split, another known type opens the detail of one
 * entry, and anything else falls back to the overview of activity. The two detail pages read their
 * own data and show a placeholder or a failure until the first result is there; from then on the
 * result stays in view and the state of later readings is passed down beside it.
 */
import { useSelector } from 'react-redux';
import { ZelleActivityType } from '@/api/zelle';
import { useMoneyChanges } from '@/core/orders';
import { matchPath, Redirect, useLocation } from '@/core/router';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { isEnrolledInZelle } from '../state/zelleSlice';
import { activityTexts } from '../texts/activityTexts';
import { ActivityFailure, type ActivityReading } from './ActivityFailure';
import { ZelleActivity } from './ZelleActivity';
import { ZelleActivityDetail } from './ZelleActivityDetail';
import { ZelleSplitActivity } from './ZelleSplitActivity';

interface Address {
  type: string;
  id: string;
}

const FirstReading = (reading: ActivityReading) => (
  <ZelleStepContainer title={activityTexts.title} backUrl={ZellePaths.Activity} hideActions>
    {reading.isLoading ? <ListPlaceholder /> : <ActivityFailure {...reading} />}
  </ZelleStepContainer>
);

function ZelleActivityDetailPage({ type, id }: Address) {
  // The value of useMoneyChanges is a dependency of this reading, so the detail is read anew when
  // that value changes.
  const [activity, progress, reload] = useAsync(async () => (await zelleApi.getUserActivityDetail(type, id)).data, [useMoneyChanges()]);
  const reading = { ...progress, reload };
  return activity ? <ZelleActivityDetail activity={activity} reading={reading} /> : <FirstReading {...reading} />;
}

function ZelleSplitActivityPage({ id }: Pick<Address, 'id'>) {
  // A missing list becomes an empty array. That counts as a result in the check below, so the
  // split page opens instead of the first reading staying on screen.
  const [activities, progress, reload] = useAsync(
    async () => (await zelleApi.getUserActivitySplitDetail(id)).data.activities ?? [],
    [useMoneyChanges()],
  );
  const reading = { ...progress, reload };
  return activities ? <ZelleSplitActivity activities={activities} reading={reading} /> : <FirstReading {...reading} />;
}

export default function ZelleActivityRoutes() {
  const { pathname } = useLocation();
  const isEnrolled = useSelector(isEnrolledInZelle);
  if (!isEnrolled) return <Redirect to={ZellePaths.Enroll} />;
  const match = matchPath<Address>(pathname, { path: `${ZellePaths.Activity}/:type/:id`, exact: true });
  const { type, id } = match?.params ?? { type: '', id: '' };
  // The key remounts the page when the address changes, so the data of one entry is never drawn
  // under the address of another.
  if (type === ZelleActivityType.Split) return <ZelleSplitActivityPage key={pathname} id={id} />;
  // The type comes from the address and can be any text, so it must be one of the known values
  // before it is used in a request.
  const isKnown = Object.values<string>(ZelleActivityType).includes(type);
  return isKnown ? <ZelleActivityDetailPage key={pathname} type={type} id={id} /> : <ZelleActivity />;
}
