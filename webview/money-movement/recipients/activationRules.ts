import type { RecipientProvider } from '@/api/money-movement';
import { EndpointStatus, TransferMethod, type EndpointType } from '@/api/money-movement-values';
import type { RootState } from '@/core/global';
import { getCompanyAttribute, isSettingEnabled, type SettingsMap } from '@/core/settings';
import { AchSecCode } from '../model/enumerations';
import { getAchSecCode, isBusinessProfile } from '../model/recipient';

// How a new recipient becomes active: after a time in which its bank may object, or by two small deposits.

export const isPrenoteRequired = (state: RootState, secCode: AchSecCode): boolean =>
  isSettingEnabled(state.systemSettings as SettingsMap, `moneyMovement.ach.${secCode}.prenote.required`);

/** Otherwise the two small amounts are taken from the account, not sent to it. */
export const isMicroDepositSelected = (): boolean =>
  ['USER_ACCOUNT', 'NO_OFFSETTING_ACCOUNT_2_CREDITS'].includes(
    getCompanyAttribute('moneyMovement.ach.a2a.microdeposit.selected', ''),
  );

export const isMicroDepositRequired = (state: RootState, secCode: AchSecCode): boolean =>
  secCode === AchSecCode.A2A && !isPrenoteRequired(state, secCode) && isMicroDepositSelected();

export const isAchProvider = ({ transferMethod }: RecipientProvider): boolean => transferMethod === TransferMethod.Ach;

export const isMicroDepositProvider = (provider: RecipientProvider): boolean =>
  isAchProvider(provider) && isMicroDepositSelected();

export const isTransferNowProvider = ({ transferMethod }: RecipientProvider): boolean =>
  transferMethod === TransferMethod.TransferNow;

const MILLISECONDS_PER_DAY = 86_400_000;

/** Days until a recipient can be paid; one that waits longer than planned has one more day. */
export function prenoteDaysLeft(type: EndpointType | undefined, status?: EndpointStatus, elapsedMillis = 0): number {
  const secCode = getAchSecCode(type, isBusinessProfile());
  const time = Number(getCompanyAttribute(`moneyMovement.ach.${secCode}.prenote.time`, 0));
  if (status !== EndpointStatus.Pending) return Math.floor(time / MILLISECONDS_PER_DAY);
  return Math.max(Math.ceil((time - Math.max(elapsedMillis, 0)) / MILLISECONDS_PER_DAY), 1);
}
