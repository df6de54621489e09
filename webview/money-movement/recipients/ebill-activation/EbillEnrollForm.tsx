/*
 * Loads the enrollment record of a recipient, draws a control or a display for each field made
 * from it, and sends the filled record. The loaded record gives the fields, the starting values
 * and the schema, and is also the base that the typed values are combined with on submit. Success
 * tells the customer, calls `getRecipient` and closes the drawer; a failure leaves the form open
 * for another try.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import type { EBillEnrollment } from '@/api/money-movement';
import { EbillFieldType } from '@/api/money-movement-values';
import { isAbsoluteUrl } from '@/core/browser';
import { mayHaveActed } from '@/core/rest';
import { ExternalLink } from '@/ui-kit/buttons/ExternalLink';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { DatePickerField } from '@/ui-kit/forms/DatePickerField';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { MoneyField } from '@/ui-kit/forms/MoneyField';
import { NumberField } from '@/ui-kit/forms/NumberField';
import { PhoneField } from '@/ui-kit/forms/PhoneField';
import { PostalCodeField } from '@/ui-kit/forms/PostalCodeField';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { FormActions } from '@/ui-kit/lists/FormActions';
import { notifySuccess } from '@/ui-kit/notifications';
import { notifyFailedWrite } from '@/ui-kit/notifications/notifyFailedWrite';
import { ContentLoader } from '@/ui-kit/overlays/ContentLoader';
import { styleClass } from '@/ui-kit/style';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { getRecipientDisplayName } from '../../model/recipient';
import { fetchEbillEnrollment, submitEbillEnrollment } from '../../services/ebillServices';
import { ebillAutoPayPageL10n } from '../../texts/autoPayTexts';
import { ebillActivationL10n, ebillEnrollL10n as texts } from '../../texts/ebillActivationTexts';
import type { RecipientDrawerProps } from '../recipientTool';
import {
  createEbillEnrollSchema,
  FieldInputType,
  toEbillEnrollFields,
  toEbillEnrollment,
  type EbillEnrollField,
  type EbillEnrollValues,
} from './ebillEnrollFields';

const logoLook = styleClass({ maxWidth: '100%', maxHeight: '4rem' });

/**
 * Holds for the plain text inputs of the default branch; number fields take their limit from the
 * table below.
 */
const LONGEST_TEXT = 255;
/**
 * The longest input by format: 5 for one and 11 for the other. A format that is not listed gives
 * undefined, so its number field gets no `maxLength`.
 */
const digits: Partial<Record<string, number>> = { [EbillFieldType.Digits1216]: 5, [EbillFieldType.DigitsFirst11]: 11 };

