import type { ChallengeItemOption } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { SelectField } from '@/ui-kit/forms/SelectField';
import { TextField } from '@/ui-kit/forms/TextField';

interface SecurityQuestionFieldsProps {
  /** Where the form keeps the question and its answer. */
  path: string;
  number: number | undefined;
  choices: readonly ChallengeItemOption[] | undefined;
  showsAnswer: boolean;
}

export function SecurityQuestionFields({ path, number, choices, showsAnswer }: SecurityQuestionFieldsProps) {
  return (
    <div className="mfa-enroll-question">
      <SelectField<ChallengeItemOption>
        name={`${path}.question`}
        label={translate('credentials.mfa-question.question.label', { questionNumber: number ?? '' }).trim()}
        placeholder={translate('credentials.mfa-question.question.placeholder')}
        options={choices}
        optionLabel="value"
        fieldValue="key"
        required
      />
      <TextField
        name={`${path}.answer`}
        type={showsAnswer ? 'text' : 'password'}
        label={translate('credentials.mfa-question.answer.label')}
        placeholder={translate('credentials.mfa-question.answer.placeholder')}
        maxLength={256}
        autoComplete="off"
        required
      />
    </div>
  );
}
