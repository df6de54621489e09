import type { EndpointType, TransferMethod } from '@/api/money-movement-values';
import { SplitType } from '@/api/money-movement-values';
import { Button } from '@/ui-kit/buttons/Button';
import { useFormState } from '@/ui-kit/forms/formState';
import { Divider } from '@/ui-kit/layout/Divider';
import { Text } from '@/ui-kit/text/Text';
import { addRecipientL10n } from '../../texts/recipientFormTexts';
import { AchAccountFields } from './AchAccountFields';
import { FieldCell, FieldGrid } from './FieldGrid';
import { FundingAccountField } from './PreferredAccountField';
import { SplitFields } from './SplitFields';

const emptied = {
  splitAmount: '',
  splitPercent: '',
  secondaryRoutingNumber: '',
  secondaryAccountType: '',
  secondaryAccountNumber: '',
  secondaryFiName: '',
  secondaryFiAddress: undefined,
  splitType: SplitType.Amount,
};

interface SecondaryAccountSectionProps {
  title?: string;
  /** Sets the section apart from the form around it. */
  nested?: boolean;
  /** Gives a button that empties the section; its place in the form is then taken away. */
  onRemove?: () => void;
  /** The account itself stays; only its share may change. */
  disableChangingAccount?: boolean;
  /** With both, and without a preferred account, the customer is asked from where to pay. */
  transferMethod?: TransferMethod;
  destinationType?: EndpointType;
  preferredAccountId?: number | string;
}

/** A second account of a payee, and its share of each payment. */
export function SecondaryAccountSection({
  title,
  nested = false,
  onRemove,
  disableChangingAccount = false,
  transferMethod,
  destinationType,
  preferredAccountId,
}: SecondaryAccountSectionProps) {
  const { setFieldValue, setFieldTouched } = useFormState();
  const remove = () => {
    for (const [name, value] of Object.entries(emptied)) {
      void setFieldTouched(name, false, false);
      void setFieldValue(name, value);
    }
    onRemove?.();
  };
  return (
    <div className="secondary-account-section">
      {nested && <Divider my={4} />}
      {title && (
        <Text tag="h3" size="lg" weight="bold" mb={3}>
          {title}
        </Text>
      )}
      <FieldGrid>
        <AchAccountFields secondary disabled={disableChangingAccount} />
        {transferMethod && destinationType && !preferredAccountId && (
          <FieldCell weight={2}>
            <FundingAccountField {...{ transferMethod, destinationType }} />
          </FieldCell>
        )}
        <SplitFields />
      </FieldGrid>
      {onRemove && (
        <div className="text-right" data-field="">
          <Button outlined onClick={remove}>
            {addRecipientL10n.removeSecondaryAccountBtn}
          </Button>
        </div>
      )}
      {nested && <Divider my={4} />}
    </div>
  );
}
