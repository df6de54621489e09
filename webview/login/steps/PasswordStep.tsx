import { AuthChallengeItemType, LoginChallengeType } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { TextField } from '@/ui-kit/forms/TextField';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import type { StepProps } from '../ChallengeContext';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { HelpLink, HelpLinkType } from '../kit/HelpLink';
import { LoginStepLayout } from '../layout/LoginStepLayout';

const secrets = ['password'];

export function PasswordStep({ challenge }: StepProps) {
  const required = translate('login.password.required');
  return (
    <LoginStepLayout>
      <ChallengeStepForm
        formName="password-form"
        challenge={challenge}
        secrets={secrets}
        initialValues={{ password: '' }}
        validationSchema={schema.object({ password: schema.string().required(required) })}
        beforeSubmit={({ password }) => ({
          type: LoginChallengeType.Password,
          items: [{ type: AuthChallengeItemType.Password, response: password }],
        })}
      >
        <div className="login-form-fields">
          <FormHeader title="login.password.heading" subText={translate('login.password.subheading')} />
          <TextField
            name="password"
            type="password"
            label={translate('login.password')}
            placeholder={translate('login.password.text')}
            maxLength={256}
            autoComplete="current-password"
            autoFocus
            required
          />
          <div className="help-links">
            <HelpLink type={HelpLinkType.ForgotPassword} linkText={translate('password.forgot')} />
          </div>
        </div>
        <ChallengeFormActions className="fixed-sm-bottom" submitText={translate('login.btn.submit')} />
      </ChallengeStepForm>
    </LoginStepLayout>
  );
}
