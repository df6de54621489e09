import { useFormState } from './formState';
import { useTypedGuard } from './useNavGuard';

/** Stands in a form: what was typed is not lost without a question. While it is sent, the form's owner leads on. */
export function TypedGuard() {
  const { dirty, isSubmitting } = useFormState();
  useTypedGuard(dirty && !isSubmitting);
  return null;
}
