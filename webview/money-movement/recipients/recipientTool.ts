import type { Recipient } from '@/api/money-movement';

/** What the parts of a recipient's page get, and its tools. */
export interface RecipientToolProps {
  recipient: Recipient;
  /** Tells that the recipient has changed: its page reads it again, and so does whatever names it. */
  getRecipient(): void;
}

export interface RecipientDrawerProps extends RecipientToolProps {
  /** Closes the drawer. */
  onBack(): void;
}
