/*
 * Adds an email address or phone number to the customer's profile and leads on to its
 * verification. The form checks the kind of contact, then `add` saves the cleaned value through
 * the guarded request, reloads the profiles and asks the network about ownership. What the next
 * step needs travels in the history state, together with the flags of the enrolment, which also go
 * along on the way back. When the profile is full, an alert with a link to the profile replaces
 * the form.
 */
import { TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { OtpFeatureContext, useGuardedRequest } from '@/consent/public';
import { mayHaveActed, writeFailureMessage } from '@/core/rest';
import { useHistory } from '@/core/router';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { schema } from '@/ui-kit/validation';
import { codeOf } from '../enrolment/enrol';
import { askOwnership, flagsOf, useEnrolState } from '../enrolment/flow';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZelleStepForm } from '../frame/ZelleStepForm';
import { cleanZelleToken, getZelleTokenType } from '../model/tokens';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { useZelleConfig } from '../state/zelleConfig';
import { addTokenTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

const TOO_MANY = 'banking.userProfile.maxEmailDestinationsExceeded';

/**
 * Tags don't pass, since only these two types are listed. Where no type is found, the empty string
 * stands in and isn't in the list either, so the input is invalid.
 */
const isContact = (token = '') => ['EMAIL', 'PHONE'].includes(getZelleTokenType(token) ?? '');

/**
 * A function, so that `say` runs when the schema is built and not when the module loads. An empty
 * field and a wrong kind of contact give the same message.
 */
const createSchema = () => {
  const message = say(texts.invalid);
  return schema.object({ token: schema.string().required(message).test('token', message, isContact) });
};

/** A new e-mail address or phone number for the customer's profile, which is proved in the next step. */
export default function ZelleAddToken() {
  const history = useHistory();
  const state = useEnrolState();
  const { profilePath, fetchProfiles } = useZelleConfig();
  const [hasTooMany, setTooMany] = useState(false);
  const { send, codeModal } = useGuardedRequest(OtpFeatureContext.ProfileContactChange);

  const add = async ({ token }: { token: string }) => {
    try {
      // `options` come from the guard and must be handed to the API call. `codeModal` from the
      // same hook has to stay in the rendered form, too.
      const answer = await send((options) => zelleApi.addContact(cleanZelleToken(token), options));
      // Without an answer there is no contact to verify, so the form just stays.
      if (!answer) return;
      fetchProfiles();
      // Where the network can't be asked, the contact counts as new there, too.
      const ownership = await askOwnership(answer.data).catch(() => undefined);
      // Later entries win: `ownership` overrides flags of the same name, and `destination` is the
      // contact from the answer. Spreading an undefined `ownership` adds nothing, so a failed
      // lookup still leads to the next step.
      const next = { ...flagsOf(state), ...ownership, destination: answer.data };
      history.push(ZellePaths.EnrollVerifyToken, next);
    } catch (failure) {
      // This case gets a screen of its own instead of a message, because another try with the same
      // form wouldn't help.
      if (codeOf(failure) === TOO_MANY) return setTooMany(true);
      notifyError({ message: writeFailureMessage(failure, say(texts.place)), defaultText: say(texts.failed) });
      // A failure such as a lost answer may hide a save that worked; reloading then shows the
      // contact if it was added.
      if (mayHaveActed(failure)) fetchProfiles();
    }
  };

  if (hasTooMany) {
    return (
      <ZelleAlertScreen
        Icon={TriangleAlert}
        title={say(texts.maxUserProfileDestinationError)}
        submitTitle={say(texts.settingsLinkLabel)}
        submitUrl={profilePath}
      />
    );
  }
  return (
    <FormContainer initialValues={{ token: '' }} validationSchema={createSchema} onSubmit={add}>
      {({ isSubmitting, values }) => (
        <ZelleStepForm>
          <ZelleStepContainer
            className="zelle-add-token"
            onBack={() => history.push(ZellePaths.EnrollTokens, flagsOf(state))}
            submitsForm
            submitTitle={say(texts.submitBtn)}
            submitAllowed={!isSubmitting && values.token !== ''}
          >
            <Heading size="h2">{say(texts.header)}</Heading>
            <TextField name="token" label={say(texts.label)} autoFocus autoComplete="off" />
          </ZelleStepContainer>
          {codeModal}
        </ZelleStepForm>
      )}
    </FormContainer>
  );
}
