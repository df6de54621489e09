import { useEffect, useReducer, useRef, type ReactNode } from 'react';
import type { AuthChallenge } from '@/api/challenges';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer, type FormContainerProps } from '@/ui-kit/forms/FormContainer';
import { setIn, type FormState, type FormValues } from '@/ui-kit/forms/formState';
import { notifyError } from '@/ui-kit/notifications';
import { useChallenge } from '../ChallengeContext';

export interface ChallengeStepFormProps<Values extends FormValues> {
  formName: string;
  /** The challenge that the form answers. */
  challenge: AuthChallenge;
  initialValues: Values;
  validationSchema?: FormContainerProps<Values>['validationSchema'];
  /** Makes the answer of the form's values. */
  beforeSubmit(values: Values): AuthChallenge;
  /** Paths of what is emptied whenever the bank asks again, such as a password or a code. */
  secrets?: readonly string[];
  children?: ReactNode;
}

/** Two challenges that differ in this ask for different things. */
const subjectOf = ({ type, items }: AuthChallenge) =>
  JSON.stringify([type, items.map(({ id, type: itemType, value }) => [id, itemType, value])]);

/**
 * The form of a step. What was typed stays after a failed request, and all but
 * the secrets when the bank refuses an answer and asks for the same once more.
 */
export function ChallengeStepForm<Values extends FormValues>({
  formName,
  challenge,
  beforeSubmit,
  secrets = [],
  children,
  ...container
}: ChallengeStepFormProps<Values>) {
  const { submit } = useChallenge();
  const form = useRef<FormState<Values>>(null);
  const element = useRef<HTMLFormElement>(null);
  const answered = useRef(challenge);
  const [timesEmptied, countEmptied] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (answered.current === challenge) return;
    const isSame = subjectOf(answered.current) === subjectOf(challenge);
    answered.current = challenge;
    if (!isSame || !form.current || secrets.length === 0) return;
    const values = secrets.reduce<Values>((result, path) => setIn(result, path, ''), form.current.values);
    form.current.resetForm({ values });
    countEmptied();
  }, [challenge, secrets]);

  // Not before the fields can be typed in again.
  const [firstSecret = ''] = secrets;
  useEffect(() => {
    if (timesEmptied) (element.current?.elements.namedItem(firstSecret) as HTMLInputElement | null)?.focus();
  }, [timesEmptied, firstSecret]);

  const send = async (values: Values) => {
    try {
      await submit(beforeSubmit(values));
    } catch (error) {
      notifyError({ message: error });
    }
  };

  return (
    <FormContainer<Values> key={subjectOf(challenge)} {...container} innerRef={form} onSubmit={send}>
      <Form name={formName} ref={element}>
        {children}
      </Form>
    </FormContainer>
  );
}
