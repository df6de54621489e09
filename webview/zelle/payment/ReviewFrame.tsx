import { TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { styleClass } from '@/ui-kit/style';
import { ZelleAlertScreen } from '../frame/ZelleAlertScreen';
import { ZellePaths } from '../paths';
import { outcomeTexts } from '../texts/paymentTexts';
import { say } from '../texts/zelleText';

interface ReviewFrameProps {
  isOnItsWay: boolean;
  hasNoAnswer: boolean;
  goBack: () => void;
  /** What may be asked before it goes out. */
  question: ReactNode;
  codeModal: ReactNode;
  children: ReactNode;
}

/** The review stands where the steps before it stood, and reaches as far down. */
const look = styleClass({ '&:not([hidden])': { display: 'contents' } });

/** Around a review: of what is on its way nothing can be changed, and “Cancel” would promise what it can't keep. */
export function ReviewFrame({ isOnItsWay, hasNoAnswer, goBack, question, codeModal, children }: ReviewFrameProps) {
  return (
    <>
      {/* Under the message the review stays as it is, with all that was typed. */}
      <fieldset className={look} disabled={isOnItsWay} hidden={hasNoAnswer}>
        {children}
      </fieldset>
      {hasNoAnswer && (
        <ZelleAlertScreen
          Icon={TriangleAlert}
          title={say(outcomeTexts.unansweredTitle)}
          subtitle={say(outcomeTexts.unanswered)}
          submitTitle={say(outcomeTexts.activity)}
          submitUrl={ZellePaths.Activity}
          cancelTitle={say(outcomeTexts.back)}
          onCancel={goBack}
        />
      )}
      {question}
      {codeModal}
    </>
  );
}
