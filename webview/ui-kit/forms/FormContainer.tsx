import { useCallback, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useReducer, useRef } from 'react';
import type { FormEvent, ReactNode, Ref, SetStateAction } from 'react';
import { FormikProvider, setIn, useFormik } from 'formik';
import type { FormikConfig } from 'formik';
import { destroyNotifications, ToastType } from '@/ui-kit/notifications';
import { forgetWaiting } from './afterPress';
import type { FormState, FormValues } from './formState';
import { isEmptyValue } from './isEmptyValue';
import { isPlain, sameValue } from './sameProps';

export interface FormContainerProps<Values extends FormValues>
  extends Omit<FormikConfig<Values>, 'component' | 'render' | 'children' | 'innerRef' | 'onReset'> {
  /** Gets the state of the form; `children` may be such a function as well. */
  render?: (form: FormState<Values>) => ReactNode;
  children?: ReactNode | ((form: FormState<Values>) => ReactNode);
  innerRef?: Ref<FormState<Values>>;
  /**
   * Where a choice changes other fields too: gets the values, and the field with its new value, and answers all
   * values to hold. Text fields, which others don't hang on, are left out.
   */
  applyChange?: (values: Values, name: string, value: unknown) => Values;
}

/** Values given under dotted keys ("address.line1") belong into nested records. */
function nestValues<Values extends FormValues>(values: Values): Values {
  const dotted = Object.keys(values).filter((key) => key.includes('.'));
  if (dotted.length === 0) return values;
  const plain = Object.fromEntries(Object.entries(values).filter(([key]) => !dotted.includes(key)));
  return dotted.reduce((result, key) => setIn(result, key, values[key]), plain) as Values;
}

/**
 * Validates after each change was applied. Validating in the change itself sees
 * the values from before it, and shows "required" on a field just filled.
 */
function useValidation<Values>(form: FormState<Values>, onChange: boolean, onBlur: boolean) {
  const { values, touched, validateForm } = form;
  const seen = useRef({ values, touched });
  useEffect(() => {
    const changed = seen.current.values !== values;
    const left = seen.current.touched !== touched;
    seen.current = { values, touched };
    if ((changed && onChange) || (left && onBlur)) void validateForm(values);
  }, [values, touched, validateForm, onChange, onBlur]);
}

const errorPaths = (errors: unknown, path = ''): string[] =>
  Array.isArray(errors) || isPlain(errors)
    ? Object.entries(errors).flatMap(([key, error]) => errorPaths(error, path ? `${path}.${key}` : key))
    : [errors && path].filter(Boolean) as string[];

/** The library marks as visited what has a value; a gap without one would refuse the submit and say nothing. */
function useVisitedGaps<Values>({ submitCount, isSubmitting, errors, setFieldTouched }: FormState<Values>) {
  const seen = useRef(submitCount);
  useEffect(() => {
    if (isSubmitting || seen.current === submitCount) return;
    seen.current = submitCount;
    for (const path of errorPaths(errors)) void setFieldTouched(path, true, false);
  }, [submitCount, isSubmitting, errors, setFieldTouched]);
}

/** With a function, the library would read the values last drawn: of two changes made at once the first were lost. */
function useSetValues<Values>({ setValues, setFormikState, validateForm }: FormState<Values>) {
  return useCallback(
    async (next: SetStateAction<Values>, shouldValidate?: boolean) => {
      if (typeof next !== 'function') return setValues(next, shouldValidate);
      let values!: Values;
      setFormikState((state) => {
        values = (next as (values: Values) => Values)(state.values);
        return { ...state, values };
      });
      return shouldValidate ? validateForm(values) : undefined;
    },
    [setValues, setFormikState, validateForm],
  );
}

