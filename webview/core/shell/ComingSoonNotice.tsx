/*
 * Draws a centred heading saying that the area is not available yet, with a button below that
 * leads to the accounts overview, so nobody is stuck here.
 */
import { translate } from '@/core/l10n';
import { LinkButton } from '@/ui-kit/buttons/LinkButton';
import { Text } from '@/ui-kit/text/Text';

/** Stands in for an area that is not built yet. */
export default function ComingSoonNotice() {
  return (
    <div className="coming-soon text-center p-5">
      <Text tag="h1" size="lg" mb={6}>
        {translate('common.not-available-yet')}
      </Text>
      <LinkButton to="/accounts/overview" outlined color="callToAction">
        {translate('common.not-available-yet.btn.accounts')}
      </LinkButton>
    </div>
  );
}
