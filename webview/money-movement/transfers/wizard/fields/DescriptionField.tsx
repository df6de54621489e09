/*
 * Renders a required text input bound to the form value "description", with a limit of 30
 * characters passed to the field.
 */
import { TextField } from '@/ui-kit/forms/TextField';
import { transferDetailL10n } from '../../../texts/transferDetailTexts';

/** What a company pays somebody for. */
export function DescriptionField() {
  return (
    <TextField
      name="description"
      label={transferDetailL10n.descriptionLabel}
      placeholder={transferDetailL10n.descriptionPlaceholder}
      maxLength={30}
      required
    />
  );
}
