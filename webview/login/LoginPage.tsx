import { translate } from '@/core/l10n';
import { HeaderLogo } from '@/core/shell/header/HeaderLogo';
import { Text } from '@/ui-kit/text/Text';

export default function LoginPage() {
  return (
    <div className="login-page p-5">
      <HeaderLogo />
      <Text tag="p" my={6}>
        {translate('common.not-available-yet')}
      </Text>
    </div>
  );
}
