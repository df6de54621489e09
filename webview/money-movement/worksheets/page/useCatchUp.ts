import { dispatch, getState } from '@/core/global';
import { removeGuards } from '@/core/navigation';
import { useHistory } from '@/core/router';
import { sameId } from '@/ui-kit/forms/sameId';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifyError, notifyWarning } from '@/ui-kit/notifications';
import { fetchWorksheet } from '../../services/worksheetServices';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { worksheetPath } from './worksheetAddress';

const getCurrent = () => WorksheetSelectors.getCurrentWorksheet(getState());

/** Leads away from a batch that can no longer be changed. What was edited there is pointless now. */
export function useShowDetails() {
  const history = useHistory();
  return (id: number | string | undefined) => {
    dispatch(removeGuards());
    history.replace(worksheetPath(id, 'details'));
  };
}

/** Takes in what colleagues have changed in a batch that waits; what was edited here stays. False where nobody can go on. */
export function useCatchUp() {
  const isShown = useIsShown();
  const showDetails = useShowDetails();
  return async (): Promise<boolean> => {
    const current = getCurrent();
    if (!current || !isUpdatedInPlace(current)) return true;
    const { id, status } = current;
    try {
      const read = await fetchWorksheet(id!);
      // By now another batch may be in view.
      if (!isShown() || !sameId(getCurrent()?.id, id)) return false;
      if (read.status === status) {
        dispatch(WorksheetActions.refetchCurrentWorksheetFulfilled(read));
        return true;
      }
      notifyWarning({ message: payMultipleL10n.pay.closed });
      showDetails(id);
    } catch (error) {
      notifyError({ message: error });
    }
    return false;
  };
}
