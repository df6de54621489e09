import { getIn } from 'formik';

export interface FieldErrorState {
  /** A text; for a group of fields a nested record or list. */
  error: unknown;
  valid: boolean;
}

/** A field is invalid only once it was visited, so nobody reads a complaint before typing. */
export function getFieldErrorState(name: string, form: { errors: object; touched: object }): FieldErrorState {
  const error: unknown = getIn(form.errors, name);
  return { error, valid: !(getIn(form.touched, name) && error) };
}
