/*
 * Offers to save the batch on the page over its template, to save it as a new one, or to delete
 * the template, each through a dialog. Each handler calls a template service and then `finish`,
 * which reports the success and dispatches the matching slice action, or `tellFailure`, which
 * leaves the dialog open. Those slice actions also make the workers read the template list again.
 * That is why the list is requested by hand only on the paths that dispatch none of them.
 */
import { lazy, Suspense, useState } from 'react';
import { useSelector } from 'react-redux';
import type { UnknownAction } from 'redux';
import { dispatch, getState } from '@/core/global';
import { removeGuardsAndRedirect } from '@/core/navigation';
import { isMissing, mayHaveActed } from '@/core/rest';
import { useHistory } from '@/core/router';
import { buttonOutset } from '@/core/theme';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { useIsShown } from '@/ui-kit/hooks/useIsShown';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ConfirmModal } from '@/ui-kit/overlays/ConfirmModal';
import { makeStyles } from '@/ui-kit/style';
import { Modal } from '@/ui-kit/widgets/Modal';
import { refreshApprovalsCount } from '../../model/recipient';
import { fetchWorksheet } from '../../services/worksheetServices';
import { worksheetTemplateL10n as texts } from '../../texts/worksheetTemplateTexts';
import { isGlobalDescriptionValid } from '../model/worksheetGlobals';
import { isIncomplete, isValidWorksheetItem } from '../model/worksheetItems';
import type { WorksheetView } from '../model/worksheetView';
import { PAY_MULTIPLE, readWorksheetAddress } from '../page/worksheetAddress';
import { mergeWorksheets } from '../state/mergeWorksheets';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { canSaveWorksheetTemplate, deleteWorksheetTemplate, isExistingWorksheet, isWaiting, saveWorksheetTemplate } from './templateServices';

/**
 * `lazy` expects a module with a default export, while the form has a named one, hence the
 * wrapping.
 */
const TemplateNameForm = lazy(async () => ({ default: (await import('./TemplateNameForm')).TemplateNameForm }));

const useStyles = makeStyles({
  // The words, not the room around them, begin where the fields do.
  row: { display: 'flex', flexWrap: 'wrap', marginLeft: buttonOutset },
});

const { worksheetSaved, worksheetCreated, worksheetDeleted } = WorksheetActions;

type Change = 'save' | 'saveAs' | 'delete';

/** Of a page that is open, which need not be the one that changed them. */
function readTemplatesAgain(): void {
  // Reads the store at the time of the call, since this runs after a request has ended. If no list
  // has been loaded, there is none to bring up to date.
  if (WorksheetSelectors.getWorksheetsState(getState()).templates) dispatch(WorksheetActions.fetchTemplates());
}

/** The dialog stays with what was typed. A lost answer may have changed the list all the same, and so may a colleague. */
function tellFailure(title: string, error: unknown): void {
  notifyFailedWrite(error, { title, place: texts.place });
  if (mayHaveActed(error) || isMissing(error)) readTemplatesAgain();
}

