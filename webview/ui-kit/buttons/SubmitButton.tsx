import { useFormikContext } from 'formik';
import { AsyncButton, type AsyncButtonProps } from './AsyncButton';

/** Stands inside a form and is busy while that form submits. */
export function SubmitButton(props: Omit<AsyncButtonProps, 'isLoading'>) {
  const { isSubmitting } = useFormikContext();
  return <AsyncButton type="submit" color="callToAction" {...props} isLoading={isSubmitting} />;
}
