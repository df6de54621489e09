import type { ZelleEnrollmentActivity } from '@/api/zelle';
import { formatCurrencyIntl } from '@/ui-kit/format';
import { Text } from '@/ui-kit/text/Text';
import { enrolSuccessTexts as texts } from '../texts/enrolmentTexts';
import { say } from '../texts/zelleText';

/** What was waiting for the customer to join. */
export function ZellePendingActivityItems({ accountName, activity }: { accountName: string; activity: ZelleEnrollmentActivity[] }) {
  const named = activity.filter(({ participant }) => participant);
  if (!named.length) return <Text tag="p">{say(texts.nothing)}</Text>;
  return (
    <section>
      <Text tag="h3">{say(texts.pending, { account: accountName })}</Text>
      <ul>
        {named.map(({ id, participant, amount }) => (
          <li key={id}>
            {participant!.fullName} {formatCurrencyIntl(amount)}
          </li>
        ))}
      </ul>
    </section>
  );
}
