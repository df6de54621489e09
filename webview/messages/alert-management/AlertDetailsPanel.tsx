/*
 * Shows the details of one alert and lets the customer edit, save, delete or reset it. The details
 * are fetched on their own, and a saved record stands in for them until the next fetch. The same
 * form serves reading and editing, with a flag that makes its fields read-only or not. Removing
 * and saving both ask the surrounding context to refetch the list, whether they succeed or fail.
 */
import { useRef, useState } from 'react';
import { AlertClass, type AlertSetting } from '@/api/alerts';
import { translate } from '@/core/l10n';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState, type FormActionHelpers } from '@/ui-kit/forms/formState';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { makeStyles } from '@/ui-kit/style';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import {
  deleteAlert,
  fetchAlertDetails,
  saveAlert,
  toAlertFormValues,
  type AlertFormValues,
} from '../state/alertSettingRequests';
import { alertManagementL10n as texts } from './alertManagementL10n';
import { useAlertManagement } from './AlertManagementContext';
import { alertKey } from './findAlerts';
import { AlertDestinations } from './properties/AlertDestinations';
import { AlertProperties } from './properties/AlertProperties';
import { buildAlertSchema } from './properties/alertPropertyRules';

/**
 * The form takes the focus from code when the mode changes, so its outline is switched off.
 */
const useStyles = makeStyles(({ spacing }) => ({
  form: { padding: spacing(3), outline: 0 },
  actions: { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spacing(2), paddingTop: spacing(3) },
}));

/** Deletes an alert of the customer's own, or takes one of the bank's back to how it was. */
function RemoveAlert({ alert }: { alert: AlertSetting }) {
  const { triggerListRefetch } = useAlertManagement();
  // Decides the wording alone: both cases go through the same `deleteAlert` call.
  const isOwn = alert.alertClass === AlertClass.User;
  const remove = async () => {
    try {
      await deleteAlert(alert);
      notifySuccess(translate(isOwn ? texts.deleteSuccess : texts.resetSuccess));
    } catch (error) {
      const refused = translate(isOwn ? texts.deleteError : texts.resetError);
      // Where the request may have taken effect despite the error, the message must not claim that
      // the alert was left alone. Only otherwise is the text about a failed delete or reset used
      // as the title.
      notifyError(mayHaveActed(error) ? { message: writeFailureMessage(error, translate(texts.place)) } : { title: refused, message: error });
    }
    // Outside the `try`, so it runs after a failure as well: the alert may be gone or changed even
    // then.
    triggerListRefetch();
  };
  return (
    <AskingButton
      text
      className="delete-btn"
      question={{
        title: translate(texts.title),
        text: translate(isOwn ? texts.deleteText : texts.resetText),
        confirm: translate(isOwn ? texts.deleteConfirmBtn : texts.resetConfirmBtn),
        cancel: translate(isOwn ? texts.deleteCancelBtn : texts.resetCancelBtn),
      }}
      onConfirm={remove}
    >
      {translate(isOwn ? texts.deleteBtn : texts.resetBtn)}
    </AskingButton>
  );
}

interface AlertDetailsActionsProps {
  /**
   * The panel passes the details it currently shows, so cancelling returns to the last saved
   * record when there is one.
   */
  alert: AlertSetting;
  isEditing: boolean;
  /**
   * The panel passes `changeMode` here, which moves the focus besides changing the flag.
   */
  setEditing(isEditing: boolean): void;
}

