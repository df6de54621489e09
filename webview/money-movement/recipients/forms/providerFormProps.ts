import type { MethodProps, RecipientDraft, RecipientGroup } from '@/api/money-movement';
import type { ChangeRecipientForm } from '../routingNumberRules';

/** What every provider form gets from `RecipientForm`. */
export interface ProviderFormProps {
  /** With an id when it is edited; a new one has a type, and a provider with a transfer method. */
  recipient: RecipientDraft;
  /** Saves the recipient; the form is busy until the promise settles. */
  onSubmit: (recipient: RecipientDraft) => Promise<unknown>;
  mmProviderProps?: MethodProps;
  /** What was typed before a routing number called for another transfer method. */
  formValues?: Record<string, any>;
  /** Shows the groups to choose from in place of the form, which takes the chosen one. */
  chooseGroup: (current: RecipientGroup | undefined, take: (chosen: RecipientGroup | undefined) => void) => void;
  changeRecipientForm: ChangeRecipientForm;
}