/** Keeps the payments on the page to be made again; `worksheet` holds those in view. */
export function WorksheetTemplateActions({ worksheet }: { worksheet: WorksheetView }) {
  const classes = useStyles();
  const history = useHistory();
  const isShown = useIsShown();
  const isMobile = useIsMobile();
  const hasChanged = useSelector(WorksheetSelectors.hasWorksheetChanged);
  const [change, setChange] = useState<Change>();
  const { id } = worksheet;
  const close = () => setChange(undefined);
  // Unfinished lines are kept along with the valid ones; lines that are neither are left out. This
  // applies to saving as a new template only: `save` sends what the merge yields.
  const lines = worksheet.items.filter((item) => isValidWorksheetItem(item) || isIncomplete(item));
  const allowTemplateSave = hasChanged && isGlobalDescriptionValid(worksheet);
  // A new template needs at least one line to keep, besides a change and a valid description.
  // Saving over an existing one doesn't ask for a line.
  const allowTemplateSaveAs = allowTemplateSave && lines.length > 0;

  const finish = (action: UnknownAction, message: string, isInView: boolean) => {
    notifySuccess({ message });
    refreshApprovalsCount();
    // Who has gone on meanwhile keeps what is in view there.
    if (!isShown()) {
      // The slice action is withheld here, so the workers won't refresh the list by themselves.
      readTemplatesAgain();
      return;
    }
    dispatch(action);
    close();
    // Where the address names a template that is no longer in view, it would lie.
    const isNamed = readWorksheetAddress(history.location.pathname).id !== undefined;
    // If the address names template 7, saving over 7 stays on the page. Deleting it, saving it
    // under another name or a change that waits for approval leads back to PAY_MULTIPLE. On mobile
    // every success that is still in view leads there. The guards are removed first, or they could
    // stop the redirect.
    if (isMobile || (isNamed && !isInView)) dispatch(removeGuardsAndRedirect(PAY_MULTIPLE));
  };
  const save = async () => {
    try {
      // The merge needs the batch as edited, as it was loaded and as the bank has it now. The
      // first two come from the store, because the prop holds the payments in view and not the
      // original. The id is present, since the button that leads here is shown for existing
      // templates only.
      const { currentWorksheet, originalWorksheet } = WorksheetSelectors.getWorksheetsState(getState());
      // What others have changed in it meanwhile stays.
      const latest = mergeWorksheets(currentWorksheet!, originalWorksheet, await fetchWorksheet(id!));
      const saved = await saveWorksheetTemplate(latest);
      finish(worksheetSaved(saved), isWaiting(saved) ? texts.saveAs.waiting : texts.saveAs.saved, !isWaiting(saved));
    } catch (error) {
      tellFailure(texts.save.error, error);
    }
  };
  const saveAs = async (name: string) => {
    try {
      // Without an id the service creates a template instead of updating one, and it drops the ids
      // of the lines as well, so the template that was opened stays untouched.
      const saved = await saveWorksheetTemplate({ ...worksheet, id: undefined, name, items: lines });
      finish(worksheetCreated(saved), isWaiting(saved) ? texts.saveAs.waiting : texts.saveAs.saved, false);
    } catch (error) {
      tellFailure(texts.save.error, error);
    }
  };
  const remove = async () => {
    try {
      // True means that the deletion waits for approval. A template that was already gone comes
      // back as false and is reported as deleted, not as a failure.
      const hasToWait = await deleteWorksheetTemplate(id!);
      finish(worksheetDeleted(worksheet), hasToWait ? texts.delete.waiting : texts.delete.done, false);
    } catch (error) {
      tellFailure(texts.delete.error, error);
    }
  };

  return (
    <div className={classes.row}>
      {canSaveWorksheetTemplate(worksheet) && (
        <TextButton color="callToAction" disabled={!allowTemplateSave} onClick={() => setChange('save')}>
          {texts.save.btn}
        </TextButton>
      )}
      <TextButton color="callToAction" disabled={!allowTemplateSaveAs} onClick={() => setChange('saveAs')}>
        {texts.saveAs.btn}
      </TextButton>
      {isExistingWorksheet(worksheet) && (
        <TextButton color="callToAction" onClick={() => setChange('delete')}>
          {texts.delete.btn}
        </TextButton>
      )}
      <ConfirmModal isOpen={change === 'save'} {...texts.save.question} allowClose={false} onConfirm={save} onClose={close} />
      <Modal isOpen={change === 'saveAs'} title={texts.saveAs.title} allowClose={false} onClose={close}>
        <Suspense>
          <TemplateNameForm onSave={saveAs} onCancel={close} />
        </Suspense>
      </Modal>
      <ConfirmModal isOpen={change === 'delete'} {...texts.delete.question} allowClose={false} onConfirm={remove} onClose={close} />
    </div>
  );
}
