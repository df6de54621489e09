import { useEffect, useRef } from 'react';
import type { ComponentProps, FormEvent } from 'react';
import { focusFirstElement } from '@/core/browser';
import { FieldRegistryProvider, useFieldRegistry } from './FieldRegistryProvider';
import { useFormState } from './formState';
import { scrollFieldIntoView } from './scrollFieldIntoView';
import { sortByDocumentOrder } from './sortByDocumentOrder';

export type FormProps = Omit<ComponentProps<'form'>, 'onSubmit' | 'noValidate'>;

function FormElement({ onInput, ...props }: FormProps) {
  const { errors, handleSubmit, handleReset, isSubmitting, isValidating, submitCount } = useFormState();
  const registry = useFieldRegistry();
  // Set by a submit until its outcome is known.
  const awaitsOutcome = useRef(false);

  useEffect(() => {
    if (!awaitsOutcome.current || isValidating) return;
    const nodes = [...registry.nodes.values()].filter((node) => node.isConnected);
    const first = sortByDocumentOrder(nodes)[0];
    if (submitCount > 0 && first) {
      awaitsOutcome.current = false;
      void scrollFieldIntoView(first).then(() => focusFirstElement(first, true));
    } else if (!isSubmitting) {
      awaitsOutcome.current = false;
    }
  }, [errors, isSubmitting, isValidating, submitCount, registry]);

  return (
    <form
      onReset={handleReset}
      {...props}
      noValidate
      onInput={(event) => {
        // Whoever types on while a request runs keeps the focus.
        awaitsOutcome.current = false;
        onInput?.(event);
      }}
      onSubmit={(event: FormEvent<HTMLFormElement>) => {
        awaitsOutcome.current = true;
        handleSubmit(event);
      }}
    />
  );
}

/** The form element inside a `FormContainer`: a refused submit leads to the first bad field of the page. */
export function Form(props: FormProps) {
  return (
    <FieldRegistryProvider>
      <FormElement {...props} />
    </FieldRegistryProvider>
  );
}
