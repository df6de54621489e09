import { useFormState } from '@/ui-kit/forms/formState';
import { useNavGuard } from '@/ui-kit/forms/useNavGuard';
import { isEdited } from './isEdited';

interface UnsavedEditsProps {
  /** What the form began with. */
  start: object;
  /** The question that the buttons of the drawer ask, too. */
  texts: { title: string; text: string };
}

/** Stands in a form: the browser's back button closes the drawer around it, and asks first. */
export function UnsavedEdits({ start, texts }: UnsavedEditsProps) {
  const { values, isSubmitting } = useFormState<object>();
  useNavGuard(!isSubmitting && isEdited(values, start), texts);
  return null;
}
