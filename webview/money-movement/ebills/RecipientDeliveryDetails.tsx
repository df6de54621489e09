/*
 * Shows the schedule types, joined by ' | ', above the facts on speed and method, and leaves out
 * the first line when there are no types.
 */
import type { DeliveryMethod, ScheduleType } from '@/api/money-movement-values';
import { Fact, Facts } from '@/ui-kit/lists/Facts';
import { recipientTabsL10n as texts } from '../texts/ebillTexts';
import { scheduleTypeName } from '../texts/recipientNames';

/** How money reaches a payee. */
export interface DeliveryDetails {
  scheduleTypes: ScheduleType[];
  /** In business days. */
  leadDays?: number;
  method: DeliveryMethod;
}

/**
 * A leadDays of 0 is treated like a missing one: the speed fact receives undefined, and no text is
 * built for it.
 */
export function RecipientDeliveryDetails({ scheduleTypes, leadDays, method }: DeliveryDetails) {
  return (
    <>
      {scheduleTypes.length > 0 && <p className="mb-3">{scheduleTypes.map(scheduleTypeName).join(' | ')}</p>}
      <Facts lines>
        <Fact label={texts.delivery.speed}>{leadDays ? texts.speed(leadDays) : undefined}</Fact>
        <Fact label={texts.delivery.method}>{texts.method(method)}</Fact>
      </Facts>
    </>
  );
}
