/*
 * Turns recipients into the options of the destination select: the source account is left out, and
 * the rest is labelled, grouped and sorted. An entry that begins to add a recipient may follow at
 * the end. It has a transfer method as its id, by which `isAddEntry` tells it from a recipient.
 */
import type { Recipient, RecipientGroup } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { hasPermission } from '@/core/settings';
import { endpointOptionLabel } from '@/ui-kit/format';
import { TransferType } from '../../../model/enumerations';
import { findById } from '../../../model/recipient';
import { destinationL10n } from '../../../texts/transferWizardTexts';
import type { TransferWizardData } from '../host/transferHost';

export interface DestinationOption {
  /** The recipient's or, for the entries that add one, the way to reach it. */
  id: string;
  label: string;
  group?: string;
}

export function getDestinationGroup(
  { id, providers = [], groupId }: Recipient,
  groups: readonly RecipientGroup[] = [],
): string | undefined {
  // One matching provider is enough, and a provider without a method is passed over.
  const reachedBy = (...methods: TransferMethod[]) =>
    providers.some(({ transferMethod }) => transferMethod && methods.includes(transferMethod));
  // The order of the checks decides. A recipient reached by both Ach and OnUs lands in the
  // external group, and its own `groupId` counts only when no earlier check fits.
  if (id.startsWith('INTERNAL')) return destinationL10n.internalDestinationGroup;
  if (reachedBy(TransferMethod.Ach, TransferMethod.TransferNow)) return destinationL10n.externalDestinationGroup;
  if (reachedBy(TransferMethod.OnUs)) return destinationL10n.onUsDestinationGroup;
  return findById(groups, groupId)?.name;
}

/** Entries that begin to add a recipient instead of choosing one. */
export const isAddEntry = ({ id }: DestinationOption): boolean =>
  id === TransferMethod.Fedwire || id === TransferMethod.OnUs;

export function getDestinationOptions(
  recipients: readonly Recipient[],
  source: string,
  { type, sourceFirst, allowDestinationChange }: TransferWizardData,
  groups?: readonly RecipientGroup[],
): DestinationOption[] {
  const isWire = type === TransferType.Wire;
  const options: DestinationOption[] = recipients
    .filter(({ id }) => id !== source)
    .map((recipient) => ({
      id: recipient.id,
      label: endpointOptionLabel(recipient),
      group: getDestinationGroup(recipient, groups),
    }))
    .toSorted((one, other) => one.label.localeCompare(other.label));
  // An add entry needs all three: the source comes first, the destination may change, and the
  // customer may create recipients. It is appended after the sorting, so it stays last whatever
  // its label.
  if (!sourceFirst || !allowDestinationChange || !hasPermission('money-movement.payments.recipients.create')) return options;
  if (isWire) return [...options, { id: TransferMethod.Fedwire, label: destinationL10n.addWireRecipient }];
  // Looks at all recipients, even the one left out as the source. The OnUs entry is offered only
  // when at least one of them is reached that way already.
  const hasOnUs = recipients.some(({ providers = [] }) =>
    providers.some(({ transferMethod }) => transferMethod === TransferMethod.OnUs),
  );
  return hasOnUs
    ? [...options, { id: TransferMethod.OnUs, label: destinationL10n.addOnUsRecipient, group: destinationL10n.onUsDestinationGroup }]
    : options;
}
