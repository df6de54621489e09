import { translate } from '@/core/l10n';
import { AttributeValue } from '@/ui-kit/flows/AttributeValue';
import { VisuallyHiddenText } from '@/ui-kit/layout/VisuallyHiddenText';

/** Whose password is asked for; the hidden field tells password managers. */
export function KnownUserName({ name }: { name: string }) {
  return (
    <>
      <AttributeValue name={translate('login.username')} value={name} valueTextWeight="bold" className="mb-3" noGutters />
      <VisuallyHiddenText aria-hidden="true">
        <input type="text" autoComplete="username" value={name} readOnly tabIndex={-1} />
      </VisuallyHiddenText>
    </>
  );
}
