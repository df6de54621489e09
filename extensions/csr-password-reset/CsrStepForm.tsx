/*
 * Lays out a step's form and links it to the exchange with the bank. On submit the values pass
 * through toItems, and the resulting items replace those of the challenge, whose other properties
 * go back unchanged. Cancelling skips toItems and hands over no values.
 */
import type { ReactNode } from 'react';
import { host } from '../host-contract';
import { useStepFocus } from '../recovery/useStepFocus';
import type { CsrStepProps } from './useCsrReset';

/**
 * The step's own props come in along with the rest, so a step can spread what it was given.
 */
interface CsrStepFormProps<Values> extends CsrStepProps {
  className: string;
  /** Text keys. */
  texts: { title: string; subTitle: string; submitButton: string; cancelButton: string };
  subTitleContentType: 'html' | 'md';
  /**
   * Needs a string for each field, under the field's name; toItems gets its values under the same
   * names.
   */
  initialValues: Values;
  validationSchema: unknown;
  /**
   * Must return every item the answer needs, as nothing of the challenge's own items is kept.
   */
  toItems: (values: Values) => CsrStepProps['challenge']['items'];
  /** The fields. */
  children: ReactNode;
  /** Between the fields and the buttons. */
  footer?: ReactNode;
}

/** What both steps have in common: the answer is the bank's own challenge with the customer's items in it. */
export function CsrStepForm<Values extends Record<string, string>>(props: CsrStepFormProps<Values>) {
  const { className, texts, subTitleContentType, challenge, toItems, children, footer, submit, cancel } = props;
  const { Form, FormActions, FormContainer, FormHeader, translate } = host;
  const container = useStepFocus();
  return (
    <div ref={container}>
      <FormContainer<Values>
        initialValues={props.initialValues}
        validationSchema={props.validationSchema}
        onSubmit={(values, { setSubmitting }) => submit({ ...challenge, items: toItems(values) }, setSubmitting)}
      >
        {({ setSubmitting }) => (
          <Form autoComplete="off" className={className}>
            <FormHeader title={texts.title} subTitle={texts.subTitle} subTitleContentType={subTitleContentType} />
            <div className="form-fields">{children}</div>
            {footer}
            <FormActions
              submitLabel={translate(texts.submitButton)}
              cancelLabel={translate(texts.cancelButton)}
              onCancel={() => void cancel(setSubmitting)}
            />
          </Form>
        )}
      </FormContainer>
    </div>
  );
}
