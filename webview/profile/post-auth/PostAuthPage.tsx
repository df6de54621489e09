/*
 * Leads the customer through the outstanding steps, taking the first from the store and rendering
 * the form that belongs to it. A form calls done, which dispatches the completion of that step;
 * the store's list then decides what comes next. When the list is empty, the page redirects to the
 * page wanted before, or to the home page.
 */
import { Fragment, Suspense, useState, type ComponentType } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/core/l10n';
import { HOME } from '@/core/navigation/home';
import { Redirect, useLocation } from '@/core/router';
import { completePostAuthStep, getPostAuthSteps, PostAuthStep } from '@/core/session';
import { AutoFocusElement } from '@/ui-kit/layout/AutoFocusElement';
import { Container } from '@/ui-kit/layout/Container';
import { useDocumentTitle } from '@/ui-kit/pages/useDocumentTitle';
import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { Text } from '@/ui-kit/text/Text';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { SecurityQuestions } from '../security/SecurityQuestions';
import { EmailStep } from './EmailStep';
import { OutOfBandStep } from './OutOfBandStep';
import { PaperlessStep } from './PaperlessStep';
import { TermsStep } from './TermsStep';

interface StepForm {
  titleKey: string;
  textKey?: string;
  /**
   * Each form gets nothing but done and has to call it only when its step is really settled.
   */
  Form: ComponentType<{ done: () => void }>;
}

/**
 * The Record type makes the compiler demand an entry for each step, so a new one can't be left
 * without a form.
 */
const forms: Record<PostAuthStep, StepForm> = {
  PRIMARY_EMAIL_VERIFICATION: { titleKey: 'post-auth.primary_email_verification.title', Form: EmailStep },
  SECURITY_QUESTIONS: {
    titleKey: 'post-auth.security_questions.title',
    textKey: 'post-auth.security_questions.text',
    Form: SecurityQuestions,
  },
  TOS: { titleKey: 'post-auth.tos.title', textKey: 'post-auth.tos.text', Form: TermsStep },
  OUT_OF_BAND: { titleKey: 'post-auth.out_of_band.title', textKey: 'post-auth.out_of_band.text', Form: OutOfBandStep },
  GO_PAPERLESS: { titleKey: 'post-auth.go_paperless.title', textKey: 'post-auth.go_paperless.text', Form: PaperlessStep },
};

const column = styleClass({ width: '100%', maxWidth: '40rem', margin: '0 auto', overflowWrap: 'anywhere' });

/** What a customer still owes the bank after signing in, one thing after the other. */
export default function PostAuthPage() {
  const dispatch = useDispatch();
  const { state } = useLocation<{ wantedPage?: string } | undefined>();
  const steps = useSelector(getPostAuthSteps);
  // The number of steps on arrival is kept, because the list shrinks as steps are completed. With
  // 3 at the start and 2 left, the progress shows 3 - 2 + 1 = step 2 of 3. Should the list grow to
  // 4, the result 0 is raised to 1.
  const [count] = useState(steps.length);
  useDocumentTitle('post-auth.title');

  const [step] = steps;
  // This also covers a visit with nothing outstanding. It must come before the lookup below, which
  // needs a step.
  if (!step) return <Redirect to={state?.wantedPage ?? HOME} />;
  const { titleKey, textKey, Form } = forms[step];
  // The field of the code takes the focus itself.
  const hasOwnFocus = step === PostAuthStep.PRIMARY_EMAIL_VERIFICATION;
  // The frame is keyed by the step, so it is mounted anew for each one and the focus moves to the
  // new content. A Fragment leaves the focus alone.
  const Frame = hasOwnFocus ? Fragment : AutoFocusElement;
  return (
    <Container className="post-auth-page py-4">
      <div className={column}>
        <Text tag="p" mb={1}>
          {translate('post-auth.title')} · {translate('post-auth.progress', { step: Math.max(1, count - steps.length + 1), count })}
        </Text>
        <Frame key={step}>
          <Heading tag="h1" size="h2" mb={2}>
            {translate(titleKey)}
          </Heading>
          {textKey && (
            <Text tag="p" mb={4}>
              {translate(textKey)}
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
