/*
 * Lets the customer turn a batch into a series and choose its rhythm and end. The form is filled
 * once from the batch or from an unfinished choice; from then on an effect writes each change of
 * its values to the store. Nothing is ever submitted from here, so the store is where the rest of
 * the page learns of the series. The start date isn't a field: it comes from the common date of
 * the batch.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { dispatch, getState, type RootState } from '@/core/global';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { ToggleField } from '@/ui-kit/forms/ToggleField';
import { getProviderProps } from '../../state/providerProps';
import { recurringTransferL10n } from '../../texts/transferFormTexts';
import { worksheetLineL10n } from '../../texts/worksheetLineTexts';
import { isRecurringFieldLocked, RecurringFields } from '../../transfers/wizard/fields/RecurringFields';
import { getWorksheetGlobals } from '../model/worksheetGlobals';
import type { WorksheetView } from '../model/worksheetView';
import { FieldMistake } from '../page/worksheetFields';
import { WorksheetActions, WorksheetSelectors } from '../state/worksheetsSlice';
import { endsTooEarly } from './recurrence';
import { formToModel, modelToForm, recurrenceSchema, type RecurrenceValues } from './recurringModel';

const fieldNameMap = { endOption: 'endOption', maxOccurrences: 'maxOccurrences' };
/**
 * The form requires a handler, but its values have already reached the store through the effect
 * below.
 */
const submitNothing = () => undefined;

interface WorksheetRecurringSectionProps {
  worksheet: WorksheetView;
  /** A series that runs can't be made a single batch here. */
  shouldDisableRecurringToggle: boolean;
}

function WorksheetRecurringFields({ worksheet, shouldDisableRecurringToggle }: WorksheetRecurringSectionProps) {
  // The values of the surrounding FormContainer, which is why these fields are a component of
  // their own inside it.
  const { values } = useFormState<RecurrenceValues>();
  // What the bank has noted of a series stays while the customer is still choosing.
  const [noted] = useState(() => WorksheetSelectors.getWorksheetsState(getState()).originalWorksheet?.recurringModel);
  const method = worksheet.provider?.transferMethod;
  // Without known properties of the provider both lists are undefined. Then no choice counts as
  // offered, and only a series already noted by the bank yields a model.
  const { recurringFrequencies, recurringEndOptions } = useSelector((state: RootState) => getProviderProps(state, method)) ?? {};
  // The fields show nothing else.
  const isOffered =
    Boolean(noted) ||
    Boolean(recurringFrequencies?.some((one) => one === values.frequency) && recurringEndOptions?.some((one) => one === values.endOption));
  // Runs on opening, too, and then after each change. If the frequency is on offer but the end
  // option isn't, the model is set to undefined, so no half-made series is kept as a complete one;
  // the raw values still go along as the second argument.
  useEffect(() => {
    dispatch(WorksheetActions.setCurrentWorksheetRecurring(values.recurring));
    dispatch(WorksheetActions.setCurrentWorksheetRecurringModel(isOffered ? formToModel(values, noted) : undefined, values));
  }, [values, noted, isOffered]);

  // Serves both as the start date of the series and for deciding which fields are locked.
  const { globalDate } = getWorksheetGlobals(worksheet);
  return (
    <>
      <ToggleField name="recurring" label={<b>{worksheetLineL10n.recurringToggleLabel}</b>} disabled={shouldDisableRecurringToggle} />
      {values.recurring && (
        <>
          <RecurringFields
            verticalLayout
            transferMethod={method}
            isFieldDisabled={(field) => isRecurringFieldLocked(globalDate, !noted?.id, method, field)}
            fieldNameMap={fieldNameMap}
            endOption={values.endOption ?? undefined}
            startDate={globalDate}
          />
          <FieldMistake
            id="recurringEnd_error"
            text={endsTooEarly(worksheet) ? recurringTransferL10n.validation.endRangeError : undefined}
          />
        </>
      )}
    </>
  );
}

/** How often wages go out, and until when. It starts on the date of the batch. */
export function WorksheetRecurringSection(props: WorksheetRecurringSectionProps) {
  // In the initial values below, later spreads win: the model first, then the stored rhythm, but
  // only where there is no model, and last the batch's own recurring flag. So an old rhythm never
  // overrides a complete model or turns the switch on by itself.
  const { recurringModel, recurring } = props.worksheet;
  // On phones it is gone while payees are picked: what was chosen by halves is still to be completed.
  const [initialValues] = useState(() => ({
    ...modelToForm(recurringModel, recurring),
    ...(!recurringModel && WorksheetSelectors.getWorksheetsState(getState()).rhythm),
    recurring: Boolean(recurring),
  }));
  // The initial values are held in state because the effect writes to the very worksheet they come
  // from; worked out at each render, they would change with every choice.
  return (
    <FormContainer<RecurrenceValues> initialValues={initialValues} validationSchema={recurrenceSchema} onSubmit={submitNothing}>
      <Form name="worksheet-recurrence">
        <WorksheetRecurringFields {...props} />
      </Form>
    </FormContainer>
  );
}
