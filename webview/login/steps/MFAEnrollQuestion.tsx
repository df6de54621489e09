import { AuthChallengeItemType, filterChallengeItems } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { securityQuestionsPrompt } from '../kit/promptContents';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { LoginStepLayout } from '../layout/LoginStepLayout';
import { SecurityQuestionList } from './SecurityQuestionList';

const createSchema = (count: number) =>
  schema.object({
    questions: schema
      .array()
      .required()
      .length(count)
      .of(
        schema.object({
          question: schema.string().required(translate('credentials.mfa-question.question.required')),
          answer: schema
            .string()
            .required(translate('credentials.mfa-question.answer.required'))
            .securityQuestionAnswer(),
        }),
      ),
  });

function EnrollQuestion({ challenge, onBeforeCancel }: GuardedStepProps) {
  const items = filterChallengeItems(challenge, [AuthChallengeItemType.NewQuestion]);
  return (
    <LoginStepLayout>
      <ChallengeStepForm
        formName="mfa-enroll-question-form"
        challenge={challenge}
        secrets={items.map((_, index) => `questions.${index}.answer`)}
        initialValues={{ questions: items.map(() => ({ question: '', answer: '' })) }}
        validationSchema={() => createSchema(items.length)}
        beforeSubmit={({ questions }) => ({
          ...challenge,
          items: items.map((item, index) => ({
            ...item,
            value: questions[index]?.question,
            response: questions[index]?.answer,
          })),
        })}
      >
        <div className="login-form-fields">
          <FormHeader
            title="credentials.mfa-question.heading"
            subTitle="credentials.mfa-question.subheading"
            subText={translate('credentials.mfa-question.description')}
          />
          <SecurityQuestionList items={items} />
        </div>
        <ChallengeFormActions
          className="fixed-sm-bottom"
          submitText={translate('credentials.mfa-question.btn.save')}
          cancelText={translate('credentials.mfa-question.btn.cancel')}
          beforeCancel={onBeforeCancel}
        />
      </ChallengeStepForm>
    </LoginStepLayout>
  );
}

export const MFAEnrollQuestion = withNavPrompt(EnrollQuestion, securityQuestionsPrompt);
