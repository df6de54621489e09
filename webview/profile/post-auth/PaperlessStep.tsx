/*
 * Offers enrollment in paperless documents and swaps the button below it according to the outcome.
 * Once enrolled, the customer continues through done; until then the only button postpones the
 * step.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { DocumentsEnrollment } from '@/accounts/public';
import { translate } from '@/core/l10n';
import { PostAuthStep, postponePostAuthStep } from '@/core/session';
import { Button } from '@/ui-kit/buttons/Button';
import { OutlinedButton } from '@/ui-kit/buttons/OutlinedButton';

/** The only thing that may wait. */
export function PaperlessStep({ done }: { done: () => void }) {
  const dispatch = useDispatch();
  const [isEnrolled, setEnrolled] = useState(false);
  return (
    <>
      <DocumentsEnrollment type="go-paperless" onEnrolled={() => setEnrolled(true)} />
      <div className="mt-3">
        {isEnrolled ? (
          <Button block color="callToAction" onClick={done}>
            {translate('post-auth.continue')}
          </Button>
        ) : (
          <OutlinedButton
            block
            onClick={() => {
              // done is not called here, since that would report the step as completed. Postponing
              // goes to the store as an action of its own.
              dispatch(postponePostAuthStep(PostAuthStep.GO_PAPERLESS));
            }}
          >
            {translate('post-auth.later')}
          </OutlinedButton>
        )}
      </div>
    </>
  );
}
