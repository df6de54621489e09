import { useFormState } from './formState';
import { useTypedGuard } from './useNavGuard';

interface TypedGuardProps {
  /** Other steps of the same task hold something typed. */
  hasMore?: boolean;
}

/** Stands in a form: what was typed is not lost without a question. While it is sent, the form's owner leads on. */
export function TypedGuard({ hasMore = false }: TypedGuardProps) {
  const { dirty, isSubmitting } = useFormState();
  useTypedGuard((dirty || hasMore) && !isSubmitting);
  return null;
}
