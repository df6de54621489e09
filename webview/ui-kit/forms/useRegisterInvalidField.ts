import type { RefCallback } from 'react';
import { getIn, useFormikContext } from 'formik';
import { useRegisterField } from './useRegisterField';

/** The registering ref while the form holds an error at `name`, nothing otherwise. */
export function useRegisterInvalidField(name: string): RefCallback<HTMLElement> | undefined {
  const { errors } = useFormikContext();
  const register = useRegisterField(name);
  return getIn(errors, name) ? register : undefined;
}
