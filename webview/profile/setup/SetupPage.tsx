/*
 * Leads the customer through the open steps after sign-in, showing the first one in the store's
 * list. The form of that step calls done, which dispatches completePostAuthStep; the page then
 * draws whatever step the store lists first, and with none left it redirects to the page wanted
 * before or to HOME.
 */
import { Fragment, Suspense, useState, type ComponentType } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/core/l10n';
import { Redirect, useLocation } from '@/core/router';
import { completePostAuthStep, getPostAuthSteps, PostAuthStep } from '@/core/session';
import { HOME } from '@/core/shell/home';
import { useDocumentTitle } from '@/core/shell/useDocumentTitle';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Container } from '@/ui-kit/layout/Container';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { SecurityQuestions } from '../security/SecurityQuestions';
import { EmailStep } from './EmailStep';
import { OutOfBandStep } from './OutOfBandStep';
import { PaperlessStep } from './PaperlessStep';
import { TermsStep } from './TermsStep';

/**
 * The Record type demands a form for each step, so a new PostAuthStep without one does not
 * compile. A form gets done and nothing else; SecurityQuestions therefore reads its lists itself.
 */
const forms: Record<PostAuthStep, ComponentType<{ done: () => void }>> = {
  PRIMARY_EMAIL_VERIFICATION: EmailStep,
  SECURITY_QUESTIONS: SecurityQuestions,
  TOS: TermsStep,
  OUT_OF_BAND: OutOfBandStep,
  GO_PAPERLESS: PaperlessStep,
};

const column = styleClass({ width: '100%', maxWidth: '40rem', margin: '0 auto', overflowWrap: 'anywhere' });

/** What a customer still owes the bank after signing in, one thing after the other. */
export default function SetupPage() {
  const dispatch = useDispatch();
  const { state } = useLocation<{ wantedPage?: string } | undefined>();
  const steps = useSelector(getPostAuthSteps);
  // Fixed at the first render, as the list gets shorter: with 3 steps at first and 2 left, the
  // progress is 3 - 2 + 1 = 2 of 3. Should the list grow beyond count, Math.max keeps the number
  // at 1 or more.
  const [count] = useState(steps.length);
  useDocumentTitle('setup.title');

  const [step] = steps;
  // Stands after the hooks, which have to run in the same order in every render.
  if (!step) return <Redirect to={state?.wantedPage ?? HOME} />;
  const Form = forms[step];
  // The field of the code takes the focus itself.
  const hasOwnFocus = step === PostAuthStep.PRIMARY_EMAIL_VERIFICATION;
  // Both kinds take the key, so a new step is mounted anew and keeps no state of the last one.
  const Frame = hasOwnFocus ? Fragment : AutoFocusElement;
  // For TOS this leads to setup.tos.title and setup.tos.text.
  const text = `setup.${step.toLowerCase()}`;
  return (
    <Container className="setup-page py-4">
      <div className={column}>
        <Text tag="p" mb={1}>
          {translate('setup.title')} · {translate('setup.progress', { step: Math.max(1, count - steps.length + 1), count })}
        </Text>
        <Frame key={step}>
          <Heading tag="h1" size="h2" mb={2}>
            {translate(`${text}.title`)}
          </Heading>
          {!hasOwnFocus && (
            <Text tag="p" mb={4}>
              {translate(`${text}.text`)}
            </Text>
          )}
          <Suspense fallback={<ListPlaceholder />}>
            <Form done={() => dispatch(completePostAuthStep(step))} />
          </Suspense>
        </Frame>
      </div>
    </Container>
  );
}
