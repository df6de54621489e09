import { lazy, Suspense, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isMobileApp, requestNative } from '@/core/bridge';
import { dispatch, getState } from '@/core/global';
import { commonTexts } from '@/core/l10n';
import { useMoneyMoved } from '@/core/orders';
import { useHistory, type Location } from '@/core/router';
import { sameId } from '@/ui-kit/forms/sameId';
import { useNavGuard } from '@/ui-kit/forms/useNavGuard';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { usePageTitle } from '@/ui-kit/pages/useDocumentTitle';
import { payMultipleL10n } from '../../texts/payMultipleTexts';
import { isUpdatedInPlace } from '../pay/submitWorksheet';
import { PhonePages } from '../phone/PhonePages';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { PayMultipleLayout } from './PayMultipleLayout';
import { usePayWorksheet } from './usePayWorksheet';
import { PAY_MULTIPLE, readWorksheetAddress, worksheetPath, type WorksheetAddress } from './worksheetAddress';
import { WorksheetEditor } from './WorksheetEditor';
import { WorksheetOverview } from './WorksheetOverview';

// The payments come first.
const PayMultipleTools = lazy(async () => ({ default: (await import('../panels/PayMultipleTools')).PayMultipleTools }));

/** Begins anew: nothing of the batch before is left to be paid again. */
function start(id: number | undefined): void {
  const former = WorksheetSelectors.getCurrentWorksheet(getState());
  dispatch(WorksheetActions.clearWorksheets());
  dispatch(id === undefined ? WorksheetActions.fetchTemplates(former) : WorksheetActions.fetchWorksheet(id));
}

/** The native app locks its own tabs and asks the same question there. */
function useNativeTabs(isUnsaved: boolean): void {
  useEffect(() => {
    if (!isMobileApp()) return undefined;
    const { title, text: message } = payMultipleL10n.prompt;
    const confirm = commonTexts.navPromptContinue();
    const cancel = commonTexts.navPromptCancel();
    // Not every version of the app calls the two buttons the same.
    const confirmation = { title, message, confirm, cancel, confirmTitle: confirm, cancelTitle: cancel };
    const allow = (isTabSwitchingAllowed: boolean) =>
      void requestNative('allowTabSwitch', { isTabSwitchingAllowed, ...(!isTabSwitchingAllowed && { confirmation }) });
    allow(!isUnsaved);
    return () => allow(true);
  }, [isUnsaved]);
}

/** A household's bills of the month, or a batch that the bank keeps. What is typed lives as long as this page. */
export function PayMultiplePage({ id, section }: WorksheetAddress) {
  const history = useHistory();
  const isMobile = useIsMobile();
  usePageTitle(payMultipleL10n.heading);
  useEffect(() => {
    // A result that has just come in is not read again.
    if (id === undefined || !sameId(WorksheetSelectors.getCurrentWorksheet(getState())?.id, id)) start(id);
  }, [id]);
  useEffect(() => () => dispatch(WorksheetActions.clearWorksheets()), []);
  useMoneyMoved(() => dispatch(WorksheetActions.moneyMoved()));

  const isUnsaved = useSelector(WorksheetSelectors.requirePrompt);
  const isStillHere = ({ pathname }: Location) => {
    const next = readWorksheetAddress(pathname);
    const isOfThisBatch = next.id === id || String(next.id) === String(WorksheetSelectors.getCurrentWorksheet(getState())?.id);
    return pathname.startsWith(PAY_MULTIPLE) && next.section !== 'details' && isOfThisBatch;
  };
  useNavGuard(isUnsaved, payMultipleL10n.prompt, isStillHere);
  useNativeTabs(isUnsaved);

  const restart = () => {
    const worksheet = WorksheetSelectors.getCurrentWorksheet(getState());
    // What was changed in place can be changed again; all else is over once it is paid.
    const next = worksheet && isUpdatedInPlace(worksheet) ? id : undefined;
    start(next);
    if (id !== next || section !== 'select') history.push(worksheetPath(next));
  };
  const { dialogs, ...payment } = usePayWorksheet(id, restart);
  // On phones the later pages have room for the payments alone, and for what belongs to them.
  const isStart = !isMobile || section === 'select';

  return (
    <>
      <PayMultipleLayout
        hasChoice={id === undefined && isStart}
        tools={
          (isStart || section !== 'results') && (
            <Suspense>
              <div inert={isMobile && payment.isPaying}>
                <PayMultipleTools isActivityOnly={!isStart}>
                  {!isMobile && <WorksheetOverview />}
                </PayMultipleTools>
              </div>
            </Suspense>
          )
        }
        onRetry={() => start(id)}
      >
        {(worksheet) =>
          isMobile ? (
            <PhonePages id={id} section={section} worksheet={worksheet} payment={payment} />
          ) : (
            <WorksheetEditor worksheet={worksheet} isPaying={payment.isPaying} onPay={payment.openReview} />
          )
        }
      </PayMultipleLayout>
      {dialogs}
    </>
  );
}
