/*
 * Renders the fields of each question item and, below them, one checkbox that shows or hides the
 * answers of them all.
 */
import { useState } from 'react';
import type { ChallengeItem } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { SecurityQuestionFields } from './SecurityQuestionFields';

/**
 * Fields are bound by position: the second item writes to `questions.1` and is numbered 2. A
 * single item gets no number.
 */
export function SecurityQuestionList({ items }: { items: readonly ChallengeItem[] }) {
  const [showsAnswers, setShowsAnswers] = useState(false);
  return (
    <div className="mfa-enroll-questions">
      {items.map(({ id, options }, index) => (
        <SecurityQuestionFields
          key={id}
          path={`questions.${index}`}
          number={items.length > 1 ? index + 1 : undefined}
          choices={options}
          showsAnswer={showsAnswers}
        />
      ))}
      <Checkbox
        id="showAnswers"
        label={translate('credentials.mfa-question.show-answer.label')}
        checked={showsAnswers}
        onChange={(_event, checked) => setShowsAnswers(checked)}
      />
    </div>
  );
}
