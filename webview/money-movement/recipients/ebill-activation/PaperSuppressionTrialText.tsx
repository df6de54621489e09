/*
 * Shows until when a recipient's trial period runs, with links to a sample bill and to the terms
 * for stopping paper. The three parts are independent: one that is missing from the account
 * details is left out.
 */
import type { Recipient } from '@/api/money-movement';
import { ExternalLink } from '@/ui-kit/buttons/ExternalLink';
import { formatDisplayDate } from '@/ui-kit/format';
import { cx } from '@/ui-kit/style';
import { ebillToolsL10n as texts } from '../../texts/ebillTexts';

interface PaperSuppressionTrialTextProps {
  recipient: Recipient;
  className?: string;
}

/** Until when bills come on paper as well, and what comes then. */
export function PaperSuppressionTrialText({ recipient, className }: PaperSuppressionTrialTextProps) {
  // Without account details the three are undefined, and only the empty wrapper is drawn.
  const { trialPeriodEnd, sampleBillUrl, paperSuppressionTermsUrl } = recipient.provider.ebillAccountDetails ?? {};
  // The text also serves as the React key, so the two texts have to differ.
  const links = [
    { text: texts.sampleBill, address: sampleBillUrl },
    { text: texts.paperTerms, address: paperSuppressionTermsUrl },
  ];
  return (
    <div className={cx('paper-suppression-trial', className)}>
      {trialPeriodEnd && <p className="mb-1">{texts.trial(formatDisplayDate(trialPeriodEnd))}</p>}
      {links.map(
        ({ text, address }) =>
          address && (
            <div key={text}>
              <ExternalLink to={address} target="_blank">
                {text}
              </ExternalLink>
            </div>
          ),
      )}
    </div>
  );
}
