import { buildItemAnswer } from '@/api/challenges';
import { FormHeader } from '@/ui-kit/lists/FormHeader';
import { schema } from '@/ui-kit/validation';
import { ChallengeFormActions } from '../kit/ChallengeFormActions';
import { ChallengeStepForm } from '../kit/ChallengeStepForm';
import { LoginMFAEnrollStepLayout } from '../kit/LoginMFAEnrollStepLayout';
import { RestartMFALink } from '../kit/RestartMFALink';
import { StepWithoutChoice } from '../kit/StepWithoutChoice';
import { withNavPrompt, type GuardedStepProps } from '../kit/withNavPrompt';
import { buildChallengeOptions, firstEnabledOptionValue } from './challengeOptions';
import { DestinationList } from './DestinationList';
import { destinationKindOf, type DestinationKind } from './destinationTexts';

/** The id of the entry for a destination that the bank doesn't know yet. */
const NEW_DESTINATION = '0';

const createSchema = ({ isEmail, error, inputError }: DestinationKind) =>
  schema.object({
    destinationId: schema.string().required(error),
    destinationValue: schema.string().when('destinationId', {
      is: NEW_DESTINATION,
      then: (value) => (isEmail ? value.email(inputError) : value.phone(inputError)).required(inputError),
    }),
  });

function EnrollDestination({ challenge, submit, onBeforeCancel }: GuardedStepProps) {
  const kind = destinationKindOf(challenge);
  const options = buildChallengeOptions(challenge, kind.itemType);
  return (
    <LoginMFAEnrollStepLayout currentMFAStep={challenge.type}>
      {options.length === 0 ? (
        <StepWithoutChoice title={kind.heading} onBeforeCancel={onBeforeCancel} />
      ) : (
        <ChallengeStepForm
          formName="mfa-enroll-destination-form"
          challenge={challenge}
          initialValues={{ destinationId: firstEnabledOptionValue(options), destinationValue: '' }}
          validationSchema={() => createSchema(kind)}
          beforeSubmit={({ destinationId, destinationValue }) => {
            const chosen = challenge.items.find(({ id }) => String(id) === destinationId);
            return buildItemAnswer(challenge, chosen, destinationId === NEW_DESTINATION ? destinationValue : chosen?.value);
          }}
        >
          <div className="login-form-fields">
            <FormHeader title={kind.heading} subText={kind.description} />
            <DestinationList options={options} kind={kind} />
          </div>
          <div className="fixed-sm-bottom">
            <RestartMFALink challenge={challenge} challengeSubmit={submit} />
            <ChallengeFormActions submitText={kind.next} cancelText={kind.cancel} beforeCancel={onBeforeCancel} />
          </div>
        </ChallengeStepForm>
      )}
    </LoginMFAEnrollStepLayout>
  );
}

export const MFAEnrollDestination = withNavPrompt(EnrollDestination);
