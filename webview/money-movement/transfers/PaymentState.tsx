import { Text } from '@/ui-kit/text/Text';

/** E-bills, payments and batches have their own states, of which these went wrong. */
const wentWrong = /FAILED|INCOMPLETE|ERROR|REJECTED/;

/** Stands below the amount in lists of payments: what became of it. A failure stands out. */
export const PaymentState = ({ status = '', text }: { status?: string; text: string }) => (
  <Text size="inherit" color={wentWrong.test(status) ? 'error.main' : 'inherit'} weight={wentWrong.test(status) ? 'bold' : 'regular'}>
    {text}
  </Text>
);
