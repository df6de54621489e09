/*
 * A wizard step that asks for the reason of a dispute and a text about it, or sends the customer
 * to the phone if the payment was not theirs. While the form is open, `DraftKeeper` copies each
 * change into the wizard's data, and the form starts from that draft when the customer returns. On
 * submit the chosen reason and its text are taken out of the draft, which goes along whole.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import type { WizardStepProps } from '@/ui-kit/flows/wizardStep';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { useFormState } from '@/ui-kit/forms/formState';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { TextAreaField } from '@/ui-kit/forms/TextAreaField';
import { useTypedGuard } from '@/ui-kit/forms/useNavGuard';
import { Card } from '@/ui-kit/layout/Card';
import { schema } from '@/ui-kit/validation';
import { DisputeHeader } from './DisputeHeader';
import { DisputeNotice } from './DisputeNotice';
import { getDisputeReasons, getReasonText } from './disputeReasons';
import type { DisputeData, DisputeDraft } from './disputeRequests';
import { disputeTexts } from './disputeTexts';

const texts = disputeTexts.reason;

/** Stands in the form: whoever goes back to an earlier question finds everything here again. */
function DraftKeeper({ onChange }: { onChange(draft: DisputeDraft): void }) {
  const { values } = useFormState<DisputeDraft>();
  // `onChange` is a new function on each render. As a dependency it would run the effect every
  // time, and as `keep` changes the wizard's data, that could go round without end. The effect
  // event calls the latest one while only `values` sets it off.
  const keep = useEffectEvent(onChange);
  // Runs on mount too, so a draft exists as soon as the form has been shown.
  useEffect(() => keep(values), [values]);
  return null;
}

function DisputeReasonForm({ data, next, keep }: WizardStepProps<DisputeData>) {
  const { account, transaction, disputeType } = data;
  const reasons = getDisputeReasons(disputeType);
  // Held in state, because `data.draft` changes with each edit: the form must keep the values it
  // started with. The memos begin as real text, not as a hint in an empty field, so one left
  // unedited is submitted as it stands.
  const [initialValues] = useState(
    // Each reason has a text of its own: a look at another one loses nothing that was typed.
    () => data.draft ?? { reason: '', memos: reasons.map(({ key }) => getReasonText(key, 'placeholder')) },
  );
  useTypedGuard(true);
  // Ties a reason to its memo by position: the third reason has its text in `memos.2`. The reasons
  // must therefore keep their order for as long as a draft lives. For an unknown reason this is
  // -1, which finds no memo, and an empty text is sent.
  const placeOf = (reason: string) => reasons.findIndex(({ key }) => key === reason);
  return (
    <Card>
      <DisputeHeader title={texts.title} {...{ account, transaction }} />
      <FormContainer
        initialValues={initialValues}
        validationSchema={() => schema.object({ reason: schema.string().required(texts.required) })}
        onSubmit={(draft) =>
          next({ ...data, draft, reason: draft.reason, reasonAdditionalInfo: draft.memos[placeOf(draft.reason)] ?? '' })
        }
      >
        {({ values }) => (
          <Form className="transaction-dispute-reason-form">
            <DraftKeeper onChange={(draft) => keep({ ...data, draft })} />
            <RadioGroupField
              name="reason"
              required
              label={texts.label}
              items={reasons.map(({ key, text }, index) => ({ id: `reason_${index}`, label: text, value: key }))}
            />
            {values.reason && (
              <TextAreaField
                key={values.reason}
                name={`memos.${placeOf(values.reason)}`}
                label={<strong className="dispute-reason-memo-label">{getReasonText(values.reason, 'instructions')}</strong>}
                rows={4}
              />
            )}
            <ButtonRow>
              <SubmitButton className="dispute-reason-btn">{texts.btn}</SubmitButton>
            </ButtonRow>
          </Form>
        )}
      </FormContainer>
    </Card>
  );
}

/** Asks what went wrong. A payment that somebody else made is a matter for the phone. */
export function DisputeReasonStep(props: WizardStepProps<DisputeData>) {
  const { account, isAuthorized } = props.data;
  // An answer that is missing counts as a no. The form is a component of its own, so its guard and
  // draft exist only after a yes.
  if (isAuthorized) return <DisputeReasonForm {...props} />;
  return <DisputeNotice account={account} text={disputeTexts.notice.unauthorized} isUrgent />;
}
