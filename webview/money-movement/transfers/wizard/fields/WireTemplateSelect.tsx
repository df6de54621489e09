/*
 * Offers the loaded wire templates in a select that is bound to the form field `wireTemplateId`.
 */
import { SelectField } from '@/ui-kit/forms/SelectField';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { wireL10n } from '../../../texts/transferWizardTexts';
import { useTransferDetails } from './TransferDetailsContext';

/** Fills the form from a wire that is sent again and again. */
export function WireTemplateSelect() {
  const { values, known } = useTransferDetails();
  // A saved transfer isn't filled from a template. Without templates, or before they have arrived,
  // the whole section stays away, its divider included.
  if (values.id || !known.wireTemplates?.length) return null;
  return (
    <section className="wire-template-select">
      <SelectField
        name="wireTemplateId"
        label={wireL10n.templateLabel}
        placeholder={wireL10n.templatePlaceholder}
        options={known.wireTemplates}
        fieldValue="id"
        optionLabel={({ name = '' }) => name}
        allowClear
        helperText={<Text size="sm">{wireL10n.templateDescription}</Text>}
      />
      <Divider my={4} />
    </section>
  );
}
