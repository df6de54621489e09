/*
 * Lets the customer choose a tag in two presses of the same button. The first asks the bank
 * whether the tag is free, and the second, with the tag unchanged, takes it on to the account
 * step. The last answer is kept together with its tag, and by comparing it with the field the form
 * decides which button text, status line and action apply. Suggestions come from a request made
 * without a name and are replaced by those of the latest check.
 */
import { useState } from 'react';
import type { ZelleTagAvailability } from '@/api/zelle';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import type { FormState } from '@/ui-kit/forms/formState';
import { TextField } from '@/ui-kit/forms/TextField';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { schema } from '@/ui-kit/validation';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZelleStepForm } from '../frame/ZelleStepForm';
import { isZelleTag } from '../model/tokens';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { useZelleConfig } from '../state/zelleConfig';
import { tagTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';
import { useEnrolStep } from './flow';

/**
 * Allows 6 to 40 characters that also pass isZelleTag. It is a function so that the texts are
 * looked up when the schema is built, not when the module loads.
 */
const createSchema = () =>
  schema.object({
    zelleTag: schema
      .string()
      .required(say(texts.required))
      .min(6, say(texts.short))
      .max(40, say(texts.long))
      .test('tag', say(texts.pattern), (tag) => isZelleTag(tag ?? '')),
  });

interface TagForm {
  zelleTag: string;
}

/** What the bank last said, and about which tag. Any other tag has to be asked about anew. */
interface Checked {
  /**
   * After a refusal this holds the form's initial value instead of the refused tag, because the
   * field has been reset by then and the message must still match it.
   */
  tag: string;
  answer: ZelleTagAvailability;
}

/** A name of the customer's own choice, which nobody else may have. */
export default function ZelleCreateTag() {
  const { state, history, change } = useEnrolStep();
  const { currentUser } = useZelleConfig();
  const [checked, setChecked] = useState<Checked>();
  // Both names are undefined as long as the current user is not known; the request is made all the
  // same.
  const ask = async (requestedName: string) => {
    const { firstName, lastName } = currentUser ?? {};
    return (await zelleApi.getZelleAvailableProfiles({ firstName, lastName, requestedName })).data;
  };
  const [first] = useAsync(() => ask(''));
  // An answer with an empty list also replaces the first suggestions, since only a missing list
  // falls through to them.
  const suggestions = checked?.answer.profiles ?? first?.profiles ?? [];

  // Takes the tag on as recipientExternalId, while the contact in state.destination stays the
  // token. The two fields about an earlier enrolment are overwritten so that nothing left from
  // another contact travels along.
  const goOn = (recipientExternalId: string) => {
    const chosen = { existingEnrollment: false, oldFiName: undefined, recipientExternalId };
    // Coming from the settings, the stored enrolment is left untouched, and the choice travels in
    // the route state alone.
    if (!state.isAddZelleTagFromSettings) change({ token: state.destination, ...chosen });
    history.push(ZellePaths.EnrollAccounts, { ...state, ...chosen });
  };

  const submit = async ({ zelleTag }: TagForm, { resetForm }: Pick<FormState<TagForm>, 'resetForm'>) => {
    // Needs an answer for exactly this tag. If "anna-b" was found free and the field now says
    // "anna-c", the tags differ and the bank is asked again.
    if (checked?.tag === zelleTag && checked.answer.requestedNameAvailable) return goOn(zelleTag);
    try {
      const answer = await ask(zelleTag);
      // The reset empties the field for another try; a free tag stays, ready for the second press.
      if (!answer.requestedNameAvailable) resetForm();
      setChecked({ tag: answer.requestedNameAvailable ? zelleTag : '', answer });
    } catch (failure) {
      // The previous answer is kept when the request fails, so pressing again simply repeats the
      // question.
      notifyError({ message: failure, defaultText: say(texts.failed) });
    }
  };

  return (
    <FormContainer initialValues={{ zelleTag: '' }} validationSchema={createSchema} onSubmit={submit}>
      {({ values, isSubmitting, setFieldValue }) => {
        // False before the first answer and as soon as the field is edited, which takes the status
        // line away and turns the button back to checking.
        const isCurrent = checked?.tag === values.zelleTag;
        const isFree = isCurrent && checked.answer.requestedNameAvailable;
        return (
          <ZelleStepForm>
            <ZelleStepContainer
              className="zelle-create-tag"
              submitsForm
              submitTitle={say(isFree ? texts.submit : texts.check)}
              submitAllowed={!isSubmitting && values.zelleTag !== ''}
            >
              <Heading size="h2">{say(texts.heading)}</Heading>
              <Text tag="p">{say(texts.prompt)}</Text>
              <TextField name="zelleTag" label={say(texts.label)} autoFocus autoComplete="off" />
              <div role="status">
                {isCurrent && <Text tag="p">{isFree ? say(texts.available, { tag: values.zelleTag }) : say(texts.unavailable)}</Text>}
              </div>
              {suggestions.length > 0 && (
                <div data-field="">
                  <Text tag="h3">{say(texts.suggestions)}</Text>
                  {suggestions.map(({ token }) => (
                    <TextButton key={token} onClick={() => void setFieldValue('zelleTag', token)}>
                      {token}
                    </TextButton>
                  ))}
                </div>
              )}
            </ZelleStepContainer>
          </ZelleStepForm>
        );
      }}
    </FormContainer>
  );
}
