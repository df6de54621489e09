import { headerTexts, translate } from '@/core/l10n';
import { handleLogout } from '@/core/rest';
import { Button } from '@/ui-kit/buttons/Button';
import { Text } from '@/ui-kit/text/Text';

/** For a customer whom the bank lets in without a profile to show. */
export function NoProfileNotice() {
  return (
    <div className="text-center p-5" role="alert">
      <Text tag="h1" size="h1">
        {translate('session.no-profile.title')}
      </Text>
      <Text tag="p" my={4}>
        {translate('session.no-profile.text')}
      </Text>
      <Button color="callToAction" onClick={() => handleLogout('no-profile')}>
        {headerTexts.logout()}
      </Button>
    </div>
  );
}
