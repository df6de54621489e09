import { useEffect } from 'react';
import { useFormState } from '@/ui-kit/forms/formState';
import { useDrawerContext } from '@/ui-kit/overlays/DrawerContext';
import { useTypedGuard } from './useNavGuard';

/** Stands in a form: what was typed is not lost without a question. While it is sent, the form's owner leads on. */
export function TypedGuard() {
  const { dirty, isSubmitting } = useFormState();
  const { hold } = useDrawerContext();
  const isTyped = dirty && !isSubmitting;
  useTypedGuard(isTyped);
  useEffect(() => {
    hold(isTyped);
    return () => hold(false);
  }, [hold, isTyped]);
  return null;
}
