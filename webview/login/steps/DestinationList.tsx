import { translate } from '@/core/l10n';
import { useFormState } from '@/ui-kit/forms/formState';
import type { RadioItem } from '@/ui-kit/forms/RadioGroup';
import { RadioGroupField } from '@/ui-kit/forms/RadioGroupField';
import { DestinationInput } from './DestinationInput';
import type { DestinationKind } from './destinationTexts';

interface DestinationListProps {
  options: readonly RadioItem[];
  kind: DestinationKind;
}

const isNew = (id: string) => id !== '' && Number(id) < 1;

/** The destinations the bank knows, and a field for one it doesn't. */
export function DestinationList({ options, kind }: DestinationListProps) {
  const { values, setFieldTouched, setFieldValue } = useFormState<{ destinationId: string }>();

  const choose = (id: string) => {
    if (isNew(id)) return;
    void setFieldTouched('destinationValue', false, false);
    void setFieldValue('destinationValue', '');
  };

  return (
    <>
      <RadioGroupField
        name="destinationId"
        label={translate('credentials.mfa-factor.select-destination-label')}
        showLabel={false}
        items={options}
        onChange={choose}
      />
      {isNew(values.destinationId) && <DestinationInput kind={kind} />}
    </>
  );
}
