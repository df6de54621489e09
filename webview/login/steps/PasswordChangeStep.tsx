import { useDispatch } from 'react-redux';
import { AuthChallengeItemType, findChallengeItem, LoginChallengeType, type ChallengeItem } from '@/api/challenges';
import { forceHttps, isWebAddress } from '@/core/browser';
import { translate } from '@/core/l10n';
import { removeGuards } from '@/core/navigation';
import { getCompanyAttribute } from '@/core/settings';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { L10n } from '@/ui-kit/text/L10n';
import { PhoneticText } from '@/ui-kit/text/PhoneticText';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { LoginActionLink } from '../kit/LoginActionLink';
import { passwordChangePrompt } from '../kit/promptContents';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { LoginStepLayout } from '../layout/LoginStepLayout';
import { KnownUserName } from './KnownUserName';
import { NewPasswordFields } from './NewPasswordFields';

const secrets = ['currentPassword', 'newPassword', 'confirmNewPassword'];

const noPasswords = { currentPassword: '', newPassword: '', confirmNewPassword: '' };

const createSchema = (asksCurrent: boolean) => {
  const currentPassword = schema.string();
  return schema.object({
    currentPassword: asksCurrent
      ? currentPassword.required(translate('login.create-password.validate.current.required'))
      : currentPassword,
    newPassword: schema.string().required(translate('login.create-password.validate.required')).passwordPattern(),
    confirmNewPassword: schema
      .string()
      .required(translate('login.create-password.validate.confirm.required'))
      .equalTo('newPassword', translate('login.create-password.validate.confirm.match')),
  });
};

function PasswordChange({ challenge, onBeforeCancel }: GuardedStepProps) {
  const dispatch = useDispatch();
  const asksCurrent = findChallengeItem(challenge, AuthChallengeItemType.Password) !== undefined;
  const userName = findChallengeItem(challenge, AuthChallengeItemType.UserName)?.value;
  const subheading = translate('login.create-password.subheading');

  const signInAsAnother = () => {
    dispatch(removeGuards());
    const address = getCompanyAttribute('consumerAuthentication.cancel.url') ?? '';
    window.location.replace(isWebAddress(address) ? forceHttps(address) : '');
  };

  return (
    <LoginStepLayout>
      <ChallengeStepForm
        formName="password-form"
        challenge={challenge}
        secrets={asksCurrent ? secrets : secrets.slice(1)}
        initialValues={noPasswords}
        validationSchema={() => createSchema(asksCurrent)}
        beforeSubmit={({ newPassword, currentPassword }) => {
          const items: ChallengeItem[] = [{ type: AuthChallengeItemType.NewPassword, response: newPassword }];
          if (asksCurrent && currentPassword) {
            items.push({ type: AuthChallengeItemType.Password, response: currentPassword });
          }
          return { type: LoginChallengeType.PasswordChangeRequired, items };
        }}
      >
        <div className="login-form-fields">
          <FormHeader title="login.create-password.heading">
            {subheading && (
              <PhoneticText tag="p" size="lg" phoneticText={translate('login.create-password.subheading.phonetic')}>
                <L10n name={subheading} size="inherit" />
              </PhoneticText>
            )}
          </FormHeader>
          {userName && <KnownUserName name={userName} />}
          <NewPasswordFields asksCurrent={asksCurrent} />
          {userName && (
            <div className="help-links">
              <LoginActionLink onClick={signInAsAnother}>
                {translate('login.create-password.different.userid.link.text')}
              </LoginActionLink>
            </div>
          )}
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

export const PasswordChangeStep = withNavPrompt(PasswordChange, passwordChangePrompt);
