/*
 * Has the customer choose what kind of recipient to add and by which transfer method. The options
 * come from the store for the given content type, and the methods on offer follow from the chosen
 * type. The step ends by submitting both choices, by going off to connect an account elsewhere, or
 * by switching to the other kind of recipient.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { EndpointType, type TransferMethod } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { sameValue } from '@/ui-kit/forms/sameProps';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { useIsMobile } from '@/ui-kit/hooks/useIsMobile';
import { Card } from '@/ui-kit/layout/Card';
import { Divider } from '@/ui-kit/layout/Divider';
import { schema } from '@/ui-kit/validation';
import { AddRecipientType } from '../../model/enumerations';
import { getEndpointOptions, isMxInstantAccountVerificationEnabled, type EndpointOption } from '../../state/recipientOffers';
import { addRecipientL10n as texts } from '../../texts/recipientFormTexts';
import { getAddRecipientL10n } from '../../texts/recipientKindTexts';
import type { AddRecipientValues, ChosenValues } from './addRecipientValues';
import { StepHeading } from './StepHeading';

export interface RecipientTypeStepProps {
  /**
   * Decides the options, the wording and the validation message for a missing method.
   */
  contentType: AddRecipientType;
  /**
   * Values chosen earlier, which fill the two selects again; a missing one becomes an empty
   * choice.
   */
  initialValues: AddRecipientValues;
  /** Turns to the other kind, payees or transfer accounts. */
  switchKind?: () => void;
  /**
   * Runs only after validation, which requires both fields; the cast to ChosenValues at the submit
   * relies on that.
   */
  onChosen: (values: ChosenValues) => void;
  /** Goes on by connecting an account elsewhere. */
  onConnect: () => void;
}

/**
 * The content type changes only the message for a missing method, not what is accepted.
 */
const createRules = (isPayment: boolean) =>
  schema.object({
    type: schema.string().required(texts.validate.type),
    transferMethod: schema
      .string()
      .required(isPayment ? texts.validate.paymentMethod : texts.validate.transferMethod),
  });

export function RecipientTypeStep({ contentType, initialValues, switchKind, onChosen, onConnect }: RecipientTypeStepProps) {
  // The comparison with sameValue replaces the check by reference that useSelector makes by
  // default, so a newly built list that it finds equal causes no render.
  const options = useSelector((state: RootState) => getEndpointOptions(state, contentType), sameValue);
  // Not enough to show the connect link: the chosen type must be Account as well.
  const canConnect = useSelector(isMxInstantAccountVerificationEnabled);
  const isMobile = useIsMobile();
  const isPayment = contentType === AddRecipientType.Payments;
  // Keeps one schema object across renders until the kind of recipient changes.
  const rules = useMemo(() => createRules(isPayment), [isPayment]);
  const words = getAddRecipientL10n(contentType);

  // Changing the type empties the method, because each type brings its own providers and the old
  // method may not be among them. Until a type is chosen there are no methods to list, and the
  // second select is disabled. The switch button is left out on mobile and where the caller gives
  // no switchKind.
  return (
    <Card>
      <StepHeading title={words.stepTitles('type')} subtitle={words.subtitle} />
      <FormContainer
        initialValues={{ type: initialValues.type ?? '', transferMethod: initialValues.transferMethod ?? '' }}
        validationSchema={rules}
        onSubmit={(values) => onChosen(values as ChosenValues)}
      >
        {({ values, setFieldValue, resetForm }) => (
          <Form>
            <SelectField<EndpointOption>
              name="type"
              label={texts.typeSelect.label}
              placeholder={texts.typeSelect.placeholder}
              options={options}
              optionLabel={words.option}
              fieldValue="type"
              required
              onChange={() => void setFieldValue('transferMethod', '')}
            />
            <SelectField<TransferMethod>
              name="transferMethod"
              {...(isPayment ? texts.paymentMethodSelect : texts.transferMethodSelect)}
              options={options.find(({ type }) => type === values.type)?.providers}
              optionLabel={(method) => words.railText(values.type, method)}
              required
              disabled={!values.type}
            />
            {canConnect && values.type === EndpointType.Account && (
              <TextButton className="mx-iav-link px-0" onClick={onConnect}>
                {words.mxLink}
              </TextButton>
            )}
            <Divider my={4} />
            <ButtonRow className="justify-content-between">
              {switchKind && !isMobile && (
                <TextButton
                  className="switch-recipient-type-btn"
                  onClick={() => {
                    // Blank values are given explicitly, since a plain reset would return to the
                    // initial values, which may hold an earlier choice. This comes before the
                    // switch so that no type of one kind is carried over to the other.
                    resetForm({ values: { type: '', transferMethod: '' } });
                    switchKind();
                  }}
                >
                  {words.switchRecipientType}
                </TextButton>
              )}
              <SubmitButton className="next-btn ml-auto">{texts.nextBtn}</SubmitButton>
            </ButtonRow>
          </Form>
        )}
      </FormContainer>
    </Card>
  );
}
