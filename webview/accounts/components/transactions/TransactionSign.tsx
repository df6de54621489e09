import { ArrowLeftRight } from 'lucide-react';
import { transactionDetailTexts } from '../../transactionTexts';

/** The merchant's logo; transfers, checks and cash have a sign that all share. */
export const TransactionSign = ({ logo }: { logo?: string }) =>
  logo ? (
    <img className="merchant-logo" src={logo} alt={transactionDetailTexts.merchantLogoAltText} />
  ) : (
    <span className="merchant-logo none" aria-hidden>
      <ArrowLeftRight size="50%" />
    </span>
  );