function AlertDetailsActions({ isEditing, setEditing, alert }: AlertDetailsActionsProps) {
  // Reads the state of the surrounding form, so this component has to be rendered inside
  // `FormContainer`.
  const { resetForm, isSubmitting } = useFormState();
  const styles = useStyles();
  return (
    <div className={`actions ${styles.actions}`}>
      {isEditing ? (
        <>
          <Button
            outlined
            className="cancel-btn"
            disabled={isSubmitting}
            onClick={() => {
              // As the bank has it by now, also where the answer to a save got lost.
              resetForm({ values: toAlertFormValues(alert) });
              // Comes with the reset above: changing the mode alone would leave the discarded
              // input standing in the read-only fields.
              setEditing(false);
            }}
          >
            {translate(texts.cancelBtn)}
          </Button>
          <SubmitButton className="save-btn">{translate(texts.saveBtn)}</SubmitButton>
        </>
      ) : (
        <>
          {alert.links.delete && <RemoveAlert alert={alert} />}
          <Button outlined color="callToAction" className="edit-btn" onClick={() => setEditing(true)}>
            {translate(texts.editBtn)}
          </Button>
        </>
      )}
    </div>
  );
}

/** What the list leaves out, to be read and changed. */
export function AlertDetailsPanel({ alert }: { alert: AlertSetting }) {
  // `refetchList` serves as a dependency of the fetch below, while `triggerListRefetch` is what
  // this panel calls after a save.
  const { refetchList, triggerListRefetch } = useAlertManagement();
  // Whatever changes the list may have changed this alert: a reset, or other ways to reach the customer.
  const [fetched, { error, isLoading }, reload] = useAsync(() => fetchAlertDetails(alert), [alertKey(alert), refetchList]);
  /** The bank's answer to the last save holds until the details are read again. */
  const [saved, setSaved] = useState<{ over: AlertSetting; record: AlertSetting }>();
  const [isEditing, setEditing] = useState(false);
  const form = useRef<HTMLFormElement>(null);
  const styles = useStyles();
  // All hooks stand above this return, since React needs them in the same order on each render.
  // While a retry is loading, the placeholder replaces the earlier error.
  if (!fetched) return error && !isLoading ? <LoadFailure error={error} onRetry={reload} /> : <ListPlaceholder />;

  // Compared by identity. A save made over record A shows its result while `fetched` is still A;
  // once a new fetch delivers B, the saved record no longer applies and B is shown, with nothing
  // to clear.
  const details = saved?.over === fetched ? saved.record : fetched;
  const changeMode = (editing: boolean) => {
    setEditing(editing);
    // The buttons stay under the finger that pressed one.
    form.current?.focus({ preventScroll: true });
  };
  const save = async (values: AlertFormValues, { resetForm }: FormActionHelpers<AlertFormValues>) => {
    try {
      // The switch may have been pressed meanwhile, beside it or on another device.
      const { enabled } = await fetchAlertDetails(alert);
      // `enabled` comes last so that it overrides the older value: if the details say true and the
      // fresh read says false, false is sent. The other fields of the fresh read are not used.
      const record = await saveAlert({ ...details, enabled }, values);
      // Ties the record to the details it was made from, which is what the comparison above relies
      // on.
      setSaved({ over: fetched, record });
      // Makes the saved values the form's new starting point, in place of those typed in.
      resetForm({ values: toAlertFormValues(record) });
    } catch (failure) {
      notifyError({ message: writeFailureMessage(failure, translate(texts.place)) });
      // It may have been saved all the same, or deleted on another device.
      triggerListRefetch();
      // Editing stays on and the form is not reset, so the customer can try again with what was
      // typed.
      return;
    }
    // Reached only when both the fresh read and the save have succeeded.
    changeMode(false);
    notifySuccess(translate(texts.detailsSuccess));
    triggerListRefetch();
  };

  return (
    <FormContainer<AlertFormValues>
      initialValues={toAlertFormValues(details)}
      validationSchema={buildAlertSchema(details)}
      onSubmit={save}
    >
      <Form ref={form} tabIndex={-1} className={`alert-details-form ${styles.form}`}>
        <TypedGuard />
        <AlertProperties alert={details} readOnly={!isEditing} />
        <AlertDestinations destinations={details.destinations ?? []} disabled={!isEditing} />
        <Divider />
        <AlertDetailsActions alert={details} isEditing={isEditing} setEditing={changeMode} />
      </Form>
    </FormContainer>
  );
}
