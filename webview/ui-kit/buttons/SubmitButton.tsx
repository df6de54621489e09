import { useFormikContext } from 'formik';
import { AsyncButton, type AsyncButtonProps } from './AsyncButton';

/** Stands inside a form and is busy while that form submits. */
export function SubmitButton({ isLoading = false, ...props }: AsyncButtonProps) {
  const { isSubmitting } = useFormikContext();
  return <AsyncButton type="submit" color="callToAction" {...props} isLoading={isSubmitting || isLoading} />;
}
