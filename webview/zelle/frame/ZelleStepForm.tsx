import { Form } from '@/ui-kit/forms/Form';
import type { FormProps } from '@/ui-kit/forms/Form';
import { styleClass } from '@/ui-kit/style';

// The step reaches as far down as one without a form, and so do its buttons.
const look = styleClass({ 'display': 'flex', 'minHeight': '100%', '& > .zelle-step': { flex: '1 1 auto' } });

/** The form around a step whose first button sends it. */
export function ZelleStepForm(props: FormProps) {
  return <Form {...props} className={look} />;
}
