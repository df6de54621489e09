/*
 * Shows the terms and records that they were accepted, while the pending activity is fetched in
 * the background for later steps. The button waits for both requests, but only a failure of the
 * terms blocks it.
 */
import { DisclosureService, DisclosureView, fetchDisclosure } from '@/consent/public';
import { useAsync } from '@/ui-kit/hooks/useAsync';
import { notifyError } from '@/ui-kit/notifications';
import { ListPlaceholder } from '@/ui-kit/widgets/ListPlaceholder';
import { LoadFailure } from '@/ui-kit/widgets/LoadFailure';
import { ZelleStepContainer } from '../frame/ZelleStepContainer';
import { ZellePaths } from '../paths';
import { zelleApi } from '../services/zelleApi';
import { termsTexts as texts } from '../texts/enrolmentTexts';
import { loadingTexts, say } from '../texts/zelleText';
import { routeAfterTerms, useEnrolStep } from './flow';

const service = DisclosureService.ZelleTermsAndConditions;

/** The terms can be accepted once they stand there to be read. */
export default function ZelleEnrollTerms() {
  const [terms, termsState, reloadTerms] = useAsync(() => fetchDisclosure(service));
  const { history, change } = useEnrolStep();
  // Stored in the enrolment, where the contact step looks up which contacts have something
  // pending. A failure is only notified: the customer can go on, and the contacts then carry no
  // such note.
  const [, { isLoading }] = useAsync(
    async () => (await zelleApi.getPendingZelleActivity()).data,
    { onError: (error) => notifyError({ message: error, defaultText: say(loadingTexts.activity) }) },
    (pendingActivity) => change({ pendingActivity }),
  );
  const accept = () => {
    // Comes before the routing because the guards of the following steps ask for termsAccepted and
    // would send the customer back to the start.
    change({ termsAccepted: true });
    routeAfterTerms(history);
  };
  return (
    <ZelleStepContainer
      className="zelle-enroll-terms"
      title={texts.title}
      backUrl={ZellePaths.Enroll}
      submitTitle={say(texts.next)}
      submitAllowed={Boolean(terms) && !termsState.error && !isLoading}
      onSubmit={accept}
    >
      {termsState.error ? (
        <LoadFailure text={say(texts.failed)} onRetry={reloadTerms} />
      ) : terms ? (
        <DisclosureView service={service} fetchedDisclosure={terms} />
      ) : (
        <ListPlaceholder />
      )}
    </ZelleStepContainer>
  );
}
