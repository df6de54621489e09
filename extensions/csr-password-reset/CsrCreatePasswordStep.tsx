/*
 * Shows the step in which the customer chooses a new password, as fields inside the common
 * CsrStepForm. The challenge decides what appears: the user name and the password fields each need
 * their item in it. Only the password is sent, as the NEW_PASSWORD item; its repetition serves the
 * comparison in the schema alone.
 */
import { host } from '../host-contract';
import { csrPasswordResetTexts, CsrStep } from './csrPasswordResetTexts';
import { CsrStepForm } from './CsrStepForm';
import { findItem, getChallengeUsername } from './requests';
import type { CsrStepProps } from './useCsrReset';

const texts = csrPasswordResetTexts[CsrStep.CreatePassword];

const noValues = { password: '', confirmPassword: '' };

export function CsrCreatePasswordStep(props: CsrStepProps) {
  const { AttributeValue, schema, TextField, translate } = host;
  const { challenge } = props;
  // The keys must equal the field names below and those in noValues, since equalTo refers to the
  // other field by its name.
  const validationSchema = schema.object({
    password: schema.string().required(translate(texts.password.required)).passwordPattern(),
    confirmPassword: schema
      .string()
      .required(translate(texts.confirmPassword.required))
      .equalTo('password', translate(texts.confirmPassword.match)),
  });
  // Each name serves as field name, React key and key into the texts, so a new one needs an entry
  // in all of them.
  const names = ['password', 'confirmPassword'] as const;
  return (
    <CsrStepForm
      {...props}
      className="create-password-form"
      texts={texts}
      subTitleContentType="md"
      initialValues={noValues}
      validationSchema={validationSchema}
      toItems={({ password }) => [{ type: 'NEW_PASSWORD', response: password }]}
    >
      {findItem(challenge, 'USER_NAME') && (
        <AttributeValue
          name={translate(texts.usernameLabel)}
          value={getChallengeUsername(challenge)}
          valueTextWeight="bold"
        />
      )}
      {findItem(challenge, 'NEW_PASSWORD') &&
        names.map((name) => (
          <TextField
            key={name}
            name={name}
            type="password"
            label={translate(texts[name].label)}
            placeholder={translate(texts[name].placeholder)}
            maxLength={255}
            autoComplete="new-password"
            required
          />
        ))}
    </CsrStepForm>
  );
}
