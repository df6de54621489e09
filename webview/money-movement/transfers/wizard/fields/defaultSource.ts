/*
 * Tries the candidates for a source account in falling order of preference. Each has to be among
 * `options`, so a returned id can be selected in the form.
 */
import type { Recipient, SourceOption } from '@/api/money-movement';
import { TransferMethod } from '@/api/money-movement-values';
import { getParsedUserAttribute } from '@/core/session';
import { isEnabled } from '@/core/settings';
import { findById } from '../../../model/recipient';
import { getPreferredAccountId } from '../../../services/preferredAccounts';

/** The account from which the customer usually pays that recipient; the empty text when there is none. */
export async function getDefaultSourceAccount(
  destinationId: string,
  options: readonly SourceOption[],
  recipient: Recipient | undefined,
): Promise<string> {
  // Checked first, so that no preferred account is looked up when the setting is off.
  if (!isEnabled('moneyMovement.schedule.defaultFromAccount.enabled')) return '';
  const usual = findById(options, await getPreferredAccountId(destinationId, true));
  if (usual) return usual.id;
  if (recipient?.provider?.transferMethod !== TransferMethod.BillPay) return '';
  // Reached for bill pay only. With options A and B and a preferred id C, nothing matches and A is
  // returned; with no options the result is the empty text.
  return (findById(options, getParsedUserAttribute('preferredAcctId')) ?? options[0])?.id ?? '';
}
