import { useCallback, useContext, useMemo } from 'react';
import type { ChangeEvent, RefCallback } from 'react';
import { FormikContext, getIn, useFormikContext } from 'formik';
import type { FormikContextType, FormikValues } from 'formik';
import { afterPress } from './afterPress';
import { getFieldErrorState } from './getFieldErrorState';
import { useRegisterInvalidField } from './useRegisterInvalidField';

export { getIn, setIn, useField } from 'formik';
export type { FormikHelpers as FormActionHelpers } from 'formik';

export type FormValues = FormikValues;
export interface FormState<Values> extends FormikContextType<Values> {
  /** How often the form has begun anew. */
  resets: number;
}

/** Values, errors, touched flags and operations of the enclosing `FormContainer`. */
export function useFormState<Values extends FormValues = FormValues>(): FormState<Values> {
  return useFormikContext<Values>() as FormState<Values>;
}

/** False outside a form as well. */
export const useIsFormSubmitting = (): boolean => useContext(FormikContext)?.isSubmitting ?? false;

/** Submitting, and past its own checks: a field that they refuse can be led to. */
export function useIsFormOnItsWay(): boolean {
  const form = useContext(FormikContext);
  return Boolean(form?.isSubmitting && !form.isValidating && form.isValid);
}

/** What a field reads from the form and does to it. The operations never change. */
export interface BoundField<Value = unknown> {
  value: Value;
  error: unknown;
  valid: boolean;
  /** Goes onto the field's outermost element, so that a failed submit finds it. */
  nodeRef: RefCallback<HTMLElement> | undefined;
  setValue(value: Value | null | undefined): void;
  /** Takes the new value from a native input's event. */
  change(event: ChangeEvent<HTMLElement>): void;
  /** Marks the field as visited: from now on its error shows. */
  leave(): void;
}

export function useFormField<Value = unknown>(name: string): BoundField<Value> {
  const { values, errors, touched, handleChange, setFieldValue, setFieldTouched } = useFormState();
  const nodeRef = useRegisterInvalidField(name);
  const setValue = useCallback(
    (value: Value | null | undefined) => void setFieldValue(name, value),
    [name, setFieldValue],
  );
  const leave = useCallback(() => afterPress(() => void setFieldTouched(name, true)), [name, setFieldTouched]);
  const { error, valid } = getFieldErrorState(name, { errors, touched });
  const value = getIn(values, name) as Value;
  return useMemo(
    () => ({ value, error, valid, nodeRef, setValue, change: handleChange, leave }),
    [value, error, valid, nodeRef, setValue, handleChange, leave],
  );
}
