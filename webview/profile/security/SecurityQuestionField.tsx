/*
 * Draws one pair of inputs in a larger form, a question to select and its answer, bound to the
 * form by names such as questions[0].answer. The parent passes in what is selected in all pairs,
 * and each pair removes from its own options what the others already use.
 */
import { useState } from 'react';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';
import { Divider } from '@/ui-kit/layout/Divider';
import { securityTexts } from './securityTexts';

const { drawer: texts } = securityTexts.questions;

interface Props {
  /** The questions offered here. */
  choices: string[];
  /**
   * Counts from 0 in the field names; the labels show index + 1.
   */
  index: number;
  showAnswer: boolean;
  /** The question chosen in every place. */
  selectedQuestions: string[];
}

/** A question with its answer, which shows only while it is typed. */
export function SecurityQuestionField({ choices, index, showAnswer, selectedQuestions }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  // Leaves out by position, not by text, so the field's own choice stays on offer: with ['A', 'B']
  // selected and index 0, only 'B' is taken.
  const taken = selectedQuestions.filter((_question, position) => position !== index);
  return (
    <>
      <SelectField
        name={`questions[${index}].question`}
        label={texts.questionLabel(index + 1)}
        placeholder={texts.questionPlaceholder()}
        options={choices.filter((question) => !taken.includes(question))}
        required
      />
      <TextField
        name={`questions[${index}].answer`}
        label={texts.answerLabel(index + 1)}
        placeholder={texts.answerPlaceholder()}
        type={hasFocus && showAnswer ? 'text' : 'password'}
        maxLength={256}
        required
        autoComplete="off"
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
      />
      <Divider my={4} />
    </>
  );
}
