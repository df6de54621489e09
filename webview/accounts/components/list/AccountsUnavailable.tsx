/*
 * Fills the page with a load failure; title and text come after the spread, so the caller's props
 * cannot replace them.
 */
import { LoadFailure, type LoadFailureProps } from '@/ui-kit/widgets/LoadFailure';
import { accountsListTexts } from '../../accountTexts';

export const AccountsUnavailable = (props: Pick<LoadFailureProps, 'titleTag' | 'error' | 'onRetry'>) => (
  <LoadFailure
    {...props}
    isWholePage
    className="accounts-unavailable"
    title={accountsListTexts.unavailableTitle()}
    text={accountsListTexts.unavailableText()}
  />
);
