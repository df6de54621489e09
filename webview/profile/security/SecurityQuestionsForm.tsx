/*
 * Edits the security questions together with the current password and saves them in one request.
 * The saved questions and the choices are turned into initial values once; from then on
 * FormContainer supplies the current values, which flow back to the question fields so that a
 * question chosen in one is not offered in another. A successful save ends with done, a failed one
 * leaves the form open with a message.
 */
import { useState } from 'react';
import type { SecurityQuestion } from '@/api/profile';
import { mayHaveActed } from '@/core/rest';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { Toggle } from '@/ui-kit/forms/Toggle';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Card } from '@/ui-kit/layout/Card';
import { notifyError, notifySuccess } from '@/ui-kit/notifications';
import { schema } from '@/ui-kit/validation';
import { FormButtons } from '../FormButtons';
import { SecurityQuestionField } from './SecurityQuestionField';
import { saveSecurityQuestions } from './securityQuestions';
import { securityTexts } from './securityTexts';

const { questions: texts, passwordLabel, passwordRequired, saveBtn } = securityTexts;

interface FormValues {
  password: string;
  questions: { question: string; answer: string }[];
}

/**
 * A function, so that the messages are translated when the schema is built and not when the module
 * loads.
 */
const createSchema = () =>
  schema.object({
    password: schema.string().required(passwordRequired()),
    questions: schema.array().of(
      schema.object({
        question: schema.string().required(texts.validation.questionRequired()),
        answer: schema.string().required(texts.validation.answerRequired()).securityQuestionAnswer(),
      }),
    ),
  });

/** One entry for each list of choices; a question that is no longer offered has to be replaced. */
const startWith = (current: SecurityQuestion[], choices: string[][]): FormValues => ({
  password: '',
  questions: choices.map((offered, index) => {
    // With fewer saved questions than lists, current[index] is undefined and both parts start
    // empty.
    const { question = '', answer = '' } = current[index] ?? {};
    // The answer goes with its question: if 'A' was saved and the list is now ['B', 'C'], the
    // answer to 'A' is not kept for another question.
    return offered.includes(question) ? { question, answer } : { question: '', answer: '' };
  }),
});

interface Props {
  done: () => void;
  securityQuestions: SecurityQuestion[];
  securityChoices: string[][];
}

export function SecurityQuestionsForm({ done, securityQuestions, securityChoices }: Props) {
  // One switch for all answers; a field still hides its answer while it lacks the focus.
  const [showAnswers, setShowAnswers] = useState(false);
  // Computed in the first render only; later props do not change this object.
  const [initialValues] = useState(() => startWith(securityQuestions, securityChoices));

  const save = async ({ password, questions }: FormValues) => {
    try {
      await saveSecurityQuestions(password, questions);
      notifySuccess({ message: texts.drawer.updateSuccessMessage() });
      done();
    } catch (failure) {
      // If the request may have taken effect, the customer gets the lostAnswer text instead of the
      // failure itself.
      notifyError({ message: mayHaveActed(failure) ? texts.lostAnswer() : failure, failure });
    }
  };
  return (
    <Card>
      <FormContainer initialValues={initialValues} validationSchema={createSchema} onSubmit={save}>
        {({ values }) => (
          <Form className="security-questions-form" autoComplete="off">
            <TypedGuard />
            <TextField name="password" type="password" label={passwordLabel()} required autoComplete="current-password" />
            <div className="d-flex align-items-center justify-content-between mb-3">
              <label htmlFor="showAnswerToggle">{texts.drawer.showAnswerLabel()}</label>
              <Toggle id="showAnswerToggle" checked={showAnswers} onChange={({ target }) => setShowAnswers(target.checked)} />
            </div>
            {securityChoices.map((choices, index) => (
              <SecurityQuestionField
                key={index}
                index={index}
                choices={choices}
                showAnswer={showAnswers}
                selectedQuestions={values.questions.map(({ question }) => question)}
              />
            ))}
            <FormButtons submitText={saveBtn()} />
          </Form>
        )}
      </FormContainer>
    </Card>
  );
}
