/*
 * Asks for the username and, depending on the challenge type, the password, and hands both to the
 * challenge context as answer items. The inputs are uncontrolled and read through refs, so state
 * holds only the names of the fields found empty. A submit goes through the empty check first,
 * then the request. If the customer is still not signed in, the form is made ready for another
 * try.
 */
import { useEffect, useRef, useState, type FormEvent } from 'react';
import type { AuthChallenge, ChallengeItem } from '@/api/challenges';
import { translate } from '@/core/l10n';
import { AsyncButton } from '@/ui-kit/buttons/AsyncButton';
import { notifyError } from '@/ui-kit/notifications';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { useChallenge } from '../ChallengeContext';
import { HelpLink, HelpLinkType } from '../kit/HelpLink';
import { CredentialInput } from './CredentialInput';

interface UsernamePasswordFormProps {
  challenge: AuthChallenge;
  arrivalName: string;
}

type FieldName = 'username' | 'password';

const requiredTexts = {
  username: () => translate('login.username.required'),
  password: () => translate('login.password.required'),
};

// Whatever an extension adds, such as its proof that a person signs in, takes a line of its own.
const linksClass = styleClass({
  'display': 'flex',
  'flexWrap': 'wrap',
  'justifyContent': 'space-between',
  'gap': '0.5rem 1rem',
  '& > :not(.help-link-container)': { flexBasis: '100%' },
});

/**
 * Reads the inputs when it is submitted and not before: what a password manager
 * fills in counts, whether or not it announces it. Small enough to be there at
 * once, so it does without the form library of the other steps.
 */
export function UsernamePasswordForm({ challenge, arrivalName }: UsernamePasswordFormProps) {
  const { submit, isSubmitting } = useChallenge();
  const [missing, setMissing] = useState<FieldName[]>([]);
  const username = useRef<HTMLInputElement>(null);
  const password = useRef<HTMLInputElement>(null);
  // A ref changes at once, while `isSubmitting` is seen only after a render. A second submit in
  // between would otherwise get through.
  const isSending = useRef(false);
  const { type } = challenge;
  // Any other type asks for the username alone, and the password input is then not rendered.
  const asksPassword = type === 'USER_NAME_PASSWORD';

  // With 'anna' prefilled the focus goes to the password, with an empty username to the username.
  // Where no password input exists, nothing happens.
  const focusEmptyField = () => (username.current?.value ? password.current : username.current)?.focus();
  useEffect(focusEmptyField, []);

  const send = async (event: FormEvent) => {
    event.preventDefault();
    if (isSending.current) return;
    // Only the username is trimmed, since spaces may belong to a password. A username of blanks
    // alone thus counts as empty.
    const values = { username: username.current?.value.trim() ?? '', password: password.current?.value ?? '' };
    // The order matters twice: the first empty name gets the focus, and the count of names decides
    // how many items are sent.
    const asked: FieldName[] = asksPassword ? ['username', 'password'] : ['username'];
    const empty = asked.filter((name) => !values[name]);
    setMissing(empty);
    if (empty.length > 0) {
      (empty[0] === 'username' ? username : password).current?.focus();
      return;
    }
    // Must stay in the same order as `asked`, because the list is cut by length: with one name
    // asked, `slice(0, 1)` keeps the username and drops the password item.
    const items: ChallengeItem[] = [
      { type: 'USER_NAME', response: values.username },
      { type: 'PASSWORD', response: values.password },
    ];
    // Set only after the empty check, whose early return would otherwise leave the form locked.
    isSending.current = true;
    try {
      const { isAuthenticated } = await submit({ type, items: items.slice(0, asked.length) });
      // Without a mounted password input there is nothing to clear, so the form is left as it is.
      if (isAuthenticated || !password.current) return;
      // The bank asks again: the old password is not kept, and the next one can be typed at once.
      password.current.value = '';
      // The password is empty by now, so the focus lands there unless the username has been
      // emptied meanwhile.
      focusEmptyField();
    } catch (error) {
      notifyError({ message: error });
    } finally {
      // Runs after the early return above and after a failure too, so the next submit is let
      // through.
      isSending.current = false;
    }
  };

  const fieldProps = (name: FieldName) => ({
    name,
    label: translate(`login.${name}`),
    placeholder: translate(`login.${name}.text`),
    error: missing.includes(name) ? requiredTexts[name]() : undefined,
    // Typing removes the error of this field only; the other keeps its own until it is typed in or
    // the form is sent again.
    onInput: () => setMissing((names) => names.filter((one) => one !== name)),
  });

  return (
    <form name="username-password-form" className="username-password-form-content" noValidate onSubmit={(event) => void send(event)}>
      <Heading tag="h1" size="h1" textAlign="center" mb={6}>
        {translate('login.form.heading')}
      </Heading>
      <CredentialInput
        {...fieldProps('username')}
        ref={username}
        defaultValue={arrivalName}
        autoComplete="username"
        autoCapitalize="none"
        spellCheck={false}
      />
      {asksPassword && (
        <CredentialInput {...fieldProps('password')} ref={password} type="password" autoComplete="current-password" />
      )}
      <div className={`help-links ${linksClass}`}>
        <HelpLink type={HelpLinkType.ForgotUsername} linkText={translate('username.forgot')} />
        {asksPassword && <HelpLink type={HelpLinkType.ForgotPassword} linkText={translate('password.forgot')} />}
      </div>
      <AsyncButton type="submit" block color="callToAction" className="submit-btn mt-4" isLoading={isSubmitting}>
        {translate('password.btn.submit')}
      </AsyncButton>
      <HelpLink
        type={HelpLinkType.SelfEnrollment}
        linkText={translate('credentials.self-enrollment.link')}
        className="text-center mt-4"
      />
    </form>
  );
}
