import type { MethodProps, RecipientDraft } from '@/api/money-movement';
import type { ChangeRecipientForm } from '../routingNumberRules';

type Values = Record<string, any>;

/** What every provider form gets from `RecipientForm`. */
export interface ProviderFormProps {
  /** With an id when it is edited; a new one has a type, and a provider with a transfer method. */
  recipient: RecipientDraft;
  /** Saves the recipient; the form is busy until the promise settles. */
  onSubmit: (recipient: RecipientDraft) => Promise<unknown>;
  mmProviderProps?: MethodProps;
  /** What was typed before the customer chose a group, or another transfer method. */
  formValues?: Values;
  chooseGroup: (values: Values) => void;
  changeRecipientForm: ChangeRecipientForm;
}
