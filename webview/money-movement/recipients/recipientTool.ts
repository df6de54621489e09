import type { Recipient } from '@/api/money-movement';

/** What a tool of a recipient's page gets. */
export interface RecipientToolProps {
  recipient: Recipient;
  /** Reads the recipient again. */
  getRecipient(): void;
}

export interface RecipientDrawerProps extends RecipientToolProps {
  /** Closes the drawer. */
  onBack(): void;
}
