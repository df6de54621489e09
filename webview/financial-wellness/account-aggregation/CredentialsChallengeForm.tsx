import { useEffect, useMemo } from 'react';
import { AggregationMarker, type AggregationChallengeKey } from '@/api/aggregation';
import { openExternalUrl } from '@/core/browser';
import { ButtonRow } from '@/ui-kit/buttons/ButtonRow';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';
import { SubmitButton } from '@/ui-kit/buttons/SubmitButton';
import { TextButton } from '@/ui-kit/buttons/TextButton';
import { Form } from '@/ui-kit/forms/Form';
import { FormContainer } from '@/ui-kit/forms/FormContainer';
import { TextField } from '@/ui-kit/forms/TextField';
import { TypedGuard } from '@/ui-kit/forms/TypedGuard';
import { Divider } from '@/ui-kit/layout/Divider';
import { notifyError } from '@/ui-kit/notifications';
import { tellIfBlocked } from '@/ui-kit/notifications/tellIfBlocked';
import { makeStyles } from '@/ui-kit/style';
import { SafeHtml } from '@/ui-kit/text/SafeHtml';
import { Text } from '@/ui-kit/text/Text';
import { aggregationL10n as texts } from './aggregationL10n';
import type { AggregationChallenge, ChallengeAnswers } from './aggregationServices';
import { createChallengeSchema, emptyAnswers, fieldName, readAnswers } from './challengeForm';
import { SectionTitle } from './SectionTitle';

export const isRefused = (marker?: string): boolean =>
  marker === AggregationMarker.AuthenticationFailed || marker === AggregationMarker.MFAFailed;

const noQuestions: AggregationChallengeKey[] = [];

interface ChallengeKeyFieldProps {
  name: string;
  question: AggregationChallengeKey;
  color?: string;
}

const ChallengeKeyField = ({ name, question, color }: ChallengeKeyFieldProps) => (
  <TextField
    name={name}
    type={question.password ? 'password' : 'text'}
    autoComplete="off"
    autoCapitalize="none"
    spellCheck={false}
    required
    color={color}
    className="challenge-item"
    label={<SafeHtml html={question.description ?? ''} />}
  />
);

const useStyles = makeStyles((theme) => ({
  items: { maxWidth: theme.pxToRem(400), margin: '0 auto' },
}));

interface CredentialsChallengeFormProps<Answer> {
  challenge: AggregationChallenge;
  saveCredentials(challenge: AggregationChallenge, answers: ChallengeAnswers): Promise<Answer>;
  onComplete(answer: Answer): void;
  onBack?(): void;
  title?: string;
  subtitle?: string;
  color?: string;
}

/** What another institution asks before it shows anything. The answers stand in this form and in the one request. */
export function CredentialsChallengeForm<Answer>(props: CredentialsChallengeFormProps<Answer>) {
  const { challenge, saveCredentials, onComplete, onBack, title, subtitle, color } = props;
  const { challengeKeys = noQuestions, institutionUrl } = challenge;
  const classes = useStyles();
  const validationSchema = useMemo(() => createChallengeSchema(challengeKeys), [challengeKeys]);

  useEffect(() => {
    if (isRefused(challenge.marker)) notifyError({ message: texts.error.auth });
  }, [challenge]);

  const submit = async (values: Record<string, string>) => {
    let answer: Answer;
    try {
      answer = await saveCredentials(challenge, readAnswers(challengeKeys, values));
    } catch (failure) {
      notifyError({ message: failure, defaultText: texts.error.general });
      return;
    }
    onComplete(answer);
  };

  return (
    <div className="login-credentials">
      <SectionTitle title={title} subtitle={subtitle} />
      <FormContainer initialValues={emptyAnswers(challengeKeys)} validationSchema={validationSchema} onSubmit={(values) => submit(values)}>
        {({ isSubmitting }) => (
          <Form className="login-credentials-form">
            <TypedGuard />
            <div className={`challenge-items ${classes.items}`}>
              {challengeKeys.map((question, position) => (
                <ChallengeKeyField key={question.keyId} name={fieldName(position)} question={question} color={color} />
              ))}
            </div>
            <Divider color={color} />
            <Text as="p" className="disclaimer my-3">
              <b>{texts.disclaimerTitle}</b> {texts.disclaimerText}
            </Text>
            <ButtonRow className="actions mt-3">
              {onBack && (
                <TextButton disabled={isSubmitting} onClick={onBack}>
                  {texts.backBtn}
                </TextButton>
              )}
              {institutionUrl && (
                <OutlinedButton
                  className="check-url-btn"
                  color={color}
                  disabled={isSubmitting}
                  onClick={() => {
                    tellIfBlocked(openExternalUrl(institutionUrl));
                  }}
                >
                  {texts.checkUrl}
                </OutlinedButton>
              )}
              <SubmitButton className="next-btn" color={color ?? 'callToAction'}>
                {texts.nextBtn}
              </SubmitButton>
            </ButtonRow>
          </Form>
        )}
      </FormContainer>
    </div>
  );
}
