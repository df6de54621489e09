import { Checkbox } from '@/ui-kit/forms/Checkbox';
import { FieldError } from '@/ui-kit/forms/FieldError';
import { Text } from '@/ui-kit/text/Text';
import { legalL10n } from './legalL10n';

export interface DisclosureAcceptanceProps {
  /** The texts are opened by a button, and must have been before they can be accepted. */
  isLinkDisclosure?: boolean;
  setAllowConfirm?: (allowed: boolean) => void;
  /** Gets whether the box is ticked, for screens that send the acceptance later. */
  setShouldAccept?: (shouldAccept: boolean) => void;
  /** False where the customer may acknowledge a text without having to. */
  isAcceptanceRequired?: boolean;
  checkboxLabel?: string;
  hasRead: boolean;
  setHasRead: (hasRead: boolean) => void;
  /** The customer has tried to confirm. */
  hasSubmitted?: boolean;
  hasOpenedDisclosure?: boolean;
}

export function DisclosureAcceptance({
  isLinkDisclosure = false,
  setAllowConfirm,
  setShouldAccept,
  isAcceptanceRequired = true,
  checkboxLabel = legalL10n.acceptDisclosureLabel,
  hasRead,
  setHasRead,
  hasSubmitted = false,
  hasOpenedDisclosure = false,
}: DisclosureAcceptanceProps) {
  const isUnopened = isLinkDisclosure && !hasOpenedDisclosure;
  const missing = isUnopened ? legalL10n.openDisclosureWarning : legalL10n.acceptDisclosureWarning;
  const warning = hasSubmitted && isAcceptanceRequired && (isUnopened || !hasRead) ? missing : undefined;
  return (
    <div className="disclosure-acceptance mt-3">
      {isUnopened && (
        <Text tag="p" weight="bold" className="open-disclosure-message mb-2">
          {legalL10n.openDisclosureMessage}
        </Text>
      )}
      <Checkbox
        // Given this way, the label holds to its own box when a screen has two blocks.
        inputProps={{ id: 'acceptance-checkbox', 'aria-invalid': Boolean(warning) }}
        className="acceptance-checkbox"
        label={checkboxLabel}
        checked={hasRead}
        disabled={isUnopened}
        valid={!warning}
        onChange={(_event, isTicked) => {
          setAllowConfirm?.(!isAcceptanceRequired || (isTicked && !isUnopened));
          setShouldAccept?.(isTicked);
          setHasRead(isTicked);
        }}
      />
      <div role="alert">
        {warning && <FieldError className="acceptance-checkbox-message">{warning}</FieldError>}
      </div>
    </div>
  );
}
