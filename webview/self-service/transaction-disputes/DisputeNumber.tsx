import { styleClass } from '@/ui-kit/style';
import { Heading } from '@/ui-kit/text/Heading';
import { disputeTexts } from './disputeTexts';

const inOnePiece = styleClass({ whiteSpace: 'nowrap' });

/** What the bank asks for when the customer calls about a dispute. */
export const DisputeNumber = ({ children }: { children?: string }) => (
  <Heading tag="h3" size="h3" className="dispute-confirmation-number">
    {disputeTexts.result.confirmNum} <strong className={inOnePiece}>{children}</strong>
  </Heading>
);