/** One question of the biller, or something that it only shows. */
function EnrollField({ field }: { field: EbillEnrollField }) {
  // `value` is read only where something is displayed. The inputs get theirs from the form's
  // starting values, under `key`, which is why that serves as the name.
  const { key: name, inputType, formatType = '', label = '', value, availableValues, valueRequired: required } = field;
  const question = { name, label, required };
  // The column class is kept out of `question` for the date picker, which gets it from a div
  // around it instead.
  const column = { ...question, className: 'col-12 col-md-6' };
  switch (inputType) {
    case FieldInputType.Number:
      // The format decides within the input type: a phone number arrives as a number too, but gets
      // its own control.
      return formatType === EbillFieldType.Phone ? (
        <PhoneField {...column} />
      ) : (
        <NumberField {...column} maxLength={digits[formatType]} />
      );
    case FieldInputType.Amount:
      return <MoneyField {...column} />;
    case FieldInputType.Date: {
      // The range runs from two years back to two years ahead: on 10 March 2024, from 10 March
      // 2022 to 10 March 2026. Both bounds start from midnight, not from the moment of the render.
      // Day.js objects are immutable, so subtracting does not shift `today` for the addition.
      const today = dayjs().startOf('day');
      return (
        <div className={column.className}>
          <DatePickerField {...question} startDate={today.subtract(2, 'year')} endDate={today.add(2, 'year')} />
        </div>
      );
    }
    case FieldInputType.Select:
      return <SelectField<string> {...column} options={availableValues} />;
    case FieldInputType.CheckBox: {
      // A label can be an address instead of words. It then becomes the target of a link with our
      // own text, as a bare address would tell the customer little.
      const agreement = (
        <ExternalLink to={label} target="_blank">
          {texts.customerAgreement}
        </ExternalLink>
      );
      return <CheckboxField name={name} label={isAbsoluteUrl(label) ? agreement : label} className="col-12" />;
    }
    case FieldInputType.Display:
      // Shown, not asked: the value is drawn straight from the field, and no control is bound to
      // its name.
      return formatType === EbillFieldType.BillerLogo ? (
        <div className="col-12 mb-3">
          <img src={value} alt="biller-logo" className={logoLook} />
        </div>
      ) : (
        <p className="col-12 mb-3">{value}</p>
      );
    default:
      // Takes any input type without a case above and hands it to the text field as its `type`. A
      // password is marked as required even where the field does not say so.
      return formatType === EbillFieldType.Zipcode ? (
        <PostalCodeField {...column} />
      ) : (
        <TextField
          {...column}
          type={inputType}
          required={required || inputType === FieldInputType.Password}
          maxLength={LONGEST_TEXT}
          // The password is the biller's: the one for this bank must not be filled in.
          autoComplete={inputType === FieldInputType.Password ? 'new-password' : undefined}
        />
      );
  }
}

/**
 * Kept apart from the loading, so that it mounts only once there is a record and the form has its
 * starting values at the first render.
 */
function EnrollFields({ record, onSubmit }: { record: EBillEnrollment; onSubmit(record: EBillEnrollment): Promise<void> }) {
  // The three are built together from one record, so they fit each other. The memo keeps them the
  // same objects until another record comes, however often this renders.
  const { fields, initialValues, schema } = useMemo(() => {
    const drawn = toEbillEnrollFields(record);
    return { ...drawn, schema: createEbillEnrollSchema(drawn.fields) };
  }, [record]);
  return (
    <FormContainer<EbillEnrollValues>
      initialValues={initialValues}
      validationSchema={schema}
      onSubmit={(values) => onSubmit(toEbillEnrollment(record, values))}
    >
      <Form className="ebill-enroll-form">
        <TypedGuard />
        <div className="row">
          {fields.map((field) => (
            <EnrollField key={field.key} field={field} />
          ))}
        </div>
        <FormActions showDivider submitLabel={texts.submitButton} />
      </Form>
    </FormContainer>
  );
}

/** Signs the customer up with the biller, which tells what it wants to know. */
export function EbillEnrollForm({ recipient, onBack, getRecipient }: RecipientDrawerProps) {
  const [record, { error }, reload] = useAsync(() => fetchEbillEnrollment(recipient));
  // A failed send is dealt with here and not thrown on, so for the form the submit ends normally,
  // with the drawer still open.
  const save = async (filled: EBillEnrollment) => {
    try {
      await submitEbillEnrollment(filled, recipient.id);
    } catch (failure) {
      notifyFailedWrite(failure, { title: ebillActivationL10n.saveErrorTitle, place: ebillAutoPayPageL10n.place });
      // A request can fail for us after the other side has carried it out. In that case what is
      // shown of the recipient may be out of date, although the form stays.
      if (mayHaveActed(failure)) getRecipient();
      // Without this, a failure would go on to the success message and close the drawer.
      return;
    }
    notifySuccess({ message: ebillActivationL10n.success(getRecipientDisplayName(recipient)) });
    getRecipient();
    onBack();
  };
  // Asked before the record: a first load that failed has none, and would otherwise go on showing
  // the loader with no way to retry.
  if (error !== undefined) return <LoadFailure text={ebillActivationL10n.fetchErrorTitle} onRetry={reload} />;
  return record ? <EnrollFields record={record} onSubmit={save} /> : <ContentLoader height={300} />;
}
