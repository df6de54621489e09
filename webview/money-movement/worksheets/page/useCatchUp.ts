import { dispatch, getState } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { endPage, useHistory } from '@/core/router';
import { formatDisplayDate } from '@/ui-kit/format';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { destroyNotifications, notifyError } from '@/ui-kit/notifications';
import { fetchWorksheet } from '../../services/worksheetServices';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { transferCreateL10n } from '../../texts/transferFormTexts';
import type { WorksheetView } from '../model/worksheetView';
import { findMissedDay } from '../pay/findMissedDay';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { fetchDefaultWorksheet } from '../templates/templateServices';
import { worksheetPath } from './worksheetAddress';

const getCurrent = () => WorksheetSelectors.getCurrentWorksheet(getState());

export const isSameBatch = (one: WorksheetView | undefined, other: WorksheetView): boolean =>
  one?.id === other.id && one?.name === other.name;

/** Leads away from a batch that can no longer be changed. What was edited there is pointless now. */
export function useShowDetails() {
  const history = useHistory();
  return (id: number | string | undefined) => {
    dispatch(removeGuards());
    endPage(worksheetPath(id, 'details'), history);
  };
}

/** The same bill may have been paid on another device. */
const paysBills = ({ items }: WorksheetView): boolean => items.some(({ amount, ebill }) => amount && ebill);

const readAgain = ({ id, provider, destinationType }: WorksheetView): Promise<WorksheetView> =>
  id === undefined
    ? fetchDefaultWorksheet({ transferMethod: provider!.transferMethod!, destinationType: destinationType! })
    : fetchWorksheet(id);

/**
 * Before the review: takes in what colleagues have changed in a batch that waits, and the days that are left; what was
 * edited here stays. False where nobody can go on, or has to look at a new day first.
 */
export function useCatchUp() {
  const isShown = useIsShown();
  const showDetails = useShowDetails();
  return async (): Promise<boolean> => {
    const current = getCurrent();
    if (!current) return false;
    // What was refused before is about to be looked at anew.
    destroyNotifications('error');
    const isWaiting = isUpdatedInPlace(current);
    const missedDay = findMissedDay(current);
    const isOutdated = isWaiting || missedDay !== undefined;
    if (!isOutdated && !paysBills(current)) return true;
    try {
      const read = await readAgain(current);
      // By now another batch may be in view.
      if (!isShown() || !isSameBatch(getCurrent(), current)) return false;
      if (!isWaiting || read.status === current.status) {
        dispatch(WorksheetActions.refetchCurrentWorksheetFulfilled(read));
        if (!missedDay || findMissedDay(getCurrent()!)) return true;
        notifyError({ message: transferCreateL10n.missedDay(formatDisplayDate(missedDay)) });
        return false;
      }
      notifyError({ message: payMultipleL10n.pay.closed });
      showDetails(current.id);
    } catch (error) {
      notifyError({ message: error });
      return !isOutdated;
    }
    return false;
  };
}
