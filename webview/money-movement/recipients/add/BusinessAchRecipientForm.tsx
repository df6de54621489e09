import type { EndpointType } from '@/api/money-movement-values';
import { MessagePanel } from '@/ui-kit/widgets/MessagePanel';
import type { RecipientSave } from './useRecipientSave';

export const BusinessAchRecipientForm = (_props: { type?: EndpointType; save: RecipientSave['save'] }) => (
  <MessagePanel text="common.not-available-yet" />
);