/** One change, with all that follows from it. What was emptied by it is not yet the customer's omission. */
function useAppliedChange<Values extends FormValues>(
  { setFieldValue, setFormikState, validateForm }: FormState<Values>,
  applyChange: FormContainerProps<Values>['applyChange'],
) {
  const latest = useRef(applyChange);
  useLayoutEffect(() => {
    latest.current = applyChange;
  });
  return useCallback(
    async (name: string, value: unknown, shouldValidate?: boolean) => {
      const apply = latest.current;
      if (!apply) return setFieldValue(name, value, shouldValidate);
      let values!: Values;
      setFormikState((state) => {
        values = apply(state.values, name, value);
        const emptied = Object.keys(values).filter(
          (key) => key !== name && isEmptyValue(values[key]) && !isEmptyValue(state.values[key]),
        );
        const untouched = Object.fromEntries(emptied.map((key) => [key, false]));
        return { ...state, values, touched: { ...state.touched, ...untouched } };
      });
      return shouldValidate ? validateForm(values) : undefined;
    },
    [setFieldValue, setFormikState, validateForm],
  );
}

/**
 * New initial values (loaded late, another record) are taken unless they would wipe out
 * typed ones. Those that equal what was typed come back from a save: nothing is changed any more.
 */
function useNewInitialValues<Values extends FormValues>(
  form: FormState<Values>,
  initialValues: Values,
  enabled: boolean | undefined,
) {
  const taken = useRef(initialValues);
  const { dirty, resetForm, values } = form;
  useEffect(() => {
    if (sameValue(taken.current, initialValues)) return;
    taken.current = initialValues;
    if (enabled ?? (!dirty || sameValue(initialValues, values))) {
      // Not with the state of submitting: it may have ended since this was drawn, and would never end again.
      resetForm({ values: initialValues });
    }
  }, [initialValues, enabled, dirty, resetForm, values]);
}

/** A form that is being submitted ignores every further submit, whatever set it off. */
function useSingleSubmit<Values>(form: FormState<Values>): FormState<Values> {
  const latest = useRef(form);
  useLayoutEffect(() => {
    latest.current = form;
  });
  const running = useRef(false);
  const submitForm = useCallback(async () => {
    if (running.current || latest.current.isSubmitting) return undefined;
    running.current = true;
    // The refusal of the last try would stand beside the outcome of this one.
    destroyNotifications(ToastType.Error);
    try {
      return await latest.current.submitForm();
    } finally {
      running.current = false;
    }
  }, []);
  const handleSubmit = useCallback(
    (event?: FormEvent<HTMLFormElement>) => {
      event?.preventDefault();
      event?.stopPropagation();
      submitForm().catch((error: unknown) => {
        // The message alone: a failed request carries what was typed.
        console.error('The form could not be submitted:', error instanceof Error ? error.message : 'unknown reason');
      });
    },
    [submitForm],
  );
  return { ...form, submitForm, handleSubmit };
}

/**
 * Holds the state of a form. `onSubmit` gets the values as typed; the form counts
 * as submitting until its promise settles. An `onSubmit` without a promise is
 * done when it returns, unless it takes the form's actions: then it calls
 * `setSubmitting(false)` itself.
 */
export function FormContainer<Values extends FormValues = FormValues>({
  render,
  children,
  innerRef,
  initialValues,
  enableReinitialize,
  validateOnChange = true,
  validateOnBlur = true,
  onSubmit,
  applyChange,
  ...config
}: FormContainerProps<Values>) {
  const startValues = useMemo(() => nestValues(initialValues), [initialValues]);
  const [resets, countReset] = useReducer((count: number) => count + 1, 0);
  const library = useFormik<Values>({
    ...config,
    onReset: () => {
      forgetWaiting();
      countReset();
    },
    initialValues: startValues,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: (values, actions) => {
      const result = onSubmit(values, actions);
      return result === undefined && onSubmit.length < 2 ? Promise.resolve() : result;
    },
  });
  const state = { ...library, resets };
  useNewInitialValues(state, startValues, enableReinitialize);
  useValidation(state, validateOnChange, validateOnBlur);
  useVisitedGaps(state);
  const setValues = useSetValues(state);
  const setFieldValue = useAppliedChange(state, applyChange);
  const form = useSingleSubmit({ ...state, setValues, setFieldValue });
  useImperativeHandle(innerRef, () => form);
  const draw = render ?? children;
  return <FormikProvider value={form}>{typeof draw === 'function' ? draw(form) : draw}</FormikProvider>;
}
