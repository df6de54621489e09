import { DeliveryPreference } from '@/api/accounts';
import { sameId } from '@/ui-kit/forms/sameId';
import { documentsL10n } from '../documentTexts';
import { isPdfCheckRequired, type DocumentType } from '../documentTypes';
import type { DeliveryRow } from '../syncAccountDocumentPreferences';

const { Electronic, Paper, Both } = DeliveryPreference;

export const deliveryOptionOrder: readonly DeliveryPreference[] = [Electronic, Paper, Both];

export function deliveryText(preference: DeliveryPreference): string {
  const { electronic, paper, both } = documentsL10n.manage.deliveryType;
  return { [Electronic]: electronic, [Paper]: paper, [Both]: both }[preference as typeof Both]?.() ?? preference;
}

/** How something is delivered, and how it might be. */
export interface Delivery {
  preference: DeliveryPreference;
  availablePreferences?: readonly DeliveryPreference[];
}

/** The present one is among them, even where the bank no longer offers it: no other may seem to be chosen. */
export const getDeliveryOptions = ({ preference, availablePreferences = [] }: Delivery): DeliveryPreference[] =>
  deliveryOptionOrder.filter((option) => option === preference || availablePreferences.includes(option));

/** Leaving paper may need a proof that the customer can open the files, which the enrolment asks for. */
export const isEnrollmentRequired = (type: DocumentType, { preference }: Delivery): boolean =>
  preference === Paper && isPdfCheckRequired(type);

export const canChangeDelivery = (type: DocumentType, delivery: Delivery): boolean =>
  getDeliveryOptions(delivery).length > 1 && !isEnrollmentRequired(type, delivery);

export const canGoBackToPaper = ({ preference, availablePreferences }: Delivery): boolean =>
  preference !== Paper && Boolean(availablePreferences?.includes(Paper));

/** Which terms the change needs: those for giving up paper, and those for its return. */
export function getDeliveryChangeDisclosures(rows: readonly DeliveryRow[], previous: readonly DeliveryRow[]) {
  const changes = rows.map(({ userAccountId, preference }) => {
    const before = previous.find((row) => sameId(row.userAccountId, userAccountId))?.preference;
    return { before, after: preference };
  });
  return {
    isGoingPaperless: changes.some(({ before, after }) => before === Both && after === Electronic),
    isGoingBackToPaper: changes.some(
      ({ before, after }) => (before === Electronic && after !== Electronic) || (before === Both && after === Paper),
    ),
  };
}
