import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { ComponentProps, FormEvent, RefObject } from 'react';
import { focusFirstElement } from '@/core/browser';
import { waitingFields } from '@/ui-kit/hooks/useKeptFocus';
import { cx, quietFocus } from '@/ui-kit/style';
import { FieldRegistryProvider, useFieldRegistry } from './FieldRegistryProvider';
import { useFormState, useIsFormOnItsWay } from './formState';
import { scrollFieldIntoView } from './scrollFieldIntoView';
import { sortByDocumentOrder } from './sortByDocumentOrder';

export interface FormProps extends Omit<ComponentProps<'form'>, 'onSubmit' | 'noValidate'> {
  /** The form knows what to do with what is typed while it is being saved. */
  keepsTyping?: boolean;
}

/** Also those that stand in a form without a field's frame. */
const CONTROLS = '[data-field], label, input, select, textarea, [aria-haspopup="listbox"]';

/** What is typed while a form is being saved would be lost with the bank's answer: its fields wait, and the focus on the form. */
function useWaitingFields(form: RefObject<HTMLFormElement | null>, isWaiting: boolean) {
  const hasWaited = useRef(false);
  // With each drawing, since fields may come and go meanwhile.
  useLayoutEffect(() => {
    const element = form.current;
    if (!element || !(isWaiting || hasWaited.current)) return;
    hasWaited.current = isWaiting;
    const { activeElement } = document;
    for (const field of element.querySelectorAll<HTMLElement>(CONTROLS)) {
      field.toggleAttribute('inert', isWaiting);
      if (!isWaiting || !field.contains(activeElement)) continue;
      waitingFields.set(element, activeElement as HTMLElement);
      element.setAttribute('tabindex', '-1');
      element.focus({ preventScroll: true });
    }
    if (isWaiting) return;
    if (activeElement === element) waitingFields.get(element)?.focus({ preventScroll: true });
    waitingFields.delete(element);
  });
}

function FormElement({ ref, className, keepsTyping = false, onInput, ...props }: FormProps) {
  const element = useRef<HTMLFormElement>(null);
  useImperativeHandle(ref, () => element.current!);
  useWaitingFields(element, useIsFormOnItsWay() && !keepsTyping);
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
      ref={element}
      className={cx(quietFocus, className)}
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
