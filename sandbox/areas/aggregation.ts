import { defineArea, type Handler } from '../area';
import { nextRecipientId, recipientStore, type BankRecipient } from '../data/recipients';

/** The messages with which the widget tells that an institution is connected. */
const connectWidget: Handler = ({ outside, params }) => {
  const connected = { type: 'mx/connect/memberConnected', metadata: { member_guid: 'MBR-1', user_guid: 'USR-1' } };
  const failed = { type: 'mx/connect/memberError', metadata: { member: { guid: 'MBR-1', connection_status: 8 } } };
  const messages = [connected, failed].map((message) => `&message=${encodeURIComponent(JSON.stringify(message))}`);
  return { url: `${outside}/messages?wait&mode=${encodeURIComponent(params.mode ?? '')}${messages.join('')}` };
};

/** The accounts found at the connected institution need no deposits to prove them. */
const createRecipients: Handler = ({ world }) => {
  const store = recipientStore(world);
  const id = nextRecipientId(store);
  const recipient: BankRecipient = {
    id: `EXTERNAL:${id}`,
    type: 'ACCOUNT',
    name: 'Cove Credit Union Checking',
    providers: [
      {
        id: id + 1000,
        transferMethod: 'ACH',
        status: 'ACTIVE',
        accountNumber: `77${id}4410`,
        accountType: 'CHECKING',
        routingNumber: '123456780',
        fiName: 'Cove Credit Union',
      },
    ],
  };
  store.recipients.push(recipient);
  return [{ ...recipient, providers: recipient.providers.map((provider) => ({ ...provider, accountNumber: '*****4410' })) }];
};

export default defineArea({
  routes: {
    'GET /v4/aggregation/mx/:mode': connectWidget,
    'POST /v4/aggregation/mx/ach/recipients/:memberId': createRecipients,
  },
});
