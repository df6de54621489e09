import { AuthChallengeItemType, findChallengeItem, LoginChallengeType, toAnswerItem } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { CheckboxField } from '@/ui-kit/forms/CheckboxField';
import { TextField } from '@/ui-kit/forms/TextField';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { LoginStepLayout } from '../layout/LoginStepLayout';

const secrets = ['secretQuestion'];

function SecretQuestion({ challenge, onBeforeCancel }: GuardedStepProps) {
  const question = findChallengeItem(challenge, AuthChallengeItemType.SecretQuestion);
  const rememberItem = findChallengeItem(challenge, AuthChallengeItemType.RememberDevice);
  return (
    <LoginStepLayout>
      <ChallengeStepForm
        formName="secret-question-form"
        challenge={challenge}
        secrets={secrets}
        initialValues={{ secretQuestion: '', rememberDevice: false }}
        validationSchema={() =>
          schema.object({ secretQuestion: schema.string().required(translate('login.secret.required')) })
        }
        beforeSubmit={({ secretQuestion, rememberDevice }) => ({
          type: LoginChallengeType.SecretQuestion,
          items: [
            ...(question ? [toAnswerItem(question, secretQuestion)] : []),
            ...(rememberItem ? [toAnswerItem(rememberItem, String(rememberDevice))] : []),
          ],
        })}
      >
        <div className="login-form-fields">
          <FormHeader title="login.secret.heading" subText={translate('login.secret.subheading')} />
          <Text tag="p" id="question" weight="bold" mb={3}>
            {question?.value}
          </Text>
          <TextField
            name="secretQuestion"
            type="password"
            label={translate('login.secret.label')}
            placeholder={translate('login.secret.label')}
            maxLength={256}
            autoComplete="off"
            aria-describedby="question"
            autoFocus
            required
          />
          {rememberItem && <CheckboxField name="rememberDevice" label={translate('login.remember-device')} />}
        </div>
        <ChallengeFormActions
          className="fixed-sm-bottom"
          submitText={translate('login.btn.submit')}
          beforeCancel={onBeforeCancel}
        />
      </ChallengeStepForm>
    </LoginStepLayout>
  );
}

export const SecretQuestionStep = withNavPrompt(SecretQuestion);
