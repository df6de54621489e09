/*
 * Gives the activation steps their common form: a heading with the recipient's name, the step's
 * own questions, and the buttons. While the step is open, its values are reported to the wizard as
 * a piece of the record; on submit the same `toRecord` makes the piece for `done`. So the way
 * back, which submits nothing, still has what was typed.
 */
import { useEffect, type ReactNode } from 'react';
import type { EBillActivation } from '@/api/money-movement';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { useWizard } from '@/ui-kit/flows/useWizard';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer, type FormContainerProps } from '@/ui-kit/forms/FormContainer';
import { useFormState, type FormValues } from '@/ui-kit/forms/formState';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { getRecipientDisplayName } from '../../model/recipient';
import { ebillActivationL10n as texts } from '../../texts/ebillActivationTexts';
import type { EbillStepperData } from './activationSteps';

/**
 * Has to stand inside the FormContainer, whose state it reads. The back button is disabled during
 * a submit, so that it cannot leave the step while the record is being sent.
 */
function EbillStepActions({ back }: { back?(): void }) {
  const { isSubmitting } = useFormState();
  return (
    <>
      <Divider my={4} />
      <ButtonRow>
        {back && (
          <TextButton className="back-btn" disabled={isSubmitting} onClick={back}>
            {texts.backBtn}
          </TextButton>
        )}
        <AsyncButton type="submit" color="callToAction" className="next-btn" isLoading={isSubmitting}>
          {texts.nextBtn}
        </AsyncButton>
      </ButtonRow>
    </>
  );
}

/** Begins a part of a step. */
export function EbillStepSection({ title, text }: { title: string; text: string }) {
  return (
    <>
      <Text tag="h4" weight="bold">
        {title}
      </Text>
      <p className="mb-3">{text}</p>
    </>
  );
}

interface EbillStepFormProps<Values extends FormValues> {
  initialValues: Values;
  validationSchema: FormContainerProps<Values>['validationSchema'];
  /** What the step adds to the record. */
  toRecord(values: Values): EBillActivation;
  /**
   * Left out on the first step, and then no back button is drawn.
   */
  back?(): void;
  children: ReactNode;
}

/**
 * Draws nothing. It is a component because the form's state can be read only below the
 * FormContainer, and EbillStepForm itself stands above it.
 */
function KeepTyped<Values extends FormValues>({ toRecord }: Pick<EbillStepFormProps<Values>, 'toRecord'>) {
  const { values } = useFormState<Values>();
  const { keep } = useWizard<EbillStepperData>().data!;
  // Without a list of dependencies this runs after each render, so the wizard has the latest
  // values. It also runs when the step appears, which replaces the piece that the step before had
  // left. `keep` must not set state: that would render this again, and so call `keep` again.
  useEffect(() => keep(toRecord(values)));
  return null;
}

/** One step of signing up for e-bills: whose bills it is about, its questions, and the ways on and back. */
export function EbillStepForm<Values extends FormValues>(props: EbillStepFormProps<Values>) {
  const { initialValues, validationSchema, toRecord, back, children } = props;
  // `data` is asserted below and not checked: the form works only inside a Wizard that was given
  // data.
  const { data, done } = useWizard<EbillStepperData>();
  return (
    <FormContainer<Values>
      initialValues={initialValues}
      validationSchema={validationSchema}
      // The last step sends: the form is busy until that has come to its end.
      onSubmit={async (values) => {
        await done(toRecord(values));
      }}
    >
      <Form>
        <TypedGuard hasMore={data!.hasMore} />
        <Text tag="h3" size="lg" weight="bold" mb={3}>
          {texts.title(getRecipientDisplayName(data!.activation.recipient))}
        </Text>
        {children}
        <KeepTyped toRecord={toRecord} />
        <EbillStepActions back={back} />
      </Form>
    </FormContainer>
  );
}
