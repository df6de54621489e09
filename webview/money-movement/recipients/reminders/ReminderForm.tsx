/*
 * Lets a user make, change, skip or delete a payee's reminder. Saving turns the form values into a
 * request and hands the bank's answer to onSaved; skipping and deleting work on the stored
 * reminder instead. Failures are sorted by whether the bank may have acted and whether the
 * reminder is missing, because this decides if the form may stay open for another try. The caller
 * supplies what happens afterwards: a confirmation or a return to the page.
 */
import dayjs from 'dayjs';
import type { PayeeReminder, Recipient } from '@/api/money-movement';
import { RecurringFrequency } from '@/api/money-movement-values';
import { isMissing, mayHaveActed } from '@/core/rest';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Divider } from '@/ui-kit/layout/Divider';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { Text } from '@/ui-kit/text/Text';
import { AskingButton } from '@/ui-kit/widgets/AskingButton';
import { fetchRecipient } from '../../services/recipientServices';
import { createPayeeReminder, deletePayeeReminder, skipPayeeReminder, updatePayeeReminder } from '../../services/payeeServices';
import { reminderL10n as texts } from '../../texts/reminderTexts';
import { displayFrequency } from '../../texts/transferDetailTexts';
import { RecipientTypeLine } from '../list/RecipientTypeLine';
import {
  getDefaultReminderValues,
  getReminderFrequencies,
  isPast,
  reminderSchema,
  toReminderRequest,
  type ReminderValues,
} from './reminderValues';
import { getBankToday } from '@/core/session';

interface ReminderFormProps {
  recipient: Recipient;
  /**
   * Called after a save or a skip, with the reminder to confirm.
   */
  onSaved(reminder: PayeeReminder): void;
  /** The reminder is gone or not known any more. */
  onOutdated(): void;
  /**
   * The drawer passes the same function as for onOutdated, so cancelling also has the payee read
   * again.
   */
  onCancel(): void;
}

/**
 * The title is dropped when the outcome is unclear, since a heading that says the action failed
 * might be untrue.
 */
const showFailure = (error: unknown, title?: string) =>
  notifyError(mayHaveActed(error) ? { message: texts.mayBeSaved, failure: error } : { title, message: error });

export function ReminderForm({ recipient, onSaved, onOutdated, onCancel }: ReminderFormProps) {
  // Undefined for a payee without a reminder: the form then starts from defaults and offers
  // neither delete nor skip.
  const { reminder } = recipient.provider;

  const save = async (values: ReminderValues) => {
    // The calendar offers no such day, but a drawer can stay open over midnight.
    if (isPast(values.nextReminderDate!)) return notifyError({ message: texts.pastDate });
    // Kept outside the try because the catch compares it with what the bank holds.
    const request = toReminderRequest(recipient, values);
    try {
      // The id has no field in the form but travels in its values; without one the reminder is
      // created, otherwise updated.
      onSaved(await (values.id === undefined ? createPayeeReminder(request) : updatePayeeReminder(request)));
    } catch (error) {
      // After a lost answer the bank may have it all the same: sent again, it would be there twice.
      const latest = mayHaveActed(error) ? await fetchRecipient(recipient.id).catch(() => undefined) : undefined;
      // Stays undefined when the outcome is clear, the second read fails or there is no reminder;
      // the failure is then shown.
      const kept = latest?.provider.reminder;
      // Both sides go through toReminderRequest, so an amount of 0 and the count of days cannot
      // make them differ. A new request has no id, so it borrows that of the kept reminder:
      // undefined against 5 would otherwise never match. A match counts as saved.
      if (kept && sameValue(toReminderRequest(recipient, kept as ReminderValues), { ...request, id: kept.id })) return onSaved(kept);
      showFailure(error);
      // With other failures the form stays open and keeps what was typed.
      if (isMissing(error)) onOutdated();
    }
  };
  /** Tried again after a lost answer, a second reminder would be skipped. */
  const showOutdated = (error: unknown, title?: string) => {
    showFailure(error, title);
    if (mayHaveActed(error) || isMissing(error)) onOutdated();
  };
  const skip = async () => {
    try {
      // Sends the stored reminder, not unsaved changes in the form. The buttons are drawn only
      // when a reminder with an id exists, which is what the assertions here and in remove rely
      // on.
      const next = await skipPayeeReminder(toReminderRequest(recipient, reminder!));
      notifySuccess({ message: texts.skip.success });
      // The answer to a skip is the reminder as it now stands, and it is confirmed like a save.
      onSaved(next);
    } catch (error) {
      showOutdated(error);
    }
  };
  const remove = async () => {
    try {
      await deletePayeeReminder(reminder!.id!);
      notifySuccess({ message: texts.delete.success });
      // A deleted reminder leaves nothing to confirm, so this takes the way out for one that is
      // gone.
      onOutdated();
    } catch (error) {
      showOutdated(error, texts.delete.error);
    }
  };

  return (
    <>
      <Text tag="h2" size="h3" weight="bold">
        {recipient.name}
      </Text>
      <RecipientTypeLine recipient={recipient} />
      {reminder?.id !== undefined && (
        <div className="d-flex flex-wrap mt-2">
          <AskingButton text color="callToAction" className="delete-reminder-btn" question={texts.delete} onConfirm={remove}>
            {texts.delete.button}
          </AskingButton>
          {reminder.frequency !== RecurringFrequency.Once && (
            <AskingButton text color="callToAction" className="skip-reminder-btn" question={texts.skip} onConfirm={skip}>
              {texts.skip.button}
            </AskingButton>
          )}
        </div>
      )}
      <Divider my={4} />
      <FormContainer<ReminderValues>
        initialValues={getDefaultReminderValues(reminder)}
        validationSchema={reminderSchema}
        onSubmit={save}
      >
        <Form className="reminder-form">
          <TypedGuard />
          <p>{texts.note}</p>
          <div className="row">
            <SelectField<RecurringFrequency>
              name="frequency"
              label={texts.frequency}
              options={getReminderFrequencies(recipient)}
              optionLabel={displayFrequency}
              required
              className="col-12 col-md-6"
            />
            <div className="col-12 col-md-6">
              <DatePickerField
                name="nextReminderDate"
                label={texts.nextDate}
                startDate={getBankToday()}
                endDate={dayjs(getBankToday()).add(1, 'year')}
                required
              />
            </div>
            <MoneyField
              name="estimatedAmount"
              label={texts.amount}
              helperText={texts.amountHint}
              className="col-12 col-md-6"
            />
          </div>
          <FormActions showDivider submitLabel={texts.save} cancelLabel={texts.cancel} onCancel={onCancel} />
        </Form>
      </FormContainer>
    </>
  );
}
